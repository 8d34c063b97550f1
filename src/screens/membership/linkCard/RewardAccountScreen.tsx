import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { goBack } from '../../../navigation/goTo';
import { resetTabs } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

const home = HOME_STACK_NAV.homeScreen;
const linkCard = () => resetTabs('profile', { home, profile: PROFILE_STACK_NAV.nricAuthScreen });
const skip = () => resetTabs('home', { home, profile: PROFILE_STACK_NAV.profileScreen });

/** Asks whether the member has a rewards card to link. */
export function RewardAccountScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { from } = useParams('reward-account-screen') ?? {};
  return (
    <PicturePage header={<PageComponent.PageHeader headerText={t('nonMember.linkCard')} backIcon={false} />}>
      <Image alt="" source={Images.linkCardIcon} resizeMode="contain" style={styles.picture} />
      <GlassCard style={styles.card}>
        <Text role="heading" style={styles.title}>
          {t('profile.link_card_header')}
        </Text>
        <Text style={styles.text}>{t('profile.link_card_subheader')}</Text>
        <Button.ActionButton buttonStyle={FIELD_EDGE} buttonText={t('button.yes_text')} onPress={linkCard} />
        <Button.ActionButton
          outline
          buttonStyle={FIELD_EDGE}
          buttonText={t('profile.skip_text')}
          onPress={from === 'profile' ? goBack : skip}
        />
      </GlassCard>
    </PicturePage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    picture: { alignSelf: 'center', width: 200, height: 200 },
    card: { gap: spacing.double },
    title: { ...fonts.largeBold, textAlign: 'center' },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
  });
