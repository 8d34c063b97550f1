/*
 * Shows a full-page notice with one button, worded by the route's parameters. Without parameters
 * for the texts and the button it asks the member to sign in again, and the button logs out. Each
 * text parameter is a translation key, not finished text, and is translated here while rendering.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ActionButton } from '../../components/buttons/ActionButton';
import { SafeAreaViewWrapper } from '../../components/frames/SafeAreaViewWrapper';
import { useParams } from '../../navigation/useParams';
import { logout } from '../../services/account/session';
import { useAppDispatch } from '../../store/hooks';
import { fontBook } from '../../theme/styleTables';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { automationId, componentObjID } from '../../utils/automationId';

/**
 * Raises the first letter of each word: "sign in again" becomes "Sign In Again". The match
 * includes the space before the letter, which upper-casing leaves as it is, so the spacing
 * survives.
 */
const capitalize = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

function MembershipPrompt() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  // A default stands in only for a parameter that is undefined; an empty string or null would be
  // kept. `title` has no default, so the route has to bring it. `void` drops the result of
  // `logout`, so the button doesn't wait for it.
  const {
    title,
    headerTextId = 'org.relogin_header',
    subheaderTextId = 'org.login_expired',
    content = 'org.relogin_proceed',
    buttonTextId = 'org.relogin_proceed',
    onButtonPress = () => void logout(dispatch),
  } = useParams('membership-prompt-tab');

  // The message block is at least half the window high, 400 on a window of 800, which centres
  // short texts in a roomy area while long ones can still grow and scroll. `content` is translated
  // first and then put into the subheader as its `action` value.
  return (
    <ScrollView style={styles.page}>
      <View {...componentObjID(['PromptHeaders', 'View01'])} style={styles.header}>
        <Text {...automationId('PromptHeaders.Text01')} role="heading" style={fontBook.h1Grey}>
          {t(title)}
        </Text>
      </View>
      <View style={[styles.message, { minHeight: height / 2 }]}>
        <Text {...automationId('PromptHeaders.Text02')} style={styles.headline}>
          {t(headerTextId)}
        </Text>
        <Text {...automationId('PromptHeaders.Text03')} style={styles.text}>
          {t(subheaderTextId, { action: t(content) })}
        </Text>
        <ActionButton
          buttonText={capitalize(t(buttonTextId))}
          primary
          large
          onPress={onButtonPress}
          buttonStyle={styles.button}
        />
      </View>
    </ScrollView>
  );
}

/** A booking that can't go on: the member must sign in again, or the booking system is busy. */
export const MembershipPromptScreen = SafeAreaViewWrapper(MembershipPrompt);

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: color.white },
    header: {
      padding: spacing.wide,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: color.lightGrey,
    },
    message: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.wide,
      padding: spacing.wide,
    },
    headline: { ...fontBook.h1Grey, textAlign: 'center' },
    text: { ...fontBook.h2GreyRegular, textAlign: 'center' },
    button: { width: 241, borderRadius: 20 },
  });
