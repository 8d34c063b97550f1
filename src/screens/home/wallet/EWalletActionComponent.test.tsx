/*
 * Renders the action bar on a new store for one purse id at a time and checks which of its buttons
 * can be pressed.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '../../../i18n/i18n';
import type { ApiStatus } from '../../../store/apiStatus';
import type { WalletPurse } from '../../../store/ewalletSlice';
import { HomeActions } from '../../../store/homeSlice';
import { createStore } from '../../../store/store';
import { EWalletActionComponent } from './EWalletActionComponent';

const on = { active: true };
/**
 * `slrc` covers both ways to be closed: its `pay` flag is there but off, while `transfer` and
 * `topup` are absent. ZT must therefore offer nothing but its history.
 */
const ewallet = {
  active: true,
  slcc: { pay: on, transfer: on, topup: on, history: on },
  slrc: { pay: { active: 0 }, history: on },
  vp: { pay: on },
};

it.each([
  ['ZC', ['Zin QR', 'Transfer', 'Zin Top-Up', 'Transaction']],
  ['ZT', ['Transaction']],
  ['VP', ['Zin QR']],
  ['other', []],
])('offers what the purse %s allows', (id, offered) => {
  const store = createStore();
  store.dispatch(HomeActions.setApiStatus({ ewallet } as unknown as ApiStatus));
  render(
    <Provider store={store}>
      <EWalletActionComponent
        type={{ id, title: '', amount: '' } as WalletPurse}
        guestprofileImage={1}
        cardTypeRank={0}
      />
    </Provider>,
  );
  // Each button is looked up even when it isn't offered, because the bar disables such actions and
  // doesn't hide them.
  for (const name of ['Zin QR', 'Transfer', 'Zin Top-Up', 'Transaction']) {
    const button = screen.getByRole('button', { name });
    if (offered.includes(name)) expect(button).toBeEnabled();
    else expect(button).toBeDisabled();
  }
});
