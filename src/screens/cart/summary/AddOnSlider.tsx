/*
 * Shows the cart's suggestions as a slider of cards under one heading. Hotel rows and ticket rows
 * keep their name and picture under different keys, so each row is first brought to one shape and
 * then drawn by the same card. A press hands the whole row back to the parent, which decides what
 * to open.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BoomboxEvent } from '../../../components/cards/BoomboxEvent';
import { CardSliderV2 } from '../../../components/carousels/CardSliderV2';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { engineImageUrl } from '../../../utils/engine/engineImage';
import type { AddOnItem } from '../../../utils/engine/engineRows';

function describe(item: AddOnItem) {
  // Testing `type` also narrows the union: the hotel fields can be read only inside this branch,
  // the `b:` fields of tickets only after it.
  if (item.type === 'HO')
    return { name: item.hlDisplayDesc ?? '', picture: item.hImageURL, text: item.hlReportDesc };
  return { name: item['b:slDisplayDesc'], picture: item['b:sImageURL'], text: '' };
}

type AddOnSliderProps = { items: AddOnItem[]; onOpen: (item: AddOnItem) => void };

/** What would go well with the booking. */
export function AddOnSlider({ items, onOpen }: AddOnSliderProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Stays below the hooks: the list may fill between two renders, and React needs the same hooks
  // in the same order each time.
  if (items.length === 0) return null;
  return (
    <View {...automationId('HotelSummaryView.CardSliderV201')} style={styles.section}>
      <Text {...automationId('HotelSummaryView.Text01')} role="heading" style={styles.title}>
        {t('addon_text')}
      </Text>
      <CardSliderV2
        items={items.map((item, index) => {
          const { name, picture, text } = describe(item);
          return (
            <BoomboxEvent
              key={index}
              headerText={name}
              iconImage={engineImageUrl(picture ?? '')}
              subheaderText={text}
              secondHeaderText={item['b:checkIn']}
              onPress={() => onOpen(item)}
            />
          );
        })}
      />
    </View>
  );
}

/**
 * The negative margin cancels the page's own `spacing.double` padding so that cards can slide to
 * the edge; the title adds the same amount back.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.single, marginHorizontal: -spacing.double },
    title: { ...fontBook.h2Grey, marginHorizontal: spacing.double },
  });
