/*
 * Explains the room key and offers ways to get one: the member's trips for checking in, or the
 * booking tab. On top of the page it can lay a web view with the FAQ and the dialog for a guest
 * who shares a room. The web view is governed by state held here, but the sharer's dialog opens
 * and closes through the props. The dialog's agreement is also kept here, because closing the
 * dialog unmounts it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { ModalWebViewV2 } from '../../../components/dialogs/ModalWebViewV2';
import { AppConfig } from '../../../config/appConfig';
import { goTo, goToTab } from '../../../navigation/goTo';
import { HOME_STACK_NAV, MAIN_TAB_NAV } from '../../../navigation/routes';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { KeyPage } from '../KeyPage';
import { FaqLine } from './FaqLine';
import { SecondGuestDialog, type SecondGuestDialogProps } from './SecondGuestDialog';
import { VideoPlayer } from './VideoPlayer';

/**
 * Inherits what the dialog needs, so the screen passes it in one flat set of props.
 */
interface DigitalKeyIntroViewProps extends SecondGuestDialogProps {
  /** The id of the video that shows how it works. */
  video?: string;
  /**
   * Whether the sharer's dialog is mounted. The inherited closeModal is expected to turn this off,
   * as the view can't do so itself.
   */
  sharerModal: boolean;
}

/** For members who have no key to use. It also asks those who share a room whether they want one. */
export function DigitalKeyIntroView({ video, sharerModal, ...guest }: DigitalKeyIntroViewProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Serves as both the address and the open flag: the web view is mounted while there is an
  // address, and closing it clears the address.
  const [faqAddress, setFaqAddress] = useState('');
  // Stays when the dialog closes and opens again.
  const [hasAgreed, setHasAgreed] = useState(false);

  // Without a video id the heading and the player are left out together, while the FAQ line stays
  // in the card.
  return (
    <KeyPage>
      <View {...automationId('DigitalKeyView.View01')} style={styles.card}>
        {!!video && (
          <>
            <Text role="heading" style={styles.title}>
              {t('digitalKey.video_header')}
            </Text>
            <VideoPlayer id={video} />
          </>
        )}
        <FaqLine onPress={() => setFaqAddress(AppConfig.link.DIGITAL_KEY_FAQ_EN_URL)} />
      </View>
      <View style={styles.card}>
        <Text style={styles.text}>{t('digitalKey.desc')}</Text>
        <ActionButton
          primary
          large
          buttonText={t('ecash.room_checkin_now_text')}
          onPress={() => goTo(HOME_STACK_NAV.myTripsScreen)}
        />
        <Text style={styles.text}>{t('digitalKey.no_room')}</Text>
        <ActionButton
          secondary
          large
          buttonText={`${t('booking.book_text')}!`}
          onPress={() => goToTab(MAIN_TAB_NAV.bookingTab)}
        />
      </View>
      {!!faqAddress && <ModalWebViewV2 url={faqAddress} onClose={() => setFaqAddress('')} />}
      {sharerModal && <SecondGuestDialog {...guest} hasAgreed={hasAgreed} setHasAgreed={setHasAgreed} />}
    </KeyPage>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: spacing.double,
      padding: spacing.double,
      borderRadius: 24,
      backgroundColor: color.white,
    },
    title: fonts.largeBold,
    text: { ...fonts.mediumRegular, textAlign: 'center' },
  });
