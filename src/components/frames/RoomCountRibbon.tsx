import { StyleSheet, Text, View } from 'react-native';
import { colorPalette, fontBook } from '../../theme/styleTables';

interface RoomCountRibbonProps {
  currentRoom?: number;
  roomCount?: number;
}

/** Which of the chosen rooms the guest is booking, as in "1 of 2". */
export function RoomCountRibbon({ currentRoom, roomCount }: RoomCountRibbonProps) {
  return (
    <View style={styles.ribbon}>
      <View style={styles.notch} />
      <Text allowFontScaling={false} style={fontBook.bodyRegularWhite}>
        <Text style={fontBook.bodyBoldWhite}>{currentRoom}</Text> of {roomCount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 22,
    paddingLeft: 8,
    // It reaches the edge of the page, as a ribbon does.
    marginRight: -15,
    backgroundColor: colorPalette.valmoraRed,
  },
  notch: {
    position: 'absolute',
    left: 0,
    borderTopWidth: 11,
    borderBottomWidth: 11,
    borderLeftWidth: 8,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderLeftColor: colorPalette.valmoraWhite,
  },
});
