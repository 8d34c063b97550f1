/*
 * Puts a title over a slider of showcase cards, with two optional ways to a page of all items: a
 * last card and a button below. The cards first take their natural heights and report them to
 * `useCommonHeight`; the height it returns then goes back to all of them as a style. Presses on an
 * item go to the caller's handlers, while both ways to the full page share `openAll`.
 */
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, Platform, StyleSheet, Text, View } from 'react-native';
import { goTo } from '../../navigation/goTo';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { pictureNamed } from '../../theme/images';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { ActionButton } from '../buttons/ActionButton';
import { ShowcaseCard, type ShowcaseCardProps } from '../cards/ShowcaseCard';
import { CardSliderV2 } from './CardSliderV2';
import { useCommonHeight } from './useCommonHeight';

/**
 * What an item may bring for its card. The fields left out are those the section sets itself.
 */
type CardFields<Item> = Omit<
  ShowcaseCardProps<Item>,
  'item' | 'onCardPress' | 'viewAction' | 'setCardHeight'
>;

interface CarousalSectionProps<Item> {
  /** Of every card, and of the page that "view all" opens. */
  type: string;
  title?: string;
  /** Name of a picture that stands beside the title. */
  icon?: string | number;
  /**
   * Each is both the source of its card's props and the value given to the handlers. Ids serve as
   * keys and must be unique, also against 'view-all' when the last card is shown.
   */
  items: Item[];
  /** Picture of a last card that opens the page with all items; without it there is no such card. */
  genericFPOImage?: string | ImageSourcePropType;
  /** Shows a button under the cards that opens that page too. */
  viewAll?: boolean;
  onCardPress?: (item: Item) => void;
  viewAction?: (item: Item) => void;
  /** The screen's own; without it nothing is opened. */
  navigation?: object;
  /**
   * Moves the button under the cards, not the slider itself.
   */
  carouselMarginLeft?: number;
  id?: string;
  memberid?: string;
}

const idOf = (element: string) => automationId(`CarousalSection.${element}`);

/** A title and a row of showcase cards of equal height. */
export function CarousalSection<Item extends CardFields<Item> & { id: string | number }>(
  props: CarousalSectionProps<Item>,
) {
  const { type, title = '', icon, items, genericFPOImage, navigation, id = '', memberid } = props;
  const { t } = useTranslation();
  // Counts the items alone. The last card takes the common height but has no `setCardHeight`, so
  // counting it would mean waiting for a report that never comes.
  const { height, reportHeight } = useCommonHeight(items.length);
  // No style until the height is known, as a fixed height would keep the cards from showing how
  // tall they want to be.
  const cardStyle = height === undefined ? undefined : { height };
  const picture = icon === undefined ? undefined : pictureNamed(String(icon));

  // Uses `navigation` merely as a switch; the move itself is made by `goTo`.
  const openAll = () => {
    if (navigation) goTo(HOME_STACK_NAV.contentShowcaseScreen, { type, id, memberid });
  };

  // The item is spread first, so that the section's type, style and handlers win over fields of
  // the same name in it.
  const cards = items.map((item) => (
    <ShowcaseCard
      {...item}
      key={item.id}
      style={cardStyle}
      type={type}
      item={item}
      fromCar
      viewAction={props.viewAction}
      onCardPress={props.onCardPress}
      setCardHeight={reportHeight}
    />
  ));
  // Pushed after the items so that it closes the row. Its header is the translated text directly
  // followed by the title in lower case, and it carries no `item`.
  if (genericFPOImage) {
    cards.push(
      <ShowcaseCard
        key="view-all"
        style={cardStyle}
        type={type}
        header={t('view_all') + title.toLowerCase()}
        headerStyles={styles.viewAllText}
        image={genericFPOImage}
        onCardPress={openAll}
      />,
    );
  }

  return (
    <View {...idOf('Animated.View01')} style={styles.section}>
      <View {...idOf('View01')} style={styles.titleRow}>
        <Text {...idOf('Text01')} role="heading" style={styles.title}>
          {title}
        </Text>
        {picture !== undefined && (
          <Image {...idOf('Image01')} source={picture} resizeMode="contain" style={styles.icon} />
        )}
      </View>
      <CardSliderV2 {...idOf('CardSlider01')} items={cards} />
      {props.viewAll && (
        <ActionButton
          buttonText={t('view_all')}
          onPress={openAll}
          secondary
          medium
          animatedColorFillingPress
          animationType="rectangular"
          automationID="_CarousalSectionviewall"
          buttonStyle={{ marginTop: 20, marginLeft: props.carouselMarginLeft }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 40 },
  titleRow: {
    flexDirection: 'row',
    alignItems: Platform.OS === 'android' ? 'center' : 'baseline',
    alignSelf: 'center',
    width: '87%',
    marginVertical: 20,
  },
  title: { ...fontBook.h1Grey, flexShrink: 1 },
  icon: { width: 24, height: 24, marginLeft: 15 },
  viewAllText: { color: colorPalette.valmoraRed },
});
