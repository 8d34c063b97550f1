/*
 * Draws one inbox message as a card that can be opened, marked or deleted. Presses, swipe buttons
 * and spoken actions all end in the same few functions, which pass the message's id to the
 * callbacks of the list. The row keeps no status of its own: a change comes back as a new item,
 * and the memo leaves rows with unchanged props alone. The layout comes from the remote
 * configuration and decides where the picture stands.
 */
import dayjs from 'dayjs';
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AppAnalytics } from '../../services/analytics';
import { getProdRemoteValue } from '../../services/remoteConfig';
import { Images } from '../../theme/images';
import { SHADOWS } from '../../theme/shadows';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { isValidWebURL } from '../../utils/text/validation';
import { type InboxMessage, InboxMessageStatus, isRead } from './messages';
import { SwipeRow } from './SwipeRow';

interface SwipeableInboxProps {
  item: InboxMessage;
  deleteMessage: (messageId: string) => void;
  updateMessageStatus: (messageId: string, status: InboxMessageStatus) => void;
  onClick: (link?: string) => void;
}

/**
 * With any other value the picture stands beside the text.
 */
const PICTURE_ABOVE = 'LayoutA';

/** A message. A swipe to the right marks it, one to the left deletes it. */
export const SwipeableInbox = memo(
  ({ item, deleteMessage, updateMessageStatus, onClick }: SwipeableInboxProps) => {
    const { t } = useTranslation();
    const styles = useThemeAwareObject(createStyles);
    // Read once, when the row is mounted. A configuration that arrives later doesn't rearrange a
    // visible card, and the event below reports the layout that was really shown.
    const [layout] = useState(getProdRemoteValue);

    const { messageId, imageUrl, link } = item;
    const hasBeenRead = isRead(item);
    const mark = (status: InboxMessageStatus) => {
      // Opening a message that has been read already thus sends no second request.
      if (status !== item.status) updateMessageStatus(messageId, status);
    };
    // Unread again means viewed, not unviewed: "2" goes back to "1", while "0" and "1" both become
    // "2". The next load would mark an unviewed message as viewed anyway.
    const toggle = () => mark(hasBeenRead ? InboxMessageStatus.viewed : InboxMessageStatus.read);

    const markLabel = t(hasBeenRead ? 'inbox.markAsUnread' : 'inbox.markAsRead');
    const remove = () => deleteMessage(messageId);

    const open = () => {
      // Messages without a picture aren't counted, as the event is there to compare layouts by
      // message. Nothing waits for the tracking.
      if (imageUrl)
        void AppAnalytics.currentInstance.trackEvent('onClickNotification', { id: messageId, layout });
      mark(InboxMessageStatus.read);
      onClick(link);
    };

    // Any spoken action not named "mark" deletes the message, so a further action needs a case of
    // its own.
    return (
      <SwipeRow
        onPress={open}
        style={styles.card}
        accessibilityActions={[
          { name: 'mark', label: markLabel },
          { name: 'delete', label: t('inbox.delete') },
        ]}
        onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'mark' ? toggle() : remove())}
        left={(close) => (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => {
              // The marked message stays in the list, so its row has to be moved back over the
              // button.
              toggle();
              close();
            }}
            style={[styles.action, styles.mark]}
          >
            <Text style={styles.markText}>{markLabel}</Text>
          </TouchableOpacity>
        )}
        right={(close) => (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => {
              // Put back first, because remove takes the message out of the list and its row with
              // it.
              close();
              remove();
            }}
            style={[styles.action, styles.delete]}
          >
            <Text style={styles.deleteText}>{t('inbox.delete')}</Text>
          </TouchableOpacity>
        )}
      >
        <MessageContent item={item} isPictureAbove={layout === PICTURE_ABOVE} />
      </SwipeRow>
    );
  },
);

function MessageContent({ item, isPictureAbove }: { item: InboxMessage; isPictureAbove: boolean }) {
  const styles = useThemeAwareObject(createStyles);
  // These defaults stand in for undefined alone; an empty picture address is dealt with below.
  const { title = '', body = '', imageUrl, link, sentAt } = item;
  const hasBeenRead = isRead(item);

  // The double negation turns an empty address into false, which renders nothing. The empty string
  // itself would be a text outside a Text element.
  const picture = !!imageUrl && (
    <Image
      source={{ uri: imageUrl }}
      resizeMode="cover"
      style={isPictureAbove ? styles.smallPicture : styles.largePicture}
    />
  );
  const titleLine = (
    <View style={styles.titleLine}>
      <Text style={[styles.title, hasBeenRead && styles.readTitle]}>{title}</Text>
      <Text style={[styles.date, hasBeenRead && styles.readDate]}>{dayjs(sentAt).format('MMM DD')}</Text>
    </View>
  );
  // The arrow depends on the same check that inboxLink makes first, so it marks the messages that
  // pressing can open.
  const text = (
    <View style={styles.bodyLine}>
      <Text style={styles.body}>{body}</Text>
      {isValidWebURL(link) && <Image source={Images.rightRed} resizeMode="contain" style={styles.chevron} />}
    </View>
  );

  // Here the picture shares its row with the title and the date, and the body runs below at full
  // width.
  if (isPictureAbove) {
    return (
      <>
        <View style={styles.row}>
          {picture}
          {titleLine}
        </View>
        {text}
      </>
    );
  }
  // Here the picture has the whole text beside it, title line and body in one column.
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.column}>
        {titleLine}
        {text}
      </View>
    </View>
  );
}

/**
 * The buttons fill the strip that SwipeRow uncovers, less a margin on the side of the card, which
 * keeps a gap between the two.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: 10,
      padding: spacing.double,
      borderRadius: 16,
      backgroundColor: color.white,
      ...SHADOWS.low,
    },
    row: { flexDirection: 'row', gap: 12 },
    column: { flex: 1, gap: spacing.single },
    titleLine: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', gap: spacing.single },
    title: { ...fonts.mediumBold, flex: 1 },
    readTitle: fonts.mediumLight,
    date: { ...fonts.smallBoldPrimary, fontSize: 13 },
    readDate: { ...fonts.smallRegular, fontSize: 13, color: color.quietText },
    smallPicture: { width: 89, height: 89, borderRadius: 12, backgroundColor: color.lightGrey },
    largePicture: { width: 100, height: 100, borderRadius: 12, backgroundColor: color.lightGrey },
    bodyLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.single },
    body: { ...fonts.smallLight, flex: 1, fontSize: 12, lineHeight: 17 },
    chevron: { width: 9, height: 14 },
    action: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.single,
      borderRadius: 16,
    },
    mark: { marginRight: spacing.single, backgroundColor: color.lightGrey },
    markText: { ...fonts.smallRegular, fontSize: 13, textAlign: 'center' },
    delete: { marginLeft: spacing.single, backgroundColor: color.primary },
    deleteText: { ...fonts.smallBoldOnPrimary, fontSize: 13, textAlign: 'center' },
  });
