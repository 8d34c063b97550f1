/*
 * Forms the top of the profile: the tier's picture as background, the name over it, and below that
 * either the rewards card or the buttons for getting one. Whether the member has a card decides
 * this, and also whether the scanner button appears beside the name.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { FILL } from '../../../theme/fill';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { JoinButtons } from './JoinButtons';
import { MemberCard } from './MemberCard';
import { tierBanner } from './tierBanner';
import type { Member } from './useMember';

/** The member's name and card over the picture of the tier. */
export function ProfileHeader({ member }: { member: Member }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The banner reaches under the status bar, so its content starts below the inset plus 12: an
  // inset of 47 gives a padding of 59.
  const { top } = useSafeAreaInsets();
  // The banner takes at least two fifths of the window, such as 320 of 800, and grows with its
  // content.
  const { height } = useWindowDimensions();

  // The picture comes first among the children, so that name and card are painted over it.
  return (
    <View style={[styles.banner, { minHeight: 0.4 * height, paddingTop: top + 12 }]}>
      <Image source={tierBanner(member.tier, t)} resizeMode="cover" style={styles.picture} />
      <View style={styles.nameRow}>
        <Text role="heading" numberOfLines={2} style={styles.name}>
          {member.name}
        </Text>
        {member.hasCard && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('digitalKey.qr_scan')}
            onPress={() => goTo(PROFILE_STACK_NAV.zoomQRScreen)}
            style={styles.scanner}
          >
            <Image source={Images.scan2payIcon} resizeMode="contain" style={styles.scannerIcon} />
          </TouchableOpacity>
        )}
      </View>
      {member.hasCard ? <MemberCard member={member} /> : <JoinButtons />}
    </View>
  );
}

/**
 * Hiding the overflow cuts the picture to the rounded lower corners. The background colour shows
 * wherever the picture doesn't, and keeps the white name readable until it has loaded. The name
 * may shrink, so a long one wraps, up to two lines, and doesn't push the scanner button out of the
 * row.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    banner: {
      gap: spacing.double,
      width: '100%',
      marginBottom: spacing.wide,
      paddingHorizontal: spacing.wide,
      paddingBottom: spacing.wide,
      borderBottomLeftRadius: 45,
      borderBottomRightRadius: 45,
      overflow: 'hidden',
      backgroundColor: color.dusk,
    },
    picture: FILL,
    nameRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.double,
      minHeight: 44,
    },
    name: { ...fonts.largeBold, flexShrink: 1, color: color.white },
    scanner: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
    scannerIcon: { width: 40, height: 40 },
  });
