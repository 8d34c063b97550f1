/*
 * Feeds readHomePage a page full of gaps and checks that broken entries drop out while their
 * neighbours stay.
 */
import { readHomePage } from './homePage';

it('shows what stands on a page of which editors have broken some', () => {
  // The type 7 comes back as text, and the tile without a type goes. Item B goes for its null
  // link. A section goes only when it has neither title nor items, so the untitled one with C
  // stays.
  const home = {
    navigation: [null, { type: 7, title: 'My Trips' }, { type: '1' }, { title: 'Lost' }],
    sections: [
      { title: 'Food &amp; drink', link: '/food', items: null },
      null,
      {
        title: 'Shows',
        link: '/shows',
        items: [
          { image: '/with-words.jpg', link: '/a' },
          { caption: 'B', link: null },
        ],
      },
      { items: [{ caption: 'C', link: '/c' }] },
      { link: '/nothing', items: [] },
    ],
  };
  const advisory = { advisoryenabled: 'true', advisoryList: null };
  const page = readHomePage({
    components: { 'sl-app-homescreen': [home], advisorycomponent: [advisory] },
  });
  expect(page).toMatchObject({
    navigation: [{ type: '7', title: 'My Trips' }, { type: '1' }],
    sections: [
      { title: 'Food & drink', items: [] },
      { title: 'Shows', items: [{ link: '/a' }] },
      { items: [{ caption: 'C' }] },
    ],
    advisories: [],
  });
  // A component that is itself null reads as an empty page and must not throw.
  expect(readHomePage({ components: { 'sl-app-homescreen': [null] } }).sections).toEqual([]);
});
