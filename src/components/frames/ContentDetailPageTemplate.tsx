/*
 * Shows one piece of content as a card with a picture and HTML text, under a header that stays in
 * place while the card scrolls. The picture's address is put together from a base in the store and
 * the path given by the caller. A given `link` adds a button below the card, and pressing it opens
 * the page in a web view over this one. The picture looks after its own loading state, apart from
 * the rest.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../store/hooks';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { filterCharacters } from '../../utils/text/htmlCharacters';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { ModalWebViewV2 } from '../dialogs/ModalWebViewV2';
import { HtmlContent } from '../html/HtmlContent';
import { Shimmer } from '../layout/Shimmer';
import { AppImageBackground } from './AppImageBackground';
import { PageHeader } from './PageHeader';
import { useBottomInset } from './useBottomInset';

interface ContentDetailPageTemplateProps {
  /** May hold HTML entities. */
  title: string;
  /** Path that follows the content base address. */
  heroImage: string;
  /**
   * Handed to HtmlContent as it is; only the title has its characters filtered here.
   */
  html: string;
  /** The page behind the read-more button. */
  link?: string;
}

/** The body of a content page: title, picture, text and a way to read more. */
export function ContentDetailPageTemplate({ title, heroImage, html, link }: ContentDetailPageTemplateProps) {
  const { t } = useTranslation();
  // Empty as long as the store has no status, which leaves the picture with a bare path. The
  // selector draws the page again with the full address once the base is there.
  const contentBase = useAppSelector(({ home }) => home.apiStatus?.init.aemUrl ?? '');
  // Holds both whether the web view is open and what it shows: empty means closed. Closing empties
  // it, so the same link can be opened again.
  const [openLink, setOpenLink] = useState('');
  // Added to the fixed 100 below the content: an inset of 34 gives 134.
  const inset = useBottomInset();

  return (
    <AppImageBackground>
      <View style={styles.page}>
        <PageHeader
          headerText={filterCharacters(title)}
          headerTextStyle={styles.title}
          backIconColor={colorPalette.valmoraRed}
        />
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.scrolled, { paddingBottom: 100 + inset }]}
        >
          <View style={styles.card}>
            <HeroImage address={contentBase + heroImage} />
            <View style={styles.body}>
              <HtmlContent html={html} textStyle={styles.text} paragraphStyle={styles.paragraph} />
            </View>
          </View>
          {!!link && (
            <ActionButtonV2
              buttonText={t('button.readMore')}
              onPress={() => setOpenLink(link)}
              buttonStyle={styles.readMore}
              textStyle={styles.readMoreText}
            />
          )}
        </ScrollView>
        {!!openLink && <ModalWebViewV2 url={openLink} onClose={() => setOpenLink('')} />}
      </View>
    </AppImageBackground>
  );
}

/**
 * The shimmer lies over the picture and not in its place, since the Image must be mounted in order
 * to load.
 */
function HeroImage({ address }: { address: string }) {
  // True from the start, so the shimmer is there at the first drawing. `onLoadEnd` also comes
  // after a failed load, so a broken address ends the shimmer too and leaves the area empty.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.hero}>
      <Image
        source={{ uri: address }}
        resizeMode="cover"
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
        style={styles.heroImage}
      />
      {isLoading && <Shimmer duration={900} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/**
 * The hero rounds and clips its own upper corners by the card's 18, because the card doesn't clip
 * its children. On iOS `overflow: 'hidden'` on the card would cut off its shadow as well.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  title: { ...fontBook.h3, fontSize: 17, lineHeight: 22 },
  scrolled: { alignItems: 'center', paddingHorizontal: 20 },
  card: {
    width: '100%',
    borderRadius: 18,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  hero: { height: 180, overflow: 'hidden', borderTopLeftRadius: 18, borderTopRightRadius: 18 },
  heroImage: { width: '100%', height: 180 },
  body: { padding: 14 },
  text: { lineHeight: 20 },
  paragraph: { marginBottom: 4 },
  readMore: {
    marginTop: 24,
    borderWidth: 1,
    borderColor: colorPalette.valmoraRed,
    backgroundColor: colorPalette.valmoraWhite,
  },
  readMoreText: { color: colorPalette.valmoraRed },
});
