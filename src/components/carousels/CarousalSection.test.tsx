/*
 * Renders a section with three items and a closing card, then feeds it heights by hand to see when
 * they are applied.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '../../store/store';
import '../../i18n/i18n';
import { CarousalSection } from './CarousalSection';

it('gives all cards the height of the tallest once each has reported', () => {
  const items = ['Strings', 'Brass', 'Drums'].map((header, id) => ({ id, header }));
  render(
    <Provider store={store}>
      <CarousalSection
        type="ENTERTAINMENT"
        title="Shows"
        items={items}
        genericFPOImage="https://x.test/a.png"
      />
    </Provider>,
  );
  // The event on a title climbs to the nearest `onLayout` above it, which is that of the card's
  // frame.
  const layOut = (title: string, height: number) =>
    fireEvent(screen.getByText(title), 'layout', {
      nativeEvent: { layout: { x: 0, y: 0, width: 300, height } },
    });
  // Counts how often a height appears in the drawn tree.
  const heightsOf = (height: number) =>
    JSON.stringify(screen.toJSON()).split(`"height":${height}`).length - 1;

  // Two of three reports must change nothing. The third sets 340 on four cards: the three items
  // and the closing one, which never reports.
  layOut('Strings', 300);
  layOut('Brass', 340);
  expect(heightsOf(340)).toBe(0);
  layOut('Drums', 320);
  expect(heightsOf(340)).toBe(items.length + 1);
});
