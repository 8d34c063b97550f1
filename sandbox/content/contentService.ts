/*
 * Builds the JSON documents from which the app draws its home screen, list pages and articles. At
 * load time each address is mapped to a function, once per language; a request looks its address
 * up and calls that function. The pages themselves come from `frontPage` and the modules it
 * imports, and are turned here into the shapes that the app reads.
 */
import { Router } from 'express';
import { addDays, today } from '../engine/days';
import type { Text } from '../engine/wire';
import { settings } from '../settings';
import { type Article, isShowcase, type Product, type Showcase } from './article';
import { advisories, allPages, sections, tiles } from './frontPage';

type Folder = 'en' | 'zh_cn';
const FOLDERS: Folder[] = ['en', 'zh_cn'];
const CARDS_ON_FRONT_PAGE = 5;

const words = (folder: Folder) => (text: Text) => (folder === 'en' ? text.en : text.zh);
const root = '/content/sl-valmora/app';
const address = (folder: Folder, path: string) => `${root}/${folder}/v2/${path}.mobile.json`;
/** Pages without a translation are linked in English. */
const linkTo = (folder: Folder, page: Article | Showcase) =>
  address('isInEnglishOnly' in page ? 'en' : folder, page.path);
const picture = (file: string) => `/pictures/${file}`;
const sitePage = (folder: Folder, page: string) => `${settings.siteUrl}/${folder}/${page}.html`;

/**
 * The dashes have to go because `productRecord` joins two such days with one. The days [1, 60]
 * become tomorrow's digits, a dash, and the digits of the day 60 days ahead.
 */
const compactDay = (daysAhead: number) => addDays(today(), daysAhead).replaceAll('-', '');

/**
 * Fields that a product leaves out become empty strings, so the record has the same keys for each
 * product.
 */
const productRecord = ({ type, days, bookingID = '', promocode = '', ppid = '' }: Product) => ({
  type,
  bookingID,
  promocode,
  ppid,
  availableDates: days ? days.map(compactDay).join('-') : '',
});

/**
 * Pictures inside the HTML get the request's origin in front, as they begin with a bare slash;
 * `heroImage` keeps its path. The spread at the end adds a product record only where there is
 * something to book.
 */
const articlePage = (article: Article, folder: Folder, origin: string) => ({
  components: {
    'sl-app-details': [
      {
        title: words(folder)(article.title),
        heroImage: picture(article.picture),
        html: words(folder)(article.body).replaceAll('src="/', `src="${origin}/`),
        link: article.readMore ? sitePage(folder, article.readMore) : '',
        ...(article.product
          ? { callToAction: 1, callToProductModel: productRecord(article.product) }
          : { callToAction: 0 }),
      },
    ],
  },
});

/**
 * An item that is itself a list names its pages by path only. For an article without a product
 * `hotelId` is undefined, and so missing from the JSON.
 */
const showcasePage = ({ title, items }: Showcase, folder: Folder) => ({
  type: 'HOT_DEALS',
  components: {
    'sl-app-showcase': [
      {
        title: words(folder)(title),
        items: items.map((item) => ({
          id: item.path,
          type: 'HOT_DEALS',
          header: words(folder)(item.title),
          image: picture(item.picture),
          link: linkTo(folder, item),
          ...(isShowcase(item)
            ? { items: item.items.map(({ path }) => ({ id: path })) }
            : { items: [], hotelId: item.product?.bookingID }),
        })),
      },
    ],
  },
});

/** An entry that was emptied and not taken out. */
const LEFT_BY_EDITORS = [null as never];

/**
 * Lists are filtered out before the cut, so they don't use up one of the five cards. Tiles, cards
 * and advisories each end with a null entry, which whoever reads the document has to skip.
 */
const homePage = (folder: Folder) => ({
  components: {
    'sl-app-homescreen': [
      {
        navigation: tiles
          .map((tile) => ({ ...tile, title: words(folder)(tile.title) }))
          .concat(LEFT_BY_EDITORS),
        sections: sections.map(({ showcase, isForMembers = false }) => ({
          title: words(folder)(showcase.title),
          link: address(folder, showcase.path),
          memberExclusive: isForMembers,
          items: showcase.items
            .filter((item) => !isShowcase(item))
            .slice(0, CARDS_ON_FRONT_PAGE)
            .map((item) => ({
              caption: words(folder)(item.title),
              link: linkTo(folder, item),
              image: picture(item.picture),
            }))
            .concat(LEFT_BY_EDITORS),
        })),
      },
    ],
    advisorycomponent: [
      {
        advisoryenabled: true,
        bgColor: '#c2452f',
        advisoryList: advisories
          .map(({ text, page }) => ({
            mobileText: words(folder)(text),
            mobileLink: sitePage(folder, page),
          }))
          .concat(LEFT_BY_EDITORS),
      },
    ],
  },
});

/**
 * Functions rather than finished documents: booking days depend on today, and picture addresses on
 * the host that was asked.
 */
const documents = new Map<string, (origin: string) => object>();
for (const folder of FOLDERS) {
  documents.set(address(folder, 'home-screen'), () => homePage(folder));
  // An article in English only is linked in the `en` folder from both languages. For `zh_cn` the
  // two addresses then differ, and no document is made there.
  for (const page of allPages())
    if (linkTo(folder, page) === address(folder, page.path))
      documents.set(address(folder, page.path), (origin) =>
        isShowcase(page) ? showcasePage(page, folder) : articlePage(page, folder, origin),
      );
}

const router = Router();
router.get('/{*path}', (request, response) => {
  // Express takes the mount path off `path`; `baseUrl` puts it back, as the keys begin with it.
  const document = documents.get(request.baseUrl + request.path);
  if (!document) return void response.status(404).json({ error: 'No such page' });
  // `no-cache` lets a client keep a copy but makes it ask before using it again.
  response.set('Cache-Control', 'no-cache').json(document(`${request.protocol}://${request.get('host')}`));
});

/** The resort's content pages, in English and Chinese. */
export const contentService = { path: '/content', router };
