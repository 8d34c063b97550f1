/*
 * Draws the rewards card of a member: avatar and button for the member code on top, the card
 * number or a sign-up link in the middle, the tier at the bottom. What the middle shows depends on
 * whether the member is an online member. The member's data comes in ready-made as a prop, and the
 * hooks supply the press handlers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { ProfileAvatar } from '../../../components/contact/ProfileAvatar';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { Images } from '../../../theme/images';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useJoinProgramme } from './useJoinProgramme';
import type { Member } from './useMember';
import { useMemberCode } from './useMemberCode';

/** A card holder's photo, number and tier, with the way to the member code. */
export function MemberCard({ member }: { member: Member }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // Measured by the frame the app is drawn in, not by the window: a frame 400 wide gives a card of
  // 280.
  const width = 0.7 * useFrameWidth();
  // A fifth of the window's height is the minimum, such as 160 of 800; larger fonts may make the
  // card higher.
  const { height } = useWindowDimensions();
  const openMemberCode = useMemberCode();

  // An online member gets the sign-up link in place of a number. For others an empty card number
  // shows the waiting text until the member prop brings one.
  return (
    <LinearGradient
      colors={theme.gradient.profileCard}
      style={[styles.card, { width, minHeight: 0.2 * height }]}
    >
      <View style={styles.row}>
        <ProfileAvatar small cardTypeRank={member.tierRank} profileImage={member.photo} />
        <TouchableOpacity accessibilityRole="button" onPress={openMemberCode} style={styles.code}>
          <Image source={Images.myQRicon} resizeMode="contain" style={styles.icon} />
          <Text style={styles.text}>{t('profileScreen.my_qr_code')}</Text>
        </TouchableOpacity>
      </View>
      {member.isOnlineMember ? (
        <SignUpLink />
      ) : (
        <View>
          <Text style={styles.label}>ID</Text>
          <Text style={styles.text}>{member.cardId || 'Retrieving..'}</Text>
        </View>
      )}
      <Text style={styles.tier}>{member.tier}</Text>
    </LinearGradient>
  );
}

/**
 * A component of its own, so that its hook runs only for members who see the link; a hook can't be
 * called conditionally within the card. `onPress` gets what the hook returns: the call happens
 * while rendering, not on the press.
 */
function SignUpLink() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={useJoinProgramme()} style={styles.signUp}>
      <Image source={Images.eoSignupIcon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.text}>{t('profileScreen.sign_up')}</Text>
    </TouchableOpacity>
  );
}

/** The picture shines through the card, and is light in places. */
const ON_PICTURE = {
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
};

/**
 * In the texts, colour and shadow follow the spread font, so white wins over a colour that the
 * font style may bring along. The automatic margins centre the card in spare height, and
 * `space-between` spreads its three parts over the minimum height.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      justifyContent: 'space-between',
      gap: spacing.single,
      marginTop: 'auto',
      marginBottom: 'auto',
      padding: spacing.double,
      borderWidth: 1,
      borderColor: color.white,
      borderRadius: 20,
      // Under the gradient, so that the white texts stand out from a light picture.
      backgroundColor: 'rgba(0, 0, 0, 0.65)',
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    code: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, minHeight: 44 },
    signUp: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.single,
      minHeight: 44,
    },
    icon: { width: 28, height: 28 },
    label: { ...fonts.smallRegular, color: color.white, ...ON_PICTURE },
    text: { ...fonts.mediumBold, color: color.white, ...ON_PICTURE },
    tier: { ...fonts.largeBold, color: color.white, ...ON_PICTURE },
  });
