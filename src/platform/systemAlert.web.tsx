/*
 * Keeps the requested alerts in a list outside React and draws the first of them in a modal.
 * `systemAlert` only appends to the list, so it can be called from code that is no component;
 * `SystemAlertHost` subscribes to the list and renders its head. An answer removes that entry,
 * which brings up the next one. Until a host is mounted, alerts wait in the list unseen.
 */
import { useSyncExternalStore } from 'react';
import {
  type Alert,
  type AlertButton,
  type AlertOptions,
  Modal,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';

type Entry = AlertOptions & { id: number; title: string; message?: string; buttons: AlertButton[] };

/**
 * Replaced by a new array at each change, while the entries in it stay the same objects; the host
 * and `close` both compare entries by identity.
 */
let queue: Entry[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

/**
 * Changes have to go through here: assigning `queue` directly would not tell the host, and the old
 * alert would stay on the screen.
 */
function setQueue(next: Entry[]) {
  queue = next;
  for (const listener of listeners) listener();
}

/**
 * Defined outside the component so that it is the same function at each render; React would
 * otherwise unsubscribe and subscribe again.
 */
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Stands in for the phone's own alert, which browsers lack: a title, a text and buttons, one alert at a time. */
export const systemAlert: typeof Alert.alert = (title, message, buttons, options) => {
  // The id becomes the modal's key, so two alerts with equal texts in a row still get a modal
  // each.
  lastId += 1;
  // An empty list gets the OK button as well as a missing one, since an alert that is not
  // cancelable closes by its buttons alone.
  const answers = buttons?.length ? buttons : [{ text: 'OK' }];
  setQueue([...queue, { ...options, id: lastId, title, message, buttons: answers }]);
};

/** Draws the alerts. Place it once, as the last child of the root. */
export function SystemAlertHost() {
  const styles = useThemeAwareObject(createStyles);
  // Gives the head itself, so an alert added behind an open one leaves this value unchanged and
  // causes no new render.
  const entry = useSyncExternalStore(subscribe, () => queue[0]);
  if (!entry) return null;

  // Removes the entry before running the handler. With A and B in the list, answering A leaves B,
  // and an alert C asked for by A's handler lines up behind it.
  const close = (then?: () => void) => {
    setQueue(queue.filter((other) => other !== entry));
    then?.();
  };
  // Serves both a tap beside the box and the modal's own request to close. Without `cancelable` it
  // does nothing; a button's answer does not run `onDismiss`.
  const dismiss = () => {
    if (entry.cancelable) close(entry.onDismiss);
  };
  // Two buttons share a row; one, or three and more, are stacked.
  const isRow = entry.buttons.length === 2;

  return (
    <Modal key={entry.id} transparent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.backdrop}>
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={dismiss}
        />
        <View role="alertdialog" aria-modal aria-label={entry.title || entry.message} style={styles.box}>
          <View style={styles.texts}>
            {!!entry.title && <Text style={styles.title}>{entry.title}</Text>}
            {!!entry.message && <Text style={styles.message}>{entry.message}</Text>}
          </View>
          <View style={isRow && styles.row}>
            {entry.buttons.map((button, index) => (
              <Pressable
                key={index}
                role="button"
                onPress={() => close(button.onPress)}
                style={({ pressed }) => [
                  styles.button,
                  isRow && styles.buttonInRow,
                  isRow && index > 0 && styles.secondInRow,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={[styles.label, button.style === 'cancel' && styles.cancelLabel]}>
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.wide,
      backgroundColor: color.backdrop,
    },
    box: {
      width: '100%',
      maxWidth: 300,
      maxHeight: '100%',
      borderRadius: 18,
      overflow: 'hidden',
      backgroundColor: color.white,
    },
    texts: { padding: spacing.wide, gap: spacing.single },
    title: { ...fonts.mediumBold, textAlign: 'center' },
    message: { ...fonts.smallRegular, lineHeight: 20, textAlign: 'center' },
    row: { flexDirection: 'row' },
    button: {
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.single,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: color.lightGrey,
    },
    buttonInRow: { flex: 1 },
    secondInRow: { borderLeftWidth: StyleSheet.hairlineWidth },
    pressed: { backgroundColor: color.lightGrey },
    label: { ...fonts.mediumBoldPrimary, textAlign: 'center' },
    cancelLabel: { ...fonts.mediumRegular, textAlign: 'center' },
  });
