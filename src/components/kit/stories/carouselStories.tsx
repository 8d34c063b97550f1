/*
 * Shows the parts that move by themselves or by a swipe: announcement bars, a card slider, a
 * rolling number and a section of cards. Slider and Roller keep state around the component they
 * show, the first to print what the slider reports, the second to feed new values and then start
 * the roll through a ref. The other stories are fixed samples.
 */
import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import type { NumberAnimatorHandle } from '../../carousels/NumberAnimatorV2';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const { ActionButton, AnnouncementBar, BoomboxEvent, CardSliderV2, CarousalSection, NumberAnimatorV2 } =
  UIComponents;

const nothing = () => undefined;

function Slider() {
  // Slides count from 0. This start value must equal firstItem below, so that the text reads
  // "Slide 2" before any swipe has been reported.
  const [shown, setShown] = useState(1);
  // The three cards add to one count, so the text shows that a press got through, whichever slide
  // it was on.
  const [pressed, setPressed] = useState(0);
  return (
    <View style={{ marginHorizontal: -16 }}>
      <CardSliderV2
        firstItem={1}
        onSnapToItem={setShown}
        items={['Strings', 'Brass', 'Drums'].map((name) => (
          <BoomboxEvent key={name} headerText={name} onPress={() => setPressed(pressed + 1)} />
        ))}
      />
      <Text style={fontBook.bodyRegular}>
        Slide {shown + 1}, pressed {pressed} times
      </Text>
    </View>
  );
}

function Roller() {
  const roller = useRef<NumberAnimatorHandle>(null);
  const [first, setFirst] = useState(1);
  // Five days in a row: first = 1 gives "01 Nov" to "05 Nov", first = 5 gives "05 Nov" to "09
  // Nov". The button keeps first between 1 and 5, so the fixed leading 0 is enough.
  const values = Array.from({ length: 5 }, (_, index) => `0${first + index} Nov`);
  // Starting from an effect, not from the press, means that the new values are already rendered
  // when the roll begins. While first is 1, as on mount, nothing is started.
  useEffect(() => {
    if (first > 1) roller.current?.startAnimation();
  }, [first]);
  return (
    <View style={{ gap: 12, alignItems: 'center' }}>
      <NumberAnimatorV2 ref={roller} values={values} textStyle={fontBook.h2Grey} />
      <ActionButton secondary large buttonText="Other dates" onPress={() => setFirst((first % 5) + 1)} />
    </View>
  );
}

export const carouselStories: Story[] = [
  {
    name: 'Announcements',
    // The three messages differ in what they leave out: the first has no text colour, the second
    // no handler, the third neither.
    render: () => (
      <AnnouncementBar
        style={{ backgroundColor: 'rgba(240,109,87,1)' }}
        messageList={[
          { mobileText: 'Cable car closed today', onClick: nothing },
          { mobileText: '由于天气原因，室外乐园今天下午三点关闭。', textColor: '#404040' },
          {
            mobileText:
              'The outdoor park closes at three this afternoon because of the weather; see you tomorrow.',
          },
        ]}
      />
    ),
  },
  {
    name: 'Announcements that fold away after one round',
    render: () => (
      <AnnouncementBar noOfLoops={1} messageList={[{ mobileText: 'Hello', textColor: '#404040' }]} />
    ),
  },
  { name: 'Rolling dates', render: () => <Roller /> },
  { name: 'Card slider, second slide first', render: () => <Slider /> },
  {
    name: 'Section of cards',
    // The wrapper reaches 16 past its parent on both sides, and carouselMarginLeft gives the same
    // 16 back on the left. The second item has no picture of its own.
    render: () => (
      <View style={{ marginHorizontal: -16 }}>
        <CarousalSection
          type="ENTERTAINMENT"
          title="Entertainment"
          icon="pepperIconRed"
          genericFPOImage={Images.serinVantrelImage}
          viewAll
          carouselMarginLeft={16}
          items={[
            { id: 1, header: 'Strings', image: Images.serinVantrelImage },
            {
              id: 2,
              header: 'Brass',
              description: 'Two hours of marches and waltzes, in three rows of text.',
            },
          ]}
        />
      </View>
    ),
  },
];
