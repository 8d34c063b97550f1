/*
 * Renders one section of the home page as a heading, a button for the whole list and a horizontal
 * row of cards. Both kinds of press end in goTo with a route and its parameters, so the target
 * screens get what they need from the section and the store without reading this component.
 * Pictures are addressed by joining the content base from the API status with the path in the
 * item. The styles are built from the current theme at render.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { HomeSection, SectionItem } from '../homePage';
import { reportPress } from '../reportPress';

interface ContentSectionProps {
  section: HomeSection;
  /** While something lies over the page. */
  isLocked: boolean;
}

/** A title and a row of picture cards, each of which opens its page. */
export function ContentSection({ section, isLocked }: ContentSectionProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The limit itself counts as narrow: a frame of 365 gets 18, one of 366 gets 20.
  const fontSize = useFrameWidth() > 365 ? 20 : 18;
  const memberid = useAppSelector(({ user }) => user.memberid ?? '');
  // Before the API status has arrived the base is empty, and a card's picture address is then just
  // the path from the content.
  const contentBase = useAppSelector(({ home }) => home.apiStatus?.init.aemUrl ?? '');
  const { title = '', link, items } = section;
  // Spread into the parameters of both routes, so the list and the detail page are told the same
  // member and the same exclusivity.
  const shared = { memberid, isMemberExclusive: section.memberExclusive };

  const openAll = () => {
    reportPress('Click on View More Content');
    goTo(HOME_STACK_NAV.contentShowcaseScreen, { type: 'HOT_DEALS', link, ...shared });
  };
  // The item's link is renamed because the detail route takes it as detailLink, and because the
  // section's own link is already in scope here. The id is the position of the card in the row:
  // the third card opens with id 2.
  const openItem = ({ caption, link: detailLink }: SectionItem, id: number) =>
    goTo(HOME_STACK_NAV.contentDetailScreen, { id, caption, detailLink, ...shared });

  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text role="heading" style={[styles.title, { fontSize }]}>
          {title}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`${t('home.buttonViewMore')} ${title}`}
          onPress={openAll}
          style={styles.more}
        >
          <Text style={styles.moreText}>{t('home.buttonViewMore')}</Text>
        </TouchableOpacity>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.map((item, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={item.caption || title}
            disabled={isLocked}
            onPress={() => openItem(item, index)}
            style={styles.card}
          >
            <Image source={{ uri: contentBase + item.image }} resizeMode="cover" style={styles.picture} />
            <Text numberOfLines={2} style={styles.caption}>
              {item.caption}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Width of the card as well as both sides of the picture, so that a caption wraps at the picture's
 * edge. It can stand below the component because it is read at render, after the whole module has
 * been evaluated.
 */
const PICTURE_SIZE = 150;

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    section: { marginTop: spacing.double },
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.double,
    },
    title: { ...fonts.largeBold, flexShrink: 1 },
    more: { justifyContent: 'center', minHeight: 44, paddingLeft: spacing.double },
    moreText: fonts.smallRegularPrimary,
    row: { gap: 12, paddingHorizontal: spacing.double },
    card: { width: PICTURE_SIZE },
    picture: {
      width: PICTURE_SIZE,
      height: PICTURE_SIZE,
      borderRadius: 16,
      backgroundColor: color.lightGrey,
    },
    caption: { ...fonts.smallRegular, marginTop: spacing.single },
  });
