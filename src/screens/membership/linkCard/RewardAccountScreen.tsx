/*
 * Puts a yes-or-skip question to the member and turns each answer into navigation. Yes resets the
 * tabs towards `nricAuthScreen` in the profile tab. Skipping depends on the route parameter
 * `from`: a member who came from the profile steps back, others have their tabs reset towards
 * home.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '../../../components/buttons/Button';
import { FIELD_EDGE } from '../../../components/frames/GlassCard';
import { goBack } from '../../../navigation/goTo';
import { resetTabs } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { LinkCardPage } from './LinkCardPage';

const home = HOME_STACK_NAV.homeScreen;
const linkCard = () => resetTabs('profile', { home, profile: PROFILE_STACK_NAV.nricAuthScreen });
const skip = () => resetTabs('home', { home, profile: PROFILE_STACK_NAV.profileScreen });

/** Asks whether the member has a rewards card to link. */
export function RewardAccountScreen() {
  const { t } = useTranslation();
  // Opened without parameters, `from` is undefined, so the skip button takes the reset to home and
  // not `goBack`.
  const { from } = useParams('reward-account-screen') ?? {};
  return (
    <LinkCardPage
      picture={Images.linkCardIcon}
      title={t('profile.link_card_header')}
      text={t('profile.link_card_subheader')}
    >
      <Button.ActionButton buttonStyle={FIELD_EDGE} buttonText={t('button.yes_text')} onPress={linkCard} />
      <Button.ActionButton
        outline
        buttonStyle={FIELD_EDGE}
        buttonText={t('profile.skip_text')}
        onPress={from === 'profile' ? goBack : skip}
      />
    </LinkCardPage>
  );
}
