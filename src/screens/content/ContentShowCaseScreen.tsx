/*
 * Shows a list page as cards and leads from a card to the next page. `readShowcase` turns the
 * fetched page into a title and items, which the screen draws once they are there; until then a
 * loader stands in their place, or a retry notice after a failure. A pressed card comes back to
 * `open`, which chooses between another list and a detail page and hands on the route params this
 * list was opened with.
 */
import { ScrollView, View } from 'react-native';
import { ContentShowcaseCard } from '../../components/cards/ContentShowcaseCard';
import { AppImageBackground } from '../../components/frames/AppImageBackground';
import { PageHeader } from '../../components/frames/PageHeader';
import { useFrameWidth } from '../../components/frames/useFrameWidth';
import { LoaderV2 } from '../../components/layout/LoaderV2';
import { RetryNotice } from '../../components/layout/RetryNotice';
import { goTo, openAnother } from '../../navigation/goTo';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { useParams } from '../../navigation/useParams';
import { type ContentPage, firstComponent } from '../../services/content/contentPage';
import { useContentPage } from '../../services/content/useContentPage';
import { useAppSelector } from '../../store/hooks';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import { plainRows, toText } from '../../utils/requests/plainValues';
import { createContentStyles } from './contentStyles';

type ShowcaseItem = {
  id: string;
  type?: string;
  header: string;
  image: string;
  /** Path of the item's own page. */
  link: string;
  /** Not empty where the item is a list itself. */
  items?: unknown;
  hotelId?: string;
  floorPlan?: string;
};

type Showcase = { pageType?: string; title: string; items: ShowcaseItem[] };

function readShowcase(page: ContentPage): Showcase {
  const found = firstComponent<Showcase>(page, 'sl-app-showcase');
  // An item without a link has nowhere to lead, so it gets no card: of three items with the links
  // 'a', '' and 'b', two remain.
  const items = plainRows<ShowcaseItem>(found?.items).filter(({ link }) => link);
  return { pageType: page.type, title: toText(found?.title), items };
}

/** A list page of the content service. */
export function ContentShowCaseScreen() {
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createContentStyles);
  // A frame of 365 or narrower gets 16, a wider one such as 390 gets 20.
  const fontSize = useFrameWidth() > 365 ? 20 : 16;
  const params = useParams('content-showcase-screen');
  const contentBase = useAppSelector(({ home }) => home.apiStatus?.init.aemUrl ?? '');
  const { content: showcase, hasFailed, reload } = useContentPage(params.link ?? '', readShowcase);

  const open = (item: ShowcaseItem) => {
    // A list within the list has a page of its own.
    if (item.items) {
      // The params come first here, so the item's id, type and link replace those of this list,
      // while `memberid` and `isMemberExclusive` carry over.
      return openAnother(HOME_STACK_NAV.contentShowcaseScreen, {
        ...params,
        id: item.id,
        type: item.type,
        link: item.link,
      });
    }
    // The params come last here, so an id, link or type among them wins over the value above.
    // `detailLink` isn't a param of a list, so it is what reliably tells the item's own path.
    // `isMemberExclusive` travels the same way to the booking checks of the detail page.
    goTo(HOME_STACK_NAV.contentDetailScreen, {
      id: item.id,
      link: item.link,
      type: showcase?.pageType,
      detailLink: item.link,
      hotelID: item.hotelId,
      hotelName: item.header,
      floorPlan: item.floorPlan,
      ...params,
    });
  };

  return (
    <AppImageBackground>
      <View style={styles.page}>
        <PageHeader
          headerText={showcase?.title ?? ''}
          headerTextStyle={[styles.title, { fontSize }]}
          backIconColor={theme.color.primary}
        />
        {hasFailed && <RetryNotice onRetry={reload} />}
        {!showcase && !hasFailed && <LoaderV2 />}
        {showcase && (
          <ScrollView contentContainerStyle={styles.list}>
            {showcase.items.map((item, index) => (
              <ContentShowcaseCard
                key={index}
                header={item.header}
                image={contentBase + item.image}
                item={item}
                onCardPress={open}
              />
            ))}
          </ScrollView>
        )}
      </View>
    </AppImageBackground>
  );
}
