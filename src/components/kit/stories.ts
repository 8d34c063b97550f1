import { buttonStories } from './stories/buttonStories';
import { calendarStories } from './stories/calendarStories';
import { cardStories } from './stories/cardStories';
import { carouselStories } from './stories/carouselStories';
import { contactStories } from './stories/contactStories';
import { dialogStories } from './stories/dialogStories';
import { formStories } from './stories/formStories';
import { frameStories } from './stories/frameStories';
import { layoutStories } from './stories/layoutStories';
import { offerStories } from './stories/offerStories';
import { qrStories } from './stories/qrStories';
import type { StoryFamily } from './story';

/** What the kit page lists. A new family: a file in `stories/` and a line here. */
export const STORIES: StoryFamily[] = [
  { family: 'Buttons', stories: buttonStories },
  { family: 'Page frames', stories: frameStories },
  { family: 'Layout and loaders', stories: layoutStories },
  { family: 'Dialogs', stories: dialogStories },
  { family: 'Forms', stories: formStories },
  { family: 'Calendar', stories: calendarStories },
  { family: 'Cards', stories: cardStories },
  { family: 'Carousels and tickers', stories: carouselStories },
  { family: 'Contact and profile', stories: contactStories },
  { family: 'Offers', stories: offerStories },
  { family: 'QR codes', stories: qrStories },
];
