/*
 * Shows the terms and the data-processing text with their links, and takes the member's consent or
 * refusal. Accepting sends the consent through ACCEPT_PDPA and calls onFinish on success; on a
 * failure a dialog is asked for and the buttons return for another try. Declining calls onClose at
 * once. The prompt doesn't hide itself: it stays until the parent stops rendering it, as ModalList
 * does when the consent is no longer at the head of its queue.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { FrameModal } from '../../../components/dialogs/FrameModal';
import { Spinner } from '../../../components/layout/Spinner';
import { AppConfig } from '../../../config/appConfig';
import { inLanguage } from '../../../i18n/i18n';
import { openExternalApp } from '../../../platform/links/openExternalApp';
import { ACCEPT_PDPA } from '../../../services/account/memberDetails';
import { useContentAddresses } from '../../../services/content/useContentAddresses';
import { showFailureDialog } from '../../../services/failureDialog';
import { useAppDispatch } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentLabelID } from '../../../utils/automationId';
import { isTrue } from '../../../utils/isTrue';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

interface ModalPdpaProps {
  /** The account system holds the consent. */
  onFinish: () => void;
  /**
   * Declining comes straight here; no request is sent first.
   */
  onClose: () => void;
  /** Records the consent with the account system first. */
  toUpdateDrsProfile: boolean;
}

const { link } = AppConfig;
/**
 * The keys come in pairs, a plain name and the same name with _ZH, because the links below are
 * looked up by name plus language ending. Renaming one without its partner would break the link in
 * one of the languages.
 */
const CONFIGURED = {
  PRIVACY_POLICY: link.PERSONAL_DATA_PROCESSING_URL,
  PRIVACY_POLICY_ZH: link.PERSONAL_DATA_PROCESSING_CN_URL,
  TERMS_AND_CONDITIONS: link.TERMS_AND_CONDITIONS_URL,
  TERMS_AND_CONDITIONS_ZH: link.TERMS_AND_CONDITIONS_CN_URL,
};

const idOf = (part?: string) => componentLabelID(part ? ['ModalPdpa', part] : ['ModalPdpa']);

/** Asks for the consent to the programme's terms and to data processing. It can't be put aside. */
export function ModalPdpa({ onFinish, onClose, toUpdateDrsProfile }: ModalPdpaProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const addresses = useContentAddresses(CONFIGURED);
  const [isLoading, setIsLoading] = useState(false);
  const begin = useLatestOnly();
  // A window 320 wide gets size 12 and one 360 wide gets size 14. Font scaling is turned off for
  // these texts, so the system's text size doesn't change what is chosen here.
  const fontSize = useWindowDimensions().width <= 320 ? 12 : 14;
  // Completes the keys of CONFIGURED: with '_ZH', TERMS_AND_CONDITIONS becomes
  // TERMS_AND_CONDITIONS_ZH.
  const ending = inLanguage('', '_ZH');

  async function accept() {
    // Without toUpdateDrsProfile no request is sent: onFinish runs at once and the spinner never
    // shows.
    if (!toUpdateDrsProfile) return onFinish();
    setIsLoading(true);
    // Taken before the request, so that isOpen can tell afterwards whether this call's outcome
    // still counts.
    const isOpen = begin();
    // A rejected request becomes null and then takes the same path as a refusal, so the button's
    // handler needs no other error handling for it.
    const answer = await ACCEPT_PDPA(dispatch).catch(() => null);
    // An ended session has its own message.
    if (!isOpen()) return;
    if (isTrue(answer?.success)) onFinish();
    else showFailureDialog();
    // After a failure the spinner gives way to the buttons again, so that the member can retry or
    // decline.
    setIsLoading(false);
  }

  // The blanks around the linked words stand outside the link, which would underline them.
  const [, before, terms, after] = t('auth.signup_i_agree_text_highlight').match(/^(\s*)(.*?)(\s*)$/) ?? [];
  const text = { allowFontScaling: false, style: [styles.text, { fontSize }] };
  // In the terms sentence only the trimmed middle gets these props: ' Terms ' is split into a
  // blank, 'Terms' and a blank, and the blanks are joined to the texts on either side.
  const linkTo = (address: string) => ({
    role: 'link' as const,
    allowFontScaling: false,
    style: [styles.text, styles.link, { fontSize }],
    onPress: () => void openExternalApp('Terms', address),
  });

  return (
    <FrameModal {...idOf()}>
      <View {...idOf('View01')} style={styles.backdrop}>
        <View {...idOf('View02')} role="dialog" aria-modal style={styles.card}>
          <Text {...idOf('Text01')} role="heading" style={styles.header}>
            {t('auth.terms_and_conditions')}
          </Text>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.texts}>
            <Text {...idOf('Text02')} {...text}>
              <Text {...idOf('Text03')}>{t('auth.signup_i_agree_text_first_half') + before}</Text>
              <Text {...idOf('Text04')} {...linkTo(addresses[`TERMS_AND_CONDITIONS${ending}`])}>
                {terms}
              </Text>
              <Text {...idOf('Text05')}>{after + t('auth.signup_i_agree_text_second_half')}</Text>
            </Text>
            <Text {...idOf('Text06')} {...text}>
              <Text {...idOf('Text07')}>{t('auth.personal_data_processing')} </Text>
              <Text {...idOf('Text08')} {...linkTo(addresses[`PRIVACY_POLICY${ending}`])}>
                {t('auth.personal_data_processing_hightlight')}
              </Text>
            </Text>
          </ScrollView>
          {isLoading ? (
            <Spinner size="large" />
          ) : (
            <View style={styles.buttons}>
              <View {...idOf('View04')} style={styles.accept}>
                <ActionButton
                  primary
                  large
                  automationID=".ModalPdpa"
                  buttonText={t('accept_button_text')}
                  onPress={accept}
                  buttonStyle={styles.button}
                />
              </View>
              <ActionButton
                secondary
                large
                buttonText={t('decline_button_text')}
                onPress={onClose}
                buttonStyle={styles.button}
              />
            </View>
          )}
        </View>
      </View>
    </FrameModal>
  );
}

/**
 * With flexGrow 0 the scroll view is no taller than its texts, while the card's maxHeight makes it
 * scroll once they are too long. The heading and the buttons stand outside it and so don't scroll
 * away with the texts.
 */
const createStyles = ({ color, fonts, fontBook, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      justifyContent: 'center',
      padding: spacing.wide,
      backgroundColor: color.backdrop,
    },
    card: {
      maxHeight: '100%',
      gap: spacing.double,
      padding: spacing.wide,
      borderRadius: 24,
      backgroundColor: color.white,
    },
    header: { ...fonts.largeBold, textAlign: 'center' },
    scroll: { flexGrow: 0 },
    texts: { gap: spacing.double },
    text: { ...fontBook.smallRegular, lineHeight: 20 },
    link: { color: color.primary, textDecorationLine: 'underline' },
    button: { width: 220, marginHorizontal: 0 },
    buttons: { alignItems: 'center', gap: spacing.double },
    accept: { alignSelf: 'stretch', alignItems: 'center' },
  });
