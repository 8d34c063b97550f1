/*
 * Shows a list of messages one at a time in a narrow window and can fold itself away at the end.
 * `useRounds` holds the only clock: a timeout per message moves on the position, the run number
 * and the count of rounds. The component turns the position into a vertical shift of the column
 * and hands the run number to the current message alone. Once the rounds are over, the timeouts
 * stop, the link is disabled and the bar shrinks to nothing.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { openExternalApp } from '../../platform/links/openExternalApp';
import { colorPalette, commonFontBook } from '../../theme/styleTables';
import { Glyph } from '../Glyph';
import { passDuration, TickerMessage } from './TickerMessage';

interface AnnouncementMessage {
  mobileText: string;
  /** Opened by a tap, unless there is an `onClick`. */
  mobileLink?: string;
  /**
   * Colours the message and, while it is current, the icon too; white without it.
   */
  textColor?: string;
  /**
   * With neither this nor `mobileLink` the bar can't be pressed during this message.
   */
  onClick?: () => void;
}

interface AnnouncementBarProps {
  messageList?: AnnouncementMessage[];
  /** After so many rounds the bar folds away; without a number it stays. */
  noOfLoops?: number;
  /** Nobody sees the bar: the messages wait. */
  isResting?: boolean;
  collapseDuration?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Lies under the message's colour, so a colour given here has no effect. A changed height would
   * break the step from one row to the next.
   */
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Rest after each pass before the next message: a pass of 600 ms makes a turn of 1100 ms.
 */
const PAUSE_MS = 500;
/**
 * Height of the window, of each row and of one step of the column. The three must agree, or parts
 * of two messages would show at once.
 */
const LINE_HEIGHT = 19;
const NO_MESSAGES: AnnouncementMessage[] = [];

/** Announcements that run through a bar, one after the other. */
export function AnnouncementBar(props: AnnouncementBarProps) {
  const { messageList = NO_MESSAGES, noOfLoops, isResting = false, collapseDuration = 300 } = props;
  const { position, run, isOver } = useRounds(messageList, noOfLoops, isResting);
  // Stays 0 until the window has been laid out.
  const [windowWidth, setWindowWidth] = useState(0);
  const list = useRef(new Animated.Value(0)).current;
  // Runs from 1 for the open bar to 0 for the folded one. It is kept apart from `list` because a
  // value once moved by the native driver can't be moved by the JavaScript driver.
  const room = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    // The third message, at position 2, shifts the column by -38. After the last message it slides
    // back to 0.
    const toValue = -position * LINE_HEIGHT;
    Animated.timing(list, { toValue, duration: 250, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [list, position]);

  useEffect(() => {
    // The bar's height is animated, which only the JavaScript driver can do.
    if (isOver)
      Animated.timing(room, { toValue: 0, duration: collapseDuration, useNativeDriver: false }).start();
  }, [collapseDuration, isOver, room]);

  // An empty list has no current message and draws nothing. This return stands after the hooks, so
  // a list that fills up later doesn't change their order.
  const message = messageList[position];
  if (!message) return null;

  // Ties a size to `room`: halfway through the folding the height of 35 has become 17.5.
  const shrink = (size: number) => room.interpolate({ inputRange: [0, 1], outputRange: [0, size] });
  const color = message.textColor ?? colorPalette.valmoraWhite;
  return (
    <Animated.View
      aria-hidden={isOver}
      style={[
        styles.bar,
        props.style,
        { height: shrink(35), marginTop: shrink(20), paddingVertical: shrink(8), opacity: room },
      ]}
    >
      <Pressable
        role="link"
        disabled={isOver || !(message.onClick || message.mobileLink)}
        onPress={() =>
          message.onClick ? message.onClick() : openExternalApp('Announcement', message.mobileLink)
        }
        hitSlop={8}
        style={styles.content}
      >
        <View style={styles.icon}>
          <Glyph name="bullhorn" size={16} color={color} />
        </View>
        <View style={styles.window} onLayout={({ nativeEvent }) => setWindowWidth(nativeEvent.layout.width)}>
          <Animated.View style={{ transform: [{ translateY: list }] }}>
            {messageList.map(({ mobileText, textColor }, index) => (
              <TickerMessage
                key={index}
                text={mobileText}
                room={windowWidth}
                run={index === position && !isOver && !isResting ? run : null}
                style={[styles.text, props.textStyle, { color: textColor ?? colorPalette.valmoraWhite }]}
              />
            ))}
          </Animated.View>
        </View>
      </Pressable>
    </Animated.View>
  );
}

/** Which message runs, how many have, and whether the wanted rounds are over. */
function useRounds(messageList: AnnouncementMessage[], noOfLoops: number | undefined, isResting: boolean) {
  // `run` goes up with each turn, so it changes even when a single message follows itself and the
  // position stays 0.
  const [{ index, run, loops }, setRound] = useState({ index: 0, run: 0, loops: 0 });
  // A `noOfLoops` of 0 is over at once, since no round is needed to reach it.
  const isOver = noOfLoops !== undefined && loops >= noOfLoops;
  const count = messageList.length;
  // A new list may be shorter than the one that was running.
  const position = index < count ? index : 0;
  const text = messageList[position]?.mobileText;

  // Depends on the current text and the count, not on the array, so a parent that passes an equal
  // new list doesn't restart the wait. Resting clears the timeout; afterwards the message gets its
  // full time again.
  useEffect(() => {
    if (isOver || isResting || text === undefined) return;
    // Only leaving the last message completes a round. With two messages the turns go from index
    // 0, loops 0 to index 1, loops 0 and then to index 0, loops 1.
    const isLast = position === count - 1;
    const next = { index: isLast ? 0 : position + 1, run: run + 1, loops: loops + (isLast ? 1 : 0) };
    const turn = setTimeout(() => setRound(next), passDuration(text) + PAUSE_MS);
    return () => clearTimeout(turn);
  }, [count, isOver, isResting, loops, position, run, text]);

  return { position, run, isOver };
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 8, backgroundColor: colorPalette.warningYellow, overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 8 },
  window: { flex: 1, height: LINE_HEIGHT, overflow: 'hidden' },
  text: { ...commonFontBook.regularFont, height: LINE_HEIGHT, fontSize: 14, lineHeight: LINE_HEIGHT },
});
