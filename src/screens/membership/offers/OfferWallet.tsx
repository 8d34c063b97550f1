/*
 * Lists the member's offers under headings that unfold, each with an icon and a count. The
 * sections come ready in `categories`; the component only puts them in order, leaves out those
 * that are absent and locks those that are empty. A press on a card goes through openOffer to the
 * detail screen, which receives the card itself as its parameter.
 */
import { FlatList, Image, StyleSheet, Text, View } from 'react-native';
import { Accordian } from '../../../components/contact/Accordian';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { OfferWalletCard } from './OfferWalletCard';
import type { CategoryName, OfferSections } from './offerCategories';
import type { OfferCard } from './offerRecords';

/**
 * Sets the order on the screen, whatever the order of the keys in `categories`. The names also
 * pick the icons.
 */
const CATEGORIES: CategoryName[] = ['available', 'redeemed', 'utilized'];

const openOffer = (offerCard: OfferCard) => goTo(HOME_STACK_NAV.offerWalletDetailScreen, { offerCard });

interface OfferWalletProps {
  /**
   * Partial because a failed answer yields no sections at all; the list is then empty.
   */
  categories: Partial<OfferSections>;
  /** The offers are being loaded anew: until then none can be redeemed. */
  isOutdated: boolean;
}

/** The member's offers in three sections, which open one by one. */
export function OfferWallet({ categories, isOutdated }: OfferWalletProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.list}>
      {CATEGORIES.map((name) => {
        const section = categories[name];
        // An absent section disappears, while an empty one keeps its heading with a grey count of
        // 0 and can't be unfolded.
        if (!section) return null;
        const { title, details } = section;
        // The no-break spaces keep the count and its brackets on one line. Outdated offers disable
        // the cards of 'available' alone, since the other sections hold nothing to redeem.
        return (
          <Accordian
            key={name}
            disabled={details.length === 0}
            titleComponent={
              <View style={styles.title}>
                <Image source={Images.offerWalletCategories[name]} style={styles.icon} />
                <Text style={styles.titleText}>
                  {title}
                  <Text
                    style={details.length ? styles.count : styles.noCount}
                  >{` (\u00a0${details.length}\u00a0)`}</Text>
                </Text>
              </View>
            }
          >
            <FlatList
              data={details}
              // Offers may share their code.
              keyExtractor={(_, index) => String(index)}
              renderItem={({ item }) => (
                <OfferWalletCard
                  {...item}
                  onClickOfOfferWalletCard={openOffer}
                  disabled={isOutdated && name === 'available'}
                />
              )}
            />
          </Accordian>
        );
      })}
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    list: { alignItems: 'center', paddingTop: spacing.single },
    title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 12 },
    icon: { width: 24, height: 24 },
    titleText: { ...fonts.largeRegular, flexShrink: 1 },
    count: { color: color.primary },
    noCount: { color: color.mediumGrey },
  });
