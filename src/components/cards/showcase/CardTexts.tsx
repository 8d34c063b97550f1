/*
 * Stacks the texts of a card: a line above the header, the header, and a description. The first
 * and last drop out when empty, while the header's container is drawn in any case. Callers can
 * restyle the header and the description, and can supply `idOf` to give each part its ids.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewProps } from 'react-native';
import { fontBook } from '../../../theme/styleTables';

export interface CardTextsProps {
  preHeader?: string;
  header?: string;
  headerStyles?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
}

type Element = 'TextPreHeader' | 'topHeaderContainer' | 'TextHeader' | 'TextDescription';

interface Props extends CardTextsProps {
  /**
   * Left undefined, the header may take as many lines as it needs.
   */
  headerLines?: number;
  /**
   * Its result is spread onto the part named; by default that is an empty record, which adds
   * nothing.
   */
  idOf?: (element: Element) => ViewProps;
}

export function CardTexts(props: Props) {
  const { preHeader, header, description, headerLines, idOf = () => ({}) } = props;
  return (
    <>
      {!!preHeader && (
        <Text {...idOf('TextPreHeader')} numberOfLines={1} style={styles.preHeader}>
          {preHeader}
        </Text>
      )}
      <View {...idOf('topHeaderContainer')}>
        <Text {...idOf('TextHeader')} numberOfLines={headerLines} style={[styles.header, props.headerStyles]}>
          {header}
        </Text>
      </View>
      {!!description && (
        <Text
          {...idOf('TextDescription')}
          numberOfLines={3}
          style={[styles.description, props.descriptionStyle]}
        >
          {description}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  preHeader: { ...fontBook.preHeader, marginBottom: 4 },
  header: { ...fontBook.h2New, width: '90%', lineHeight: 22 },
  description: { ...fontBook.bodyRegular, marginTop: 8, lineHeight: 19 },
});
