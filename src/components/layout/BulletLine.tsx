import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';

/** The dot before a line of a list, drawn: the typeface's own is hardly larger than a full stop. */
export function Bullet({ textStyle }: { textStyle: StyleProp<TextStyle> }) {
  const { fontScale } = useWindowDimensions();
  const { color, lineHeight = 20 } = StyleSheet.flatten(textStyle);
  return (
    <View style={[styles.firstLine, { height: lineHeight * fontScale }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
    </View>
  );
}

export const BulletLine = ({ style, ...text }: TextProps) => (
  <View style={styles.line}>
    <Bullet textStyle={style} />
    <Text {...text} style={[style, styles.text]} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  firstLine: { justifyContent: 'center' },
  dot: { width: 5, height: 5, borderRadius: 3 },
  text: { flex: 1 },
});
