/*
 * Offers the mobile number and the email address of the stored wallet details, and has a code sent
 * to the one chosen. The route's `action` says what the code is for. The local `method` ties the
 * rows to the confirm button, and `usePinCode` makes the request, reports through the two handlers
 * given here and opens the page for the code.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Keyboard, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { PageComponent } from '../../../components/frames/PageComponent';
import { useBottomInset } from '../../../components/frames/useBottomInset';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { useParams } from '../../../navigation/useParams';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { getMaskedEmail, getMaskedPhone } from '../../../utils/member/masking';
import { errorHtmlWithHeader } from '../../../utils/requests/errorMessage';
import { usePinCode } from './usePinCode';
import { withCountryCode } from './useWalletContacts';

/**
 * Has the same keys as `contacts` and the images, so one name picks the contact, its mask and its
 * icon.
 */
const MASKS = { mobile: getMaskedPhone, email: getMaskedEmail };

/** Where the code for setting or resetting the payment PIN goes: to a contact of the wallet account. */
export function ContactAuthActivationScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const inset = useBottomInset();
  const showAlert = useAlert();
  const { action } = useParams('contact-auth-activation-screen');
  // The details as a whole or one field of them can be undefined; either way the contact becomes
  // an empty string, which disables its row below.
  const { email = '', mobile = '' } = useAppSelector(({ user }) => user.drs_Details) ?? {};
  const contacts = { mobile, email };
  // Undefined until a row is pressed, which keeps the confirm button disabled. Nothing is chosen
  // beforehand, even if there is just one contact.
  const [method, setMethod] = useState<'mobile' | 'email'>();
  const { isBusy, send } = usePinCode({
    refusal: showAlert,
    // A failure gets a heading around its text, while a refusal goes to the alert as it comes.
    failure: (message) => showAlert(errorHtmlWithHeader(message, t('auth.oops_text'))),
  });

  function confirm() {
    Keyboard.dismiss();
    // The full contact is sent, as the masks serve the labels alone; a mobile number goes through
    // `withCountryCode` first. The promise can be left alone because `send` catches a failed
    // request and reports it through the handlers above.
    if (method) void send(method, method === 'mobile' ? withCountryCode(mobile) : email, action);
  }

  return (
    <ViewWithLoader isLoading={isBusy}>
      <View style={styles.page}>
        <PageComponent.PageHeader
          headerText={t('profile.authentication_text')}
          headerTextStyle={styles.red}
          backIconColor={theme.color.primary}
        />
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.caption}>
            {t('settingsCard.account_found_caption1')}
            <Text style={styles.red}>{t('settingsCard.one_text')}</Text>
            {t('settingsCard.account_found_caption2')}
          </Text>
          <View role="radiogroup" style={styles.rows}>
            {(['mobile', 'email'] as const).map((contact) => {
              // A missing contact keeps its row, with a text saying so in place of the masked
              // value. The empty string is tested first, so a mask function is not called with it.
              const label = contacts[contact] ? MASKS[contact](contacts[contact]) : t('not_available');
              return (
                <TouchableOpacity
                  key={contact}
                  accessibilityRole="radio"
                  accessibilityLabel={label}
                  aria-checked={method === contact}
                  disabled={!contacts[contact]}
                  onPress={() => setMethod(contact)}
                  style={[styles.row, method === contact && styles.chosen]}
                >
                  <Image
                    source={Images.contactMethod[contact].red}
                    resizeMode="contain"
                    style={styles.icon}
                  />
                  <Text style={styles.label}>{label}</Text>
                </TouchableOpacity>
              );
            })}
          </View>
        </ScrollView>
        <View style={[styles.bottom, { paddingBottom: styles.bottom.padding + inset }]}>
          <Button.ActionButton
            buttonText={t('settingsCard.confirm_text').toUpperCase()}
            disabled={!method}
            onPress={confirm}
          />
        </View>
      </View>
    </ViewWithLoader>
  );
}

/**
 * The page adds the bottom inset to `bottom.padding`, so that value has to stay a plain number:
 * with a string such as '5%' the plus sign would join texts instead of adding.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.background },
    content: { gap: spacing.wide, padding: spacing.wide },
    caption: { ...fonts.mediumRegular, lineHeight: 24 },
    red: { color: color.primary },
    rows: { gap: spacing.double },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      minHeight: 64,
      paddingHorizontal: spacing.double,
      borderWidth: 1,
      borderColor: color.lightGrey,
      borderRadius: 16,
    },
    chosen: { borderColor: color.primary },
    icon: { width: 32, height: 32 },
    label: fonts.mediumRegular,
    bottom: { padding: spacing.wide },
  });
