/*
 * Fills the page when the cart holds nothing, with a message, a faded cart picture and a button
 * that starts a new booking.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { resetBookingStack } from '../../../navigation/bookingStack';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

/**
 * No step is named here, unlike on the result pages. The wrapper also keeps anything the button
 * passes from being taken for a step.
 */
const onNewBookingPressed = () => resetBookingStack();

export function EmptyCart() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The picture's box is a fifth of the window's height and a fifth of the frame's width;
  // `contain` keeps the picture's proportions inside it.
  const { height } = useWindowDimensions();
  const width = useFrameWidth();
  return (
    <View style={styles.box}>
      <Text style={fontBook.h2Grey}>{t('cart_empty_desc')}</Text>
      <Image
        source={Images.cartIconGrey}
        resizeMode="contain"
        style={[styles.picture, { width: 0.2 * width, height: 0.2 * height }]}
      />
      <ActionButton buttonText={t('cart_empty_cta')} primary large onPress={onNewBookingPressed} />
    </View>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.wide },
    picture: { opacity: 0.3 },
  });
