/*
 * Closes the card linking with one button, whose press runs `leave`. That reads a stored flag
 * first: 'true' sends the member home, and other values hand over to `goBackTo`, which picks the
 * way back from the route parameters.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Button } from '../../../components/buttons/Button';
import { FIELD_EDGE } from '../../../components/frames/GlassCard';
import { goToFirst, navigationRef, openInItsTab } from '../../../navigation/goTo';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { getItem, setItem } from '../../../platform/storage/plainStorage';
import { Images } from '../../../theme/images';
import type { RewardAccountSuccessParams } from '../params';
import { LinkCardPage } from './LinkCardPage';

/**
 * Counts the screens taken off the stack, this one included: a stack of six keeps its first two.
 */
const WAY_FROM_TREATS = 4;

/**
 * The order matters: `zinTreatsLinkCard` wins over `screen`, and with neither the stack is reset
 * to the profile alone.
 */
function goBackTo({ zinTreatsLinkCard, screen }: RewardAccountSuccessParams) {
  if (zinTreatsLinkCard) return navigationRef.dispatch(StackActions.pop(WAY_FROM_TREATS));
  if (screen === 'ewalletProfileScreen') return goToFirst();
  const { routeName } = PROFILE_STACK_NAV.profileScreen;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: routeName }] }));
}

/** Members who were sent here by the activation of their wallet go on at home, once. */
async function leave(params: RewardAccountSuccessParams) {
  // A failed read counts as no flag, so the button still leads somewhere.
  const flag = await getItem('flagPreActivate').catch(() => null);
  // The write isn't awaited, so storage can't hold up the navigation.
  if (flag) void setItem('flagPreActivate', 'false').catch(() => undefined);
  if (flag !== 'true') return goBackTo(params);
  // Who opens the profile later finds it there, not this page.
  goToFirst();
  openInItsTab(HOME_STACK_NAV.homeScreen);
}

/** The end of every linked or upgraded rewards card. */
export function RewardAccountSuccessScreen() {
  const { t } = useTranslation();
  const params = useParams('reward-account-success-screen') ?? {};
  return (
    <LinkCardPage
      picture={Images.linkCardActiveIcon}
      title={t('linkcard.header')}
      text={t('linkcard.caption')}
    >
      <Button.ActionButton
        buttonStyle={FIELD_EDGE}
        buttonText={t(params.zinTreatsLinkCard ? 'org.back_text' : 'linkcard.back_profile')}
        onPress={() => void leave(params)}
      />
    </LinkCardPage>
  );
}
