import { buttonStories } from './stories/buttonStories';
import { frameStories } from './stories/frameStories';
import { layoutStories } from './stories/layoutStories';
import type { StoryFamily } from './story';

/** What the kit page lists. A new family: a file in `stories/` and a line here. */
export const STORIES: StoryFamily[] = [
  { family: 'Buttons', stories: buttonStories },
  { family: 'Page frames', stories: frameStories },
  { family: 'Layout and loaders', stories: layoutStories },
];
