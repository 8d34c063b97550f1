import { CommonActions, StackActions } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { goTo, goToFirst, navigationRef } from '../../../navigation/goTo';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { getItem, setItem } from '../../../platform/storage';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { LinkedCardParams } from '../params';

const WAY_FROM_TREATS = 4;

function goBackTo({ zinTreatsLinkCard, screen }: LinkedCardParams) {
  if (zinTreatsLinkCard) return navigationRef.dispatch(StackActions.pop(WAY_FROM_TREATS));
  if (screen === 'ewalletProfileScreen') return goToFirst();
  const { routeName } = PROFILE_STACK_NAV.profileScreen;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: routeName }] }));
}

/** Members who were sent here by the activation of their wallet go on at home, once. */
async function leave(params: LinkedCardParams) {
  const flag = await getItem('flagPreActivate').catch(() => null);
  if (flag) void setItem('flagPreActivate', 'false').catch(() => undefined);
  if (flag === 'true') goTo(HOME_STACK_NAV.homeScreen);
  else goBackTo(params);
}

/** The end of every linked or upgraded rewards card. */
export function RewardAccountSuccessScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('reward-account-success-screen') ?? {};
  return (
    <PicturePage header={<PageComponent.PageHeader headerText={t('nonMember.linkCard')} backIcon={false} />}>
      <Image alt="" source={Images.linkCardActiveIcon} resizeMode="contain" style={styles.picture} />
      <GlassCard style={styles.card}>
        <Text role="heading" style={styles.title}>
          {t('linkcard.header')}
        </Text>
        <Text style={styles.text}>{t('linkcard.caption')}</Text>
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t(params.zinTreatsLinkCard ? 'org.back_text' : 'linkcard.back_profile')}
          onPress={() => void leave(params)}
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
