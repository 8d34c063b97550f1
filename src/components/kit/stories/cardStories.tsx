/*
 * Shows the kit's cards for hotels, tickets, shows, events and offers, filled with fixed sample
 * content. Nothing here holds state: a story's render function returns the same card each time,
 * and presses go to a handler that does nothing. The two hotel cards stand inside a Provider with
 * the app's own store; the other cards are rendered without one.
 */
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '../../../store/store';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const {
  BoomboxEvent,
  BoomboxOfferBooking,
  CardWithHeader,
  ContentShowcaseCard,
  DateAndTimeCombinedCardItem,
  ImageNavigationView,
  ShowcaseCard,
  ShowsCard,
} = UIComponents;

const nothing = () => undefined;
const LONG_TEXT =
  'Wake up above the clouds: rooms with a view of the hills, breakfast for two and free rides on the cable car for the whole of your stay, whatever the weather.';

export const cardStories: Story[] = [
  {
    name: 'Showcase card: hotel with both rates',
    // Prices arrive here as strings with one decimal, such as "250.5", while other stories pass
    // numbers; the samples cover both forms.
    render: () => (
      <Provider store={store}>
        <ShowcaseCard
          type="HOTELS"
          image={Images.serinVantrelImage}
          preHeader="On the hill"
          header="Valmora Grand"
          description={LONG_TEXT}
          priceInCurrency="250.5"
          priceInVP="199.9"
        />
      </Provider>
    ),
  },
  {
    name: 'Showcase card: sold out',
    // Sold out is expressed by -1 in both prices, not by leaving them out. The card also gets no
    // picture and no description, so it shows the shortest content of the three.
    render: () => (
      <Provider store={store}>
        <ShowcaseCard type="HOTELS" header="Ambrel" priceInCurrency={-1} priceInVP={-1} />
      </Provider>
    ),
  },
  {
    name: 'Showcase card: ticket with features',
    // The type is lower case here and upper case for hotels; they are plain string values, so keep
    // the spelling when copying a sample. A feature is a pair of type and description.
    render: () => (
      <ShowcaseCard
        type="themeparks"
        image={Images.serinVantrelImage}
        header="缆车往返票"
        priceInCurrency={18}
        productDcCode="MYR"
        viewMore
        roomFeatures={[
          { type: 'CLOCK', description: 'Daily from 7 am to midnight' },
          { type: 'LOCATION', description: 'Lower station' },
        ]}
      />
    ),
  },
  {
    name: 'Show',
    // Despite its name, startDate holds the whole period as finished text, not a value to be
    // parsed as one date.
    render: () => (
      <ShowsCard
        id="1"
        startDate="01/03/2027 – 30/04/2027"
        header="An evening of strings, drums and ten thousand lamps under the open sky"
        image={Images.serinVantrelImage}
        priceInCurrency="88"
        productDcCode="MYR"
        location="Arena of Stars"
        onPress={nothing}
      />
    ),
  },
  {
    name: 'Content card',
    render: () => (
      <ContentShowcaseCard
        item={1}
        image={Images.serinVantrelImage}
        preHeader="New"
        header="An evening of strings under the open sky"
        description={LONG_TEXT}
        viewMore
      />
    ),
  },
  {
    name: 'Content card, picture still loading',
    // The picture's host lies in a range reserved for documentation, so no picture ever arrives
    // and the card can be looked at in the state before one. A real address would end that state
    // after a moment.
    render: () => <ContentShowcaseCard item={1} image="http://192.0.2.1/never.png" header="星空下的音乐会" />,
  },
  {
    name: 'Event',
    // The second header is an ISO date and time without a zone, not text made ready for display.
    render: () => (
      <BoomboxEvent
        headerText="Strings under the open sky"
        subheaderText="Open-air arena, level 3, entrance B"
        secondHeaderText="2026-11-07T00:00:00"
        onPress={nothing}
      />
    ),
  },
  {
    name: 'Offer',
    render: () => (
      <BoomboxOfferBooking
        visible
        enabled
        iconImage={Images.specialRqIcon}
        textContent="Tell us what would make your stay special"
        buttonText="Request"
        onPress={nothing}
      />
    ),
  },
  {
    name: 'Card with header',
    render: () => (
      <CardWithHeader headerText="E-cash balance" testID="balance">
        <Text style={[fontBook.h2Grey, { padding: 24, textAlign: 'center' }]}>1,250.00</Text>
      </CardWithHeader>
    ),
  },
  {
    name: 'Card rows',
    // The pieces bring their own trailing spaces: "07 Nov ", "2026 " and "3 pm" read together as
    // "07 Nov 2026 3 pm". Without those spaces in the values the pieces could run together. The
    // second row gives only the first piece.
    render: () => (
      <View>
        <DateAndTimeCombinedCardItem
          fieldName="Check-in"
          fieldValue="07 Nov "
          fieldSecondValue="2026 "
          fieldValueSuffix="3 pm"
        />
        <DateAndTimeCombinedCardItem fieldName="入住日期和时间" fieldValue="2026年11月7日 " />
      </View>
    ),
  },
  {
    name: 'Picture that leads on',
    render: () => (
      <ImageNavigationView headerText="Stage plan" image={Images.stageSeating} onPress={nothing} />
    ),
  },
];
