/*
 * Offers a chat with the virtual assistant and a list of phone numbers for security, in a
 * collapsible card. The chat opens only if the service's status in the store marks it as active;
 * otherwise an alert gives the reason. The numbers come from the app's configuration and are
 * passed to the phone as `tel:` links.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Accordian } from '../../../components/contact/Accordian';
import { ContactLink } from '../../../components/contact/ContactLink';
import { ModalWebViewV2 } from '../../../components/dialogs/ModalWebViewV2';
import { AppConfig } from '../../../config/appConfig';
import { openExternalApp } from '../../../platform/links/openExternalApp';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';

/** Whom a member can reach: the virtual assistant and the resort's security. */
export function ContactCard() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Also decides whether the web view is mounted at all, so each opening starts with a fresh one.
  const [isChatOpen, setIsChatOpen] = useState(false);

  // Looks at the status at the moment of the press. Reading the store directly avoids a
  // subscription, so a change of status doesn't render the card again.
  function openChat() {
    const flag = store.getState().home.apiStatus?.taviChatBot;
    // The status may not have been loaded, in which case the flag is undefined; the empty object
    // then gives the error message something to read from.
    if (isTrue(flag?.active)) setIsChatOpen(true);
    else systemAlert(t('alert_error_text'), getErrorMessage(flag ?? {}));
  }

  // Each hotline has two forms: `shown` is printed, `dialled` goes into the link. The latter is
  // also the list key, so it has to be unique among the hotlines. The web view stands outside the
  // collapsible card, whose folding therefore doesn't touch an open chat.
  return (
    <>
      <Accordian
        title={t('contact.contact_text')}
        backgroundImage={Images.profileTab}
        expandedBackgroundImage={Images.expandProfileTab}
      >
        <View style={styles.body}>
          <Text {...automationId('ContactUsView.Text01')} style={styles.text}>
            {t('contact.header')}
          </Text>
          <ContactLink
            contactIcon={Images.tavi_thumbnail_icon}
            contactLabel={t('contact.contact_messenger_label')}
            onPress={openChat}
            buttonStyle={styles.chat}
          />
          <Text style={styles.heading}>{t('contact.security_hotline_header')}</Text>
          <Text style={styles.text}>{t('contact.security_hotline_contact_header')}</Text>
          {AppConfig.securityHotlines.map(({ shown, dialled }) => (
            <TouchableOpacity
              key={dialled}
              accessibilityRole="link"
              onPress={() => void openExternalApp('Hotline', `tel:${dialled}`)}
              style={styles.number}
            >
              <Text style={styles.numberText}>{shown}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </Accordian>
      {isChatOpen && <ModalWebViewV2 url={AppConfig.api.taviURL} onClose={() => setIsChatOpen(false)} />}
    </>
  );
}

/**
 * A number is at least 44 by 44, large enough for a finger. It is aligned to the start, so that
 * the touch area ends with the text and doesn't fill the whole row.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    body: { gap: spacing.single, padding: spacing.wide, backgroundColor: color.white },
    heading: { ...fonts.mediumBold, marginTop: spacing.single },
    text: fonts.mediumRegular,
    chat: { alignItems: 'center', paddingBottom: spacing.single },
    number: { justifyContent: 'center', alignSelf: 'flex-start', minWidth: 44, minHeight: 44 },
    numberText: fonts.mediumBoldPrimary,
  });
