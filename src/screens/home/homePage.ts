import { type ContentPage, firstComponent } from '../../services/content/contentPage';

/** An entry of the tile grids. `type` tells where it leads. */
export type HomeTile = {
  type: string;
  title: string;
  icon?: string;
  imageURL?: string;
  count?: number;
};

export type SectionItem = { caption: string; link: string; image: string };
export type HomeSection = {
  title: string;
  /** The page with everything of the section. */
  link: string;
  memberExclusive?: unknown;
  items?: SectionItem[];
};

export type Advisory = {
  advisoryenabled?: unknown;
  bgColor?: string;
  advisoryList?: { mobileText: string; mobileLink?: string; textColor?: string }[];
};

export type HomePage = {
  heroImage?: string;
  backgroundColorCode?: string;
  navigation: HomeTile[];
  sections: HomeSection[];
  advisory: Advisory;
};

export function readHomePage(content: ContentPage): HomePage {
  const home = firstComponent<HomePage>(content, 'sl-app-homescreen');
  return {
    heroImage: home?.heroImage,
    backgroundColorCode: home?.backgroundColorCode,
    navigation: home?.navigation ?? [],
    sections: home?.sections ?? [],
    advisory: firstComponent<Advisory>(content, 'advisorycomponent') ?? {},
  };
}
