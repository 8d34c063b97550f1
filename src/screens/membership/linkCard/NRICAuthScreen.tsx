/*
 * Takes an identity number and starts the check that looks for a rewards card. The screen itself
 * holds neither the entry nor the outcome: useIdentityCheck gives the text, the permission to
 * verify, the busy state and the action, and the screen wires them to one field and one button.
 * Its own decision is where the header's back press leads, which depends on the screen that the
 * member came from.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { AppConfig } from '../../../config/appConfig';
import { goBack } from '../../../navigation/goTo';
import { resetTabs } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useIdentityCheck } from './useIdentityCheck';

/** Finds the member's rewards card by the identity number that it was registered with. */
export function NRICAuthScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The screen can be opened without parameters; the empty object then leaves fromScreen
  // undefined, which counts as not coming from the profile.
  const { fromScreen } = useParams('nric-auth-screen') ?? {};
  // The field is controlled: each change goes through type, and what shows is the entry that the
  // hook hands back. The button follows canVerify, so the rule for a usable number stays in the
  // hook.
  const { entry, type, canVerify, isBusy, verify } = useIdentityCheck();

  // Resets the tabs instead of stepping back, naming the screen that home and profile are each to
  // show.
  const backToQuestion = () =>
    resetTabs('home', { home: HOME_STACK_NAV.rewardAccountScreen, profile: PROFILE_STACK_NAV.profileScreen });
  // From the profile a plain step back is enough. Every other origin, a missing one included, goes
  // to the rewards question on the home tab.
  const leave = fromScreen === 'profile' ? goBack : backToQuestion;

  return (
    <PicturePage
      header={<PageComponent.PageHeader headerText={t('profile.authentication_text')} onPress={leave} />}
    >
      <Text style={styles.caption}>
        {t('profile.link_card_caption1')}
        <Text style={styles.one}>{t('settingsCard.one_text').toUpperCase()}</Text>
        {t('profile.link_card_caption2')}
      </Text>
      <GlassCard>
        <FormInput.FormTextInput
          inputType={AppConfig.inputType.nricPassport}
          placeholder={t('profile.nric_passport_auth_input_text')}
          value={entry}
          onChangeText={type}
        />
        <Text style={styles.note}>{t('profile.nric_for_msian_only')}</Text>
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t('profile.verify_text')}
          disabled={!canVerify}
          isLoading={isBusy}
          onPress={verify}
        />
      </GlassCard>
    </PicturePage>
  );
}

/**
 * Order matters in the note: its bottom margin comes after FIELD_EDGE and so wins over one set
 * there. The same holds for the caption's line height and the white of the emphasised word, which
 * follow their fonts.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    caption: { ...fonts.mediumRegularOnPrimary, lineHeight: 22 },
    one: { ...fonts.mediumBold, color: color.white },
    note: { ...fonts.smallRegular, ...FIELD_EDGE, marginBottom: spacing.double, textAlign: 'center' },
  });
