/*
 * Turns loosely typed content into the view that its type asks for. `AccordianContent` switches on
 * the type and casts the content to the shape that the branch reads. Plain rows and price rows end
 * in the same `Row`, the latter after `PriceRow` has worked out the text from the store's exchange
 * rate and currency code.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImageNavigationView } from '../../../components/cards/ImageNavigationView';
import { unitPrice } from '../../../components/forms/guestCount';
import { openExternalApp } from '../../../platform/links/openExternalApp';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { cashCurrencyOf } from '../../../utils/money/currency';
import { OfferWalletCard, type OfferWalletCardProps } from './OfferWalletCard';
import type { OfferCard } from './offerRecords';

type Question = { id: string | number; question: string; answer: string };
/**
 * The header stands on the left and takes the free width, the value on the right.
 */
type Line = { id: string | number; header: string; value: string };
/**
 * Both prices are texts or numbers; `priceInVP` may also be 'NA', for which no points are shown.
 */
type Price = {
  id: string | number;
  header: string;
  priceInCurrency: string | number;
  priceInVP: string | number;
};

/** The type decides the form of the content; without one, or with another, it is plain text. */
export type AccordianContentProps = Pick<OfferWalletCardProps, 'onClickOfOfferWalletCard'> & {
  type?: string;
  content?: unknown;
  children?: ReactNode;
};

/**
 * The casts check nothing at run time, so the caller must pair type and content: the list forms
 * call `map` and need an array.
 */
export function AccordianContent({
  type,
  content,
  children,
  onClickOfOfferWalletCard,
}: AccordianContentProps) {
  const styles = useThemeAwareObject(createStyles);
  // The comparison minds upper and lower case: 'faq' and 'FAQ' match, while 'Faq' would fall to
  // plain text.
  switch (type) {
    case 'faq':
    case 'FAQ':
      return (content as Question[]).map(({ id, question, answer }) => (
        <View key={id} style={styles.entry}>
          <Text style={styles.bold}>{question}</Text>
          <Text style={styles.text}>{answer}</Text>
        </View>
      ));
    case 'list':
    case 'LIST':
      return (content as Line[]).map(({ id, header, value }) => (
        <Row key={id} header={header} value={value} />
      ));
    case 'image':
    case 'IMAGE':
      // The content is a single address here, used both as the picture's source and as what a
      // press opens.
      return (
        <ImageNavigationView
          image={{ uri: String(content) }}
          onPress={() => openExternalApp('Offer', String(content))}
        />
      );
    case 'pricelist':
    case 'PRICELIST':
      return (content as Price[]).map((price) => <PriceRow key={price.id} {...price} />);
    case 'text':
    case 'TEXT':
    case 'offerwallet':
    case 'OFFERWALLET':
      return (content as OfferCard[]).map((offer, index) => (
        <OfferWalletCard key={index} {...offer} onClickOfOfferWalletCard={onClickOfOfferWalletCard} />
      ));
    case 'orderedList':
      // Numbers come from the position, so the first name gets "1." whatever the data holds.
      return (content as { name: string }[]).map(({ name }, index) => (
        <Text key={index} style={styles.text}>{`${index + 1}. ${name}`}</Text>
      ));
    case 'children':
      return content as ReactNode;
    // Takes the nested elements, whereas 'children' above takes a node handed over as content.
    case 'custom':
      return children;
    default:
      return <Text style={styles.text}>{content as string}</Text>;
  }
}

/**
 * Shared by the lists and the prices, so a change of layout shows in both.
 */
function Row({ header, value }: { header: string; value: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.header}>{header}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/** In the currency that the member has chosen, and in points unless it can't be paid with them. */
function PriceRow({ header, priceInCurrency, priceInVP }: Price) {
  const exchangerate = useAppSelector(({ home }) => home.exchangerate);
  const dccode = useAppSelector(({ home }) => home.dccode);
  // Read from the store on each render, so a new currency or rate redraws the price.
  const price = `${unitPrice(priceInCurrency, exchangerate)} ${cashCurrencyOf(dccode)}`;
  // If the price reads "10 USD" and `priceInVP` is 25, the row shows "10 USD  /  25 VP"; with 'NA'
  // it shows "10 USD".
  return <Row header={header} value={priceInVP === 'NA' ? price : `${price}  /  ${priceInVP} VP`} />;
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    entry: { gap: 4, marginBottom: spacing.double },
    row: { flexDirection: 'row', gap: spacing.double, paddingVertical: 6 },
    header: { ...fonts.mediumRegular, flex: 1 },
    value: { ...fonts.mediumRegular, textAlign: 'right' },
    bold: fonts.mediumBold,
    text: fonts.mediumRegular,
  });
