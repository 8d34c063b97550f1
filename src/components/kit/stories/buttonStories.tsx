/*
 * Renders the kit's buttons, radio buttons and toggles in their variants, and hands them over as
 * the array that the page's list takes under "Buttons". A story carries a render function rather
 * than an element, so a sample is built when that function is called and not when the module
 * loads. Most samples have fixed props. The few that must react to a press are small components
 * declared above the array, since hooks may run only inside a component and render is a plain
 * function.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Images } from '../../../theme/images';
import { ThemedLinkButton } from '../../buttons/ThemedLinkButton';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const {
  ActionButton,
  ActionButtonV2,
  IconButton,
  IconButtonV3,
  LinkButton,
  RadioButton,
  RoundSymbolButton,
  ToggleButton,
  ToggleButtonV2,
} = UIComponents;

/**
 * Used as onPress by samples that have no result to show; pressing them changes no state here.
 */
const nothing = () => undefined;

const LONG_TEXT = 'Continue to the payment of all your bookings';

/**
 * The label itself shows that a press arrived: it starts at "Pressed 0 times", and after two
 * presses it reads "Pressed 2 times".
 */
function PressCounter() {
  const [count, setCount] = useState(0);
  return <ActionButtonV2 buttonText={`Pressed ${count} times`} onPress={() => setCount(count + 1)} />;
}

/**
 * One number holds the choice, so the two live buttons can't both be selected: pressing the second
 * stores 2, which makes 2 === 2 true for it and 2 === 1 false for the first. The disabled button
 * takes no part in the state.
 */
function Choice() {
  const [room, setRoom] = useState(1);
  return (
    <View style={{ gap: 16 }}>
      {[1, 2].map((count) => (
        <RadioButton
          key={count}
          label={`${count} room`}
          selected={room === count}
          onPress={() => setRoom(count)}
        />
      ))}
      <RadioButton label="Not available" disabled />
    </View>
  );
}

function Switches() {
  const [isOn, setIsOn] = useState(true);
  // The toggles share this one pair of value and handler, so switching one moves them all. The
  // disabled toggle gets the pair too and therefore follows the others, which shows it in both
  // positions.
  const toggle = { value: isOn, onValueChange: setIsOn };
  return (
    <View style={{ gap: 16 }}>
      <ToggleButtonV2 {...toggle} leftValue="Off" rightValue="On" />
      <ToggleButton {...toggle} leftValue="Cash" rightValue="Points" />
      <ToggleButton {...toggle} isGreenRedToggle spacing />
      <ToggleButtonV2 {...toggle} leftValue="Off" rightValue="On" disabled />
    </View>
  );
}

export const buttonStories: Story[] = [
  { name: 'Action button', render: () => <PressCounter /> },
  { name: 'Action button, loading', render: () => <ActionButtonV2 buttonText="Continue" isLoading /> },
  { name: 'Action button, disabled', render: () => <ActionButtonV2 buttonText="Continue" disabled /> },
  { name: 'Action button, outline', render: () => <ActionButtonV2 buttonText="Cancel" outline /> },
  { name: 'Action button, outline, loading', render: () => <ActionButtonV2 isLoading outline /> },
  { name: 'Action button, long text', render: () => <ActionButtonV2 buttonText={LONG_TEXT} /> },
  { name: 'Action button, Chinese', render: () => <ActionButtonV2 buttonText="立即预订" /> },
  {
    name: 'Older action button, four widths',
    // A column stretches its children by default; centring them lets each button keep the width
    // that its own size prop gives. The last one repeats large with a Chinese label.
    render: () => (
      <View style={{ gap: 12, alignItems: 'center' }}>
        <ActionButton buttonText="OK" onPress={nothing} primary small />
        <ActionButton buttonText="View All" onPress={nothing} secondary medium />
        <ActionButton buttonText="Book Now" onPress={nothing} primary large />
        <ActionButton buttonText="Add to Cart" onPress={nothing} primary extraLarge />
        <ActionButton buttonText="加入购物车" onPress={nothing} primary large />
      </View>
    ),
  },
  {
    name: 'Older action button, disabled',
    // The older button has two separate props for this, disabled and manualdisabled, so each gets
    // its own sample.
    render: () => (
      <View style={{ gap: 12, alignItems: 'center' }}>
        <ActionButton buttonText="Book Now" onPress={nothing} primary large disabled />
        <ActionButton buttonText="View All" onPress={nothing} secondary large manualdisabled />
      </View>
    ),
  },
  {
    name: 'Older action button with press fill',
    // No View surrounds this button, so it centres itself through buttonStyle.
    render: () => (
      <ActionButton
        buttonText="View All"
        onPress={nothing}
        secondary
        large
        animatedColorFillingPress
        animationType="rectangular"
        buttonStyle={{ alignSelf: 'center' }}
      />
    ),
  },
  {
    name: 'Link button',
    render: () => (
      <View style={{ alignItems: 'center' }}>
        <ThemedLinkButton buttonText="Forgot password?" underline />
        <ThemedLinkButton buttonText="Try again in 30 seconds" disabled />
        <ThemedLinkButton buttonText="Sign in" isLoading />
        <ThemedLinkButton buttonText="忘记密码？" bold />
      </View>
    ),
  },
  {
    name: 'Older link button',
    render: () => (
      <View style={{ gap: 16, alignItems: 'center' }}>
        <LinkButton buttonText="Standard ticket" onPress={nothing} primary bold large />
        <LinkButton buttonText="Terms and conditions" onPress={nothing} small />
        <LinkButton buttonText="Not available" onPress={nothing} disabled large />
      </View>
    ),
  },
  {
    name: 'Icon and symbol buttons',
    // These buttons show a picture or a sign but no words, so a screen reader needs a name from
    // the caller: spokenLabel on the icon buttons, aria-label on the round ones.
    render: () => (
      <View style={{ flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' }}>
        <IconButtonV3 spokenLabel="Close" />
        <IconButton iconImage={Images.backArrowIconRed} onPress={nothing} spokenLabel="Back" />
        <RoundSymbolButton symbol="?" aria-label="Help" />
        <RoundSymbolButton symbol="!" aria-label="Notice" />
      </View>
    ),
  },
  { name: 'Radio button', render: () => <Choice /> },
  { name: 'Toggle button', render: () => <Switches /> },
];
