/*
 * Tells the member that the password was changed and offers one way on, to the sign-in page. It
 * keeps no state and reads no params; useNewPassword opens it once the change has been accepted.
 * The header is drawn without a back icon, so the button is the way forward that the page itself
 * shows.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

export function NewPasswordSuccessScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <PicturePage
      header={<PageComponent.PageHeader backIcon={false} headerText={t('profile.password_changed')} />}
    >
      <Image source={Images.pwUpdateSuccess} resizeMode="contain" style={styles.picture} />
      <GlassCard style={styles.card}>
        <Text style={styles.caption}>{t('auth.password_update_login')}</Text>
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t('button.login_now')}
          onPress={() => goTo(AUTH_NAV.signinScreen)}
        />
      </GlassCard>
    </PicturePage>
  );
}

/**
 * The picture gets a fixed square of 220, and resizeMode "contain" fits the whole image into it
 * without cropping.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    picture: { alignSelf: 'center', width: 220, height: 220 },
    card: { padding: spacing.wide },
    caption: { ...fonts.mediumRegular, textAlign: 'center' },
  });
