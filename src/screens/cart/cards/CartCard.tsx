import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { Images } from '../../../theme/images';
import { SHADOWS } from '../../../theme/shadows';
import { colorPalette, fontBook } from '../../../theme/styleTables';
import { automationId } from '../../../utils/automationId';

/** Takes a line group out of the cart. `family` is the card's own code. */
export type RemoveCard = (
  otcsmid: string,
  cardId: string,
  family: string,
  ispackage: boolean | string,
) => void;

interface CartCardProps {
  /** The card's name in automation ids. */
  name: string;
  title: string;
  titleLines?: number;
  /** Without it there is no remove control. */
  onRemove?: () => void;
  removeIconSize?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of every card in the cart. */
export function CartCard({
  name,
  title,
  titleLines,
  onRemove,
  removeIconSize = 23,
  style,
  children,
}: CartCardProps) {
  const { t } = useTranslation();
  return (
    <View {...automationId(`${name}.View01`)} style={[styles.card, style]}>
      <View style={styles.header}>
        <Text
          {...automationId(`${name}.Text01`)}
          role="heading"
          numberOfLines={titleLines}
          style={styles.title}
        >
          {title}
        </Text>
        {onRemove && (
          <IconButton
            automationID={name}
            spokenLabel={`${t('inbox.delete')} ${title}`}
            iconImage={Images.closeIconRed}
            iconStyle={{ width: removeIconSize, height: removeIconSize }}
            onPress={onRemove}
          />
        )}
      </View>
      {children}
    </View>
  );
}

/** The shaded row at a card's end. */
export const subTotalRow: ViewStyle = { backgroundColor: colorPalette.subTotalGrey };

const styles = StyleSheet.create({
  card: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colorPalette.lightGrey,
    borderRadius: 4,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 12 },
  title: { ...fontBook.h2Grey, flex: 1 },
});
