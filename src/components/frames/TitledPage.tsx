import { navigationRef } from '../../navigation/goTo';
import { CollapsableNavbar, type CollapsableNavbarProps } from './CollapsableNavbar';
import { PageTopNavigation, type PageTopNavigationProps } from './PageTopNavigation';

interface TitledPageProps
  extends Omit<CollapsableNavbarProps<PageTopNavigationProps>, 'headerElm' | 'headerProps'> {
  title: string;
  /** What the title's bar has besides the way back. */
  bar?: Partial<PageTopNavigationProps>;
}

/** A page that scrolls under a bar with its title. */
export const TitledPage = ({ title, bar, headerHeight = 70, ...frame }: TitledPageProps) => (
  <CollapsableNavbar
    {...frame}
    headerElm={PageTopNavigation}
    headerProps={{ label: title, navigation: navigationRef, ...bar }}
    headerHeight={headerHeight}
  />
);
