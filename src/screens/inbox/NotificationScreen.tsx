/*
 * Shows the inbox under a page header and opens the link of a pressed message in a web view above
 * it. The hook is called once here, and its whole result goes down to the list, so the header's
 * refresh button, the pull to refresh and the rows work on the same state. A pressed row hands its
 * link back up, where it is turned into an address; a non-empty address is what makes the web view
 * appear.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, Image, RefreshControl, StyleSheet, Text, View } from 'react-native';
import { RefreshButton } from '../../components/buttons/RefreshButton';
import { ModalWebViewV2 } from '../../components/dialogs/ModalWebViewV2';
import { HeadedPage } from '../../components/frames/HeadedPage';
import { LoaderV2 } from '../../components/layout/LoaderV2';
import { RetryNotice } from '../../components/layout/RetryNotice';
import { useAppSelector } from '../../store/hooks';
import { Images } from '../../theme/images';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { isTrue } from '../../utils/isTrue';
import { inboxLink } from './inboxLink';
import { SwipeableInbox } from './SwipeableInbox';
import { useInbox } from './useInbox';

/** The resort's messages to the member. */
export function NotificationScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const inbox = useInbox();
  // Null for a member without a linked card, which makes inboxLink leave the address as it came.
  const cardId = useAppSelector(({ user }) => (isTrue(user.profile?.linkedKRX) ? user.memberid : null));
  // An empty string means closed. inboxLink also gives one for a link it can't open, so pressing
  // such a message shows no web view.
  const [openAddress, setOpenAddress] = useState('');
  // Kept between renders until the card changes, since a new function would render the memoized
  // rows again.
  const openLink = useCallback((link?: string) => setOpenAddress(inboxLink(link, cardId)), [cardId]);

  // isLoading is true just until the first answer. Later reloads set isRefreshing instead, so the
  // list stays on screen while they run.
  return (
    <HeadedPage
      title={t('navbar.notification_text')}
      titleStyle={styles.title}
      action={!inbox.isLoading && <RefreshButton isLoading={inbox.isRefreshing} onPress={inbox.reload} />}
    >
      {inbox.isLoading ? <LoaderV2 /> : <MessageList inbox={inbox} onOpen={openLink} />}
      {!!openAddress && <ModalWebViewV2 url={openAddress} onClose={() => setOpenAddress('')} />}
    </HeadedPage>
  );
}

interface MessageListProps {
  inbox: ReturnType<typeof useInbox>;
  onOpen: (link?: string) => void;
}

function MessageList({ inbox, onOpen }: MessageListProps) {
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // A failure is shown only in place of an empty list: when a refresh fails, the messages already
  // there remain and no notice covers them.
  const { messages, isRefreshing, hasFailed, reload, deleteMessage, updateMessageStatus } = inbox;
  return (
    <FlatList
      data={messages}
      keyExtractor={({ messageId }) => messageId}
      renderItem={({ item }) => (
        <SwipeableInbox
          item={item}
          deleteMessage={deleteMessage}
          updateMessageStatus={updateMessageStatus}
          onClick={onOpen}
        />
      )}
      ListEmptyComponent={hasFailed ? <RetryNotice onRetry={reload} /> : <NoMessages />}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={reload}
          tintColor={theme.color.primary}
          colors={[theme.color.primary]}
        />
      }
      style={styles.list}
      contentContainerStyle={styles.messages}
    />
  );
}

function NoMessages() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.empty}>
      <Image source={Images.notifications.noNotification} resizeMode="contain" style={styles.emptyPicture} />
      <Text style={styles.emptyTitle}>{t('inbox.noNotificationTitle')}</Text>
      <Text style={styles.emptyText}>{t('inbox.noNotificationMessage')}</Text>
    </View>
  );
}

/**
 * The content of the list grows to the full height, without which the notice for an empty inbox
 * couldn't stand in the middle.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.xlargeBold, fontSize: 28 },
    list: { flex: 1 },
    messages: { flexGrow: 1, gap: 12, paddingHorizontal: '2%', paddingBottom: spacing.wide },
    empty: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.single,
      paddingBottom: spacing.wider,
    },
    emptyPicture: { width: 200, height: 200 },
    emptyTitle: fonts.largeBold,
    emptyText: { ...fonts.mediumRegular, color: color.quietText },
  });
