/*
 * Renders one QR entry as a box with the code above its texts. The entry's value is first turned
 * into a string, which yields either a code or a white blank, and that piece then goes into one of
 * two layouts chosen by hideLabel. Sizes are fractions of the frame's width, so the box scales
 * with it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { useFrameWidth } from '../frames/useFrameWidth';
import { QRCodeImage } from './QRCodeImage';

/** One code and the texts under it. */
export interface QREntry {
  /**
   * Null, undefined and an empty string all lead to the blank in place of a code.
   */
  qrCode?: string | number | null;
  qrlabel?: string;
  /** Shown in place of the encoded value. */
  TPCode?: string | null;
  /** Shows the member id under the code, in place of the code's text and label. */
  hideLabel?: boolean;
  memberID?: string;
}

const idOf = (element: string) => automationId(`QRCodeComponent.${element}`);

export function QRCodeComponent({ qrCode, qrlabel, TPCode, hideLabel = false, memberID }: QREntry) {
  const { t } = useTranslation();
  const width = useFrameWidth();
  // Compares with null and undefined instead of testing for truth, so the number 0 becomes "0" and
  // still gets a code.
  const value = qrCode === null || qrCode === undefined ? '' : String(qrCode);

  // The blank has a fixed side of 200, while the code takes half the frame's width; the two match
  // only at a width of 400.
  const code = value ? (
    <QRCodeImage value={value} size={0.5 * width} automationID="QRCodeComponent.QRCode01" />
  ) : (
    <View {...idOf('View03')} style={styles.blank} />
  );

  // This layout ignores qrlabel and TPCode; the other one ignores memberID.
  if (hideLabel) {
    return (
      <View {...idOf('View01')} style={[styles.memberBox, { width: 0.8 * width, height: 0.8 * width }]}>
        <View {...idOf('View02')}>{code}</View>
        <View {...idOf('View05')} style={styles.memberTexts}>
          <Text {...idOf('Text03')} style={fontBook.h2Grey}>
            {memberID}
          </Text>
          <Text {...idOf('Text04')} style={styles.memberCaption}>
            {t('member_id_text')}
          </Text>
        </View>
      </View>
    );
  }
  // At a frame width of 400 the box is 320 wide and at least 340 high, with a code of 200 inside a
  // padding of 20. TPCode changes only the printed text: the picture still encodes qrCode, and an
  // empty TPCode falls back to that value.
  return (
    <View {...idOf('View01')} style={[styles.codeBox, { width: 0.8 * width, minHeight: 0.8 * width + 20 }]}>
      <View {...idOf('View02')} style={{ padding: 0.05 * width }}>
        {code}
      </View>
      <View {...idOf('View04')} style={{ marginTop: 0.05 * width }}>
        <Text
          {...idOf('Text01')}
          allowFontScaling={false}
          numberOfLines={2}
          style={[styles.codeText, { width: 0.8 * width }]}
        >
          {TPCode ? TPCode.trim() : value}
        </Text>
        <Text {...idOf('Text02')} allowFontScaling={false} style={styles.label}>
          {qrlabel}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  codeBox: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colorPalette.valmoraWhite,
  },
  blank: { width: 200, height: 200, backgroundColor: colorPalette.valmoraWhite },
  codeText: { ...fontBook.h1Grey, textAlign: 'center' },
  label: { ...fontBook.h3, textAlign: 'center' },
  memberBox: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.qrGrey,
  },
  memberTexts: { alignItems: 'center', marginTop: 20 },
  memberCaption: { ...fontBook.subHeaderBold, textAlign: 'center' },
});
