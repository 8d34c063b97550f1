import { type ContentPage, firstComponent } from '../../services/content/contentPage';
import { isTrue } from '../../utils/isTrue';
import { plainRows, toText } from '../../utils/requests/plainValues';

/** An entry of the tile grids. `type` tells where it leads. The words of an entry may stand in its picture. */
export type HomeTile = {
  type: string;
  title?: string;
  icon?: string;
  imageURL?: string;
  count?: string;
};

export type SectionItem = { caption?: string; link: string; image: string };
export type HomeSection = {
  title?: string;
  /** The page with everything of the section. */
  link: string;
  memberExclusive?: unknown;
  items: SectionItem[];
};

type AdvisoryMessage = { mobileText: string; mobileLink?: string; textColor?: string };
type AdvisoryComponent = Record<'advisoryenabled' | 'bgColor' | 'advisoryList', unknown>;

export type HomePage = {
  /** Empty, as the colours, where the page leaves it to the app. */
  heroImage: string;
  backgroundColorCode: string;
  navigation: HomeTile[];
  sections: HomeSection[];
  advisoryColor: string;
  advisories: AdvisoryMessage[];
};

/** Editors change the page at any time: what is broken is left out, and the rest stands. */
export function readHomePage(content: ContentPage): HomePage {
  const home = firstComponent<HomePage>(content, 'sl-app-homescreen');
  const advisory = firstComponent<AdvisoryComponent>(content, 'advisorycomponent');
  return {
    heroImage: toText(home?.heroImage),
    backgroundColorCode: toText(home?.backgroundColorCode),
    navigation: plainRows<HomeTile>(home?.navigation).filter(({ type }) => type),
    sections: plainRows<HomeSection>(home?.sections)
      .map((section) => ({
        ...section,
        items: plainRows<SectionItem>(section.items).filter(({ link }) => link),
      }))
      .filter(({ title, items }) => title || items.length > 0),
    advisoryColor: toText(advisory?.bgColor),
    advisories: isTrue(advisory?.advisoryenabled)
      ? plainRows<AdvisoryMessage>(advisory?.advisoryList).filter(({ mobileText }) => mobileText)
      : [],
  };
}
