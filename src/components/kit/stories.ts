import { buttonStories } from './stories/buttonStories';
import type { StoryFamily } from './story';

/** What the kit page lists. A new family: a file in `stories/` and a line here. */
export const STORIES: StoryFamily[] = [{ family: 'Buttons', stories: buttonStories }];
