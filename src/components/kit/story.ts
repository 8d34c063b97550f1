import type { ReactNode } from 'react';

/** One state of a component, as the kit page shows it. `render` may return a component that has hooks. */
export interface Story {
  name: string;
  render: () => ReactNode;
  /** For what fills a page: a fixed height in which it is drawn. */
  height?: number;
}

export interface StoryFamily {
  family: string;
  stories: Story[];
}
