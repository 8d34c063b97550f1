/*
 * Renders the cart cards with small fixtures and checks what a member reads and what a press
 * passes on. The cases cover removal of a show, the currency of passes, both prices of a special
 * event and the way from a hotel card to its prices. Only the passes card is wrapped in a
 * Provider, since it alone selects from the store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '../../../i18n/i18n';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import type { CartLine } from '../../../utils/engine/cartRows';
import { HotelSummaryCard } from './HotelSummaryCard';
import { PassesCartSummaryCard } from './PassesCartSummaryCard';
import { ShowsSummaryCard } from './ShowsSummaryCard';
import { SpecialEventCartSummaryCard } from './SpecialEventCartSummaryCard';

/**
 * Only the fields these cards need, hence the cast. Two tickets at 3400 make the 6800.00 expected
 * below.
 */
const line = {
  'a:ProductType': 'Adult',
  'a:Rate1': '3400',
  'a:ProductQuantity': '2',
  'a:isPackage': 'false',
  'a:PPID': '1',
  'a:OTCdetailID': '1',
} as CartLine;
const card = { cardId: 'SH1', otcsmid: '42', title: 'Lights of the North' };
/**
 * A query gives null where `getByRole` would throw, so absence can be tested too. It is a function
 * because the tree changes between renders.
 */
const remove = () => screen.queryByRole('button', { name: /^Delete/ });

it('removes a show by its group, product and family', () => {
  const closeCard = jest.fn();
  const show = { ...card, date: '01 Jan 2026', time: '08:30 pm', noOfTickets: [line], closeCard };
  render(<ShowsSummaryCard {...show} totalNumberOfTickets="2" selectedCurrency="VP" />);
  // `closeIcon` is not given yet, and its default of false leaves out the control even though a
  // callback is present.
  expect(remove()).toBeNull();
  expect(screen.queryByText('Seat No.')).toBeNull();
  expect(screen.getByText('3400.00')).toBeOnTheScreen();
  expect(screen.getByText('6800.00')).toBeOnTheScreen();

  screen.rerender(
    <ShowsSummaryCard {...show} totalNumberOfTickets="2" selectedCurrency="VP" showSeat="A1" closeIcon />,
  );
  expect(screen.getByText('A1')).toBeOnTheScreen();
  fireEvent.press(remove()!);
  // The group comes before the product, and the last argument is false because the card got no
  // `ispackage`.
  expect(closeCard).toHaveBeenCalledWith('42', 'SH1', 'SH', false);
});

// A points price wins over the member's code, as the last row shows. For money the code decides,
// and the first row shows that a code of VP leads to MYR.
it.each([
  ['VP', 'MYR', 'MYR'],
  ['SGD', 'SGD', 'SGD'],
  ['SGD', 'VP', 'VP'],
])('shows a member with %s passes for %s in %s', (dccode, currency, shown) => {
  // The store is shared by the whole file and keeps its state, so each case sets its own code
  // before rendering.
  store.dispatch(HomeActions.setCurrencyCode(dccode, '2', '1', '1', '1'));
  render(
    <Provider store={store}>
      <PassesCartSummaryCard
        {...card}
        startDate="2026-01-01T00:00:00"
        ticketCount={[line]}
        currency={currency}
      />
    </Provider>,
  );
  expect(screen.getByText(`${shown} x 2`)).toBeOnTheScreen();
  expect(screen.getByText('01 Jan 2026')).toBeOnTheScreen();
});

// Each total is twice the unit price: 2 x 89 = 178 and 2 x 712 = 1424. The unit price is expected
// without decimals, the total with two.
it.each([
  ['MYR', '89', '178.00'],
  ['VP', '712', '1424.00'],
])('prices a special event in %s', (currency, price, total) => {
  const rate = {
    'b:pplDisplayDesc': 'Adult',
    'b:pprdOriRate1': '89.00',
    'b:pprdOriVP1': '712',
    'b:pplDisplayCount': 2,
  };
  const event = { ...card, startDate: '2026-01-01T00:00:00', ticketCount: [rate] };
  render(<SpecialEventCartSummaryCard {...event} currency={currency} />);
  expect(screen.getByText(price)).toBeOnTheScreen();
  expect(screen.getByText(total)).toBeOnTheScreen();
});

it('opens the prices of a room with what the card was given', () => {
  const navigation = { navigate: jest.fn() };
  const price = {
    title: 'Ambrel',
    daysValue: [{ dataVal: '01 Jan 2026', price: '99.999' }],
    subTotal: 99.999,
    currency: 'MYR',
  };
  // The stays count 2 and 3 nights, the first across the turn of the year.
  const rooms = [
    { roomName: 'Suite', checkIn: '31 Dec 2025', checkOut: '02 Jan 2026' },
    { roomName: 'Standard Room', checkIn: '01 Jun 2026', checkOut: '04 Jun 2026' },
  ];
  render(<HotelSummaryCard {...price} rooms={rooms} cardId="HO1" otcsmid="42" navigation={navigation} />);
  // 99.999 is rounded for display only; the navigation check below still expects the unrounded
  // number.
  expect(screen.getByText('100.00')).toBeOnTheScreen();
  // `getByText` fails on more than one match, so the two stays need different lengths.
  for (const text of ['2', '3', '01 Jun 2026']) expect(screen.getByText(text)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Subtotal' }));
  expect(navigation.navigate).toHaveBeenCalledWith('price-subtotal-tab', {
    ...price,
    roomName: 'Suite, Standard Room',
  });
});
