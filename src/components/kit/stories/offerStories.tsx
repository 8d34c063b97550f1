/*
 * Shows the counters of earned points and the folding sections of a rewards page. `milestones`
 * turns a number of points into the object that `VPCounter` takes, and one story is generated for
 * each of several amounts. The sections are drawn under the app's own Redux store, so what they
 * read from it is live state and not sample data.
 */
import { Provider } from 'react-redux';
import { store } from '../../../store/store';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const { EarnVPCounter, MyRewardsAccordian, VPCounter } = UIComponents;

/**
 * The last value becomes the maximum, so `values` must ascend. `milestones(45)` gives `maxVP` 80
 * and divisions at 20, 40 and 80, with two of them passed.
 */
const milestones = (earnedVP: number, values = [20, 40, 80]) => ({
  earnedVP,
  maxVP: values[values.length - 1],
  divisions: values.map((vpValue) => ({ vpValue })),
});

/**
 * One sample for each shape of `content`: lists whose items differ by `type`, and a plain string
 * without a `type`. A price can be a number or text such as 'NA'. Titles serve as React keys
 * below, so they must differ.
 */
const sections = [
  { title: 'Questions', type: 'faq', content: [{ id: 1, question: 'Where?', answer: 'At the counter.' }] },
  { title: 'Lines', type: 'list', content: [{ id: 1, header: 'Breakfast', value: '7 am to 11 am' }] },
  {
    title: 'Prices',
    type: 'pricelist',
    content: [
      { id: 1, header: 'Adult', priceInCurrency: 25, priceInVP: 500 },
      { id: 2, header: 'Child', priceInCurrency: 10, priceInVP: 'NA' },
    ],
  },
  {
    title: 'Steps',
    type: 'orderedList',
    content: [{ name: 'Choose' }, { name: 'Redeem' }, { name: 'Enjoy' }],
  },
  { title: 'Plain text', content: 'One voucher per member.' },
];

export const offerStories: Story[] = [
  { name: 'Points earned', render: () => <EarnVPCounter EarnedPoints="45" EarnPointValue="60" /> },
  ...[0, 30, 45, 95].map((earned) => ({
    name: `Milestones: ${earned} points`,
    // The amounts cover nothing earned, two places between milestones, and 95, which lies beyond
    // the maximum of 80.
    render: () => <VPCounter vpObject={milestones(earned)} height={24} showVP />,
  })),
  { name: 'Milestones: one', render: () => <VPCounter vpObject={milestones(5, [10])} height={22} showVP /> },
  {
    name: 'Sections of a rewards page',
    render: () => (
      <Provider store={store}>
        {sections.map((section) => (
          <MyRewardsAccordian key={section.title} {...section} />
        ))}
      </Provider>
    ),
  },
];
