import { PageBackground, type PageBackgroundProps } from './PageBackground';

/** A page with its picture along the top. */
export const TopImageBackground = (props: PageBackgroundProps) => (
  <PageBackground {...props} imageStyle={{ height: 180 }} />
);
