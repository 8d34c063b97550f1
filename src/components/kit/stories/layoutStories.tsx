/*
 * Shows the layout components in their resting, loading, empty and failed states. Most stories are
 * bare elements with sample props; `FadeSwitch` is a component because it has to remember whether
 * its text is shown. The loaders get a fixed height, since they size themselves by a window or a
 * page rather than by their content.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { colorPalette, fontBook } from '../../../theme/styleTables';
import * as UIComponents from '../../index';
import { EmptyNotice } from '../../layout/EmptyNotice';
import { RetryNotice } from '../../layout/RetryNotice';
import type { Story } from '../story';

const {
  ActionButtonV2,
  Divider,
  Fade,
  Loader,
  LoaderV2,
  ProgressStep,
  ProgressSteps,
  Spacer,
  ViewWithLoader,
} = UIComponents;

/**
 * `ProgressSteps` keeps the props it knows and hands the rest, these among them, to its step
 * icons.
 */
const checkInLook = {
  activeLabelColor: colorPalette.slPrimaryRed2,
  activeStepNumColor: colorPalette.valmoraWhite,
  borderWidth: 1,
  labelFontSize: 12,
};

/**
 * Flipping `isShown` does not remove the text at once: `Fade` keeps its children until the 300 ms
 * fade has run to its end.
 */
function FadeSwitch() {
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <ActionButtonV2 buttonText="Show or hide" onPress={() => setIsShown(!isShown)} />
      <Fade visible={isShown}>
        <Text style={fontBook.bodyRegular}>Here until it fades</Text>
      </Fade>
    </>
  );
}

export const layoutStories: Story[] = [
  {
    name: 'Failed, with a way to try again',
    // `onRetry` is required, and a story has nothing to load again, so the button calls a function
    // that does nothing.
    render: () => <RetryNotice onRetry={() => undefined} />,
  },
  { name: 'Empty', render: () => <EmptyNotice /> },
  {
    name: 'Empty, with a picture and a way on',
    render: () => (
      <EmptyNotice image={Images.myTripPlaceholder} text="You have no trips planned yet.">
        <ActionButtonV2 buttonText="Book a stay" />
      </EmptyNotice>
    ),
  },
  { name: 'Loader', height: 640, render: () => <LoaderV2 /> },
  { name: 'View with loader', height: 640, render: () => <ViewWithLoader isLoading /> },
  {
    name: 'Loader over a page',
    height: 400,
    // The loader comes after the page so that it lies on top. Its `opacity` applies to the white
    // veil alone: at 0.5 the page shines through while the loader itself stays solid.
    render: () => (
      <>
        <View style={{ padding: 16 }}>
          <Text style={fontBook.h1Grey}>The page beneath takes no touches</Text>
        </View>
        <Loader.FulLScreenLoader opacity={0.5} />
      </>
    ),
  },
  {
    name: 'Steps of the online check-in',
    // Counted from 0, so 1 marks "Details" as done and "Check-in Summary" as active. Without the
    // button row, this story stays on that step.
    render: () => (
      <ProgressSteps activeStep={1} {...checkInLook}>
        <ProgressStep label1="Guest" label2="Details" removeBtnRow />
        <ProgressStep label1="Check-in" label2="Summary" removeBtnRow />
        <ProgressStep label1="Check-in" label2="Confirmation" removeBtnRow />
      </ProgressSteps>
    ),
  },
  {
    name: 'Steps with buttons',
    // Starts at step 0. "Next" leads to the second step, where the same button reads "Submit" and,
    // with no `onSubmit` given, does nothing.
    render: () => (
      <ProgressSteps>
        <ProgressStep label1="One">
          <Text style={fontBook.bodyRegular}>First</Text>
        </ProgressStep>
        <ProgressStep label1="Two">
          <Text style={fontBook.bodyRegular}>Second</Text>
        </ProgressStep>
      </ProgressSteps>
    ),
  },
  {
    name: 'Spacers and divider',
    render: () => (
      <View>
        <Text style={fontBook.bodyRegular}>Above</Text>
        <Spacer size="small" />
        <Divider />
        <Spacer />
        <Text style={fontBook.bodyRegular}>Below</Text>
      </View>
    ),
  },
  { name: 'Fade', render: () => <FadeSwitch /> },
];
