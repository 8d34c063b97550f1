/*
 * Draws one user as a pressable row with picture, name and phone number, and leaves it to the
 * caller what a press does.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ProfileAvatar } from '../../../components/contact/ProfileAvatar';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { EwalletUser } from '../api';
import { avatarOf } from './recipients';

/**
 * Country code and number are joined without a space, so "+60" and "125550108" read
 * "+60125550108". A missing part counts as empty text.
 */
export function RecipientRow({ user, onPress }: { user: EwalletUser; onPress: () => void }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      <ProfileAvatar profileImage={avatarOf(user)} imageStyle={styles.avatar} />
      <View style={styles.texts}>
        <Text style={styles.name}>{user.name}</Text>
        <Text style={styles.number}>{`${user.countryCode ?? ''}${user.phoneNumber ?? ''}`}</Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * A radius of half the avatar's 50 makes it round. minHeight lets a row grow with larger text.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.double, minHeight: 66 },
    avatar: { width: 50, height: 50, borderRadius: 25 },
    texts: { flex: 1 },
    name: fonts.mediumBold,
    number: { ...fonts.smallRegular, color: color.quietText },
  });
