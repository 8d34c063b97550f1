import { readHomePage } from './homePage';

it('shows what stands on a page of which editors have broken some', () => {
  const home = {
    navigation: [null, { type: 7, title: 'My Trips' }, { type: '1', title: null }, { title: 'Lost' }],
    sections: [
      { title: 'Food &amp; drink', link: '/food', items: null },
      null,
      {
        title: 'Shows',
        link: '/shows',
        items: [
          { caption: null, link: '/a' },
          { caption: 'B', link: '/b' },
        ],
      },
    ],
  };
  const advisory = { advisoryenabled: 'true', advisoryList: null };
  const page = readHomePage({
    components: { 'sl-app-homescreen': [home], advisorycomponent: [advisory] },
  });
  expect(page).toMatchObject({
    navigation: [{ type: '7', title: 'My Trips' }],
    sections: [
      { title: 'Food & drink', items: [] },
      { title: 'Shows', items: [{ caption: 'B' }] },
    ],
    advisories: [],
  });
  expect(readHomePage({ components: { 'sl-app-homescreen': [null] } }).sections).toEqual([]);
});
