/*
 * Decides what a member sees on arrival: a bare background while a stored session is looked up, a
 * loader while it is being used, or the sign-in form. SignInPage lays out the form with its
 * language choice, logo and tabs. It gets its state from one useSignIn() call, whose result feeds
 * the tabs, the card and the dialog, so all three act on the same form.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppImageBackground } from '../../../components/frames/AppImageBackground';
import { AppInfoText } from '../../../components/frames/AppInfoText';
import { PicturePage } from '../../../components/frames/PicturePage';
import { TopLanguageComponent } from '../../../components/frames/TopLanguageComponent';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { SegmentedControl } from '../SegmentedControl';
import { LoginAlert } from './LoginAlert';
import { SignInCard } from './SignInCard';
import { useAutoSignIn } from './useAutoSignIn';
import { useSessionExpiredMessage } from './useSessionExpiredMessage';
import { useSignIn } from './useSignIn';

export function SignInScreen() {
  const autoSignIn = useAutoSignIn();
  // Called before the early return below, since React needs the same hooks in the same order on
  // each render.
  useSessionExpiredMessage();
  if (autoSignIn === 'looking') return <AppImageBackground source={Images.loginBg} />;
  return (
    <ViewWithLoader isLoading={autoSignIn === 'signingIn'} style={styles.loader}>
      <SignInPage />
    </ViewWithLoader>
  );
}

/**
 * A component of its own, so that useSignIn() and its reading of the remembered identifier do not
 * start while the screen is still 'looking'.
 */
function SignInPage() {
  const { t } = useTranslation();
  const themed = useThemeAwareObject(createStyles);
  const { top } = useSafeAreaInsets();
  const signIn = useSignIn();
  const { form, prompt } = signIn;
  // Both 'mobile' and 'email' belong to the first tab, so only 'memberId' selects index 1. The
  // dialog is a sibling of the page and stays up as long as a prompt is held.
  return (
    <>
      <PicturePage source={Images.loginBg} header={<View style={{ paddingTop: top }} />}>
        <TopLanguageComponent />
        <Image
          alt="Valmora"
          source={Images.valmoraLogoWhiteVertical}
          resizeMode="contain"
          style={themed.logo}
        />
        <SegmentedControl
          captions={[t('authScreen.mobileEmailTabHeader'), t('authScreen.membershipIdTabHeader')]}
          selected={form.loginMethod === 'memberId' ? 1 : 0}
          onSelect={signIn.selectTab}
        />
        <SignInCard {...signIn} />
        <View style={themed.info}>
          <AppInfoText showTrademarkInfo style={themed.infoText} />
        </View>
      </PicturePage>
      {prompt && (
        <LoginAlert
          message={prompt.message}
          isBusy={signIn.isBusy}
          onProceed={signIn.confirmPrompt}
          onClose={signIn.closePrompt}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1 } });

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    logo: { alignSelf: 'center', width: 130, height: 112, marginBottom: spacing.double },
    info: { flexGrow: 1, justifyContent: 'flex-end' },
    infoText: fonts.smallRegularOnPrimary,
  });
