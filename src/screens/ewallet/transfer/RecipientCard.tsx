/*
 * Shows the chosen recipient as a card with picture, name, member id and status, so that the
 * member can check who gets the money before confirming.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ProfileAvatar } from '../../../components/contact/ProfileAvatar';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { EwalletUser } from '../api';
import { avatarOf } from './recipients';

/**
 * A missing krxid or status leaves its label with nothing after it instead of the word
 * "undefined". avatarOf supplies the placeholder when there is no usable picture.
 */
export function RecipientCard({ recipient }: { recipient: EwalletUser }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.card}>
      <ProfileAvatar profileImage={avatarOf(recipient)} imageStyle={styles.avatar} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {recipient.name}
        </Text>
        <Text style={styles.detail}>{`${t('ewallet.member_id')} ${recipient.krxid ?? ''}`}</Text>
        <Text style={styles.detail}>{`${t('myRewards.status_text')} ${recipient.status ?? ''}`}</Text>
      </View>
    </View>
  );
}

/**
 * The avatar's radius of 36 is just over half of 71, which makes it a full circle. The texts take
 * the remaining width, so a long name wraps and is cut after two lines.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      padding: spacing.double,
      borderRadius: 16,
      backgroundColor: color.white,
      ...SHADOWS.card,
    },
    avatar: { width: 71, height: 71, borderRadius: 36 },
    texts: { flex: 1, gap: 4 },
    name: fonts.mediumBold,
    detail: fonts.smallRegular,
  });
