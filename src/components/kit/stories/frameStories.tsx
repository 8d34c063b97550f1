/*
 * Draws the bars and headers that frame a page in a range of states, each as a `Story` with sample
 * props and a fixed height to be drawn in. The stories are plain data, so whatever needs a hook
 * sits in a component of its own: `Bar` and `FramedPage` both fetch the navigation object there.
 * `useNavigation` reads it from React Navigation's context, so the kit has to draw these stories
 * inside a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import type { CollapsableNavbarHandle } from '../../frames/CollapsableNavbar';
import type { PageTopNavigationProps } from '../../frames/PageTopNavigation';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const {
  ActionButtonV2,
  AppImageBackground,
  AppInfoText,
  BottomBookingButton,
  CollapsableNavbar,
  PageHeader,
  PageTopNavigation,
  TopLanguageComponent,
} = UIComponents;

/**
 * For the story in which a long label has to share the bar with the room ribbon.
 */
const LONG_TITLE = 'Valmora Grand, Deluxe Room with a View of the Mountains and Breakfast for Two';

const SHARED = { title: 'Sky Ferry', url: 'https://example.com/ferry', message: 'Look at this' };

/**
 * `props` is spread last, so a story passes just what differs and replaces the defaults: with
 * `label={LONG_TITLE}` the bar no longer says "Your Booking". A prop passed as undefined replaces
 * its default too.
 */
function Bar(props: Partial<PageTopNavigationProps>) {
  const navigation = useNavigation();
  return <PageTopNavigation label="Your Booking" navigation={navigation} {...props} />;
}

/**
 * The navbar takes its header as a component with the props apart, not as a finished element, so
 * `navigation` travels in `headerProps`. The page must be taller than its story to scroll at all:
 * the 29 gaps between the thirty lines alone take 29 × 16 = 464 points, against a height of 360.
 */
function FramedPage() {
  const navigation = useNavigation();
  // Null until the navbar has mounted, hence the optional call in `onPress`.
  const page = useRef<CollapsableNavbarHandle>(null);
  return (
    <CollapsableNavbar
      ref={page}
      headerElm={PageTopNavigation}
      headerProps={{
        label: 'Choose a Room',
        navigation,
        showRoomCountRibbon: true,
        currentRoom: 1,
        roomCount: 2,
      }}
      headerHeight={70}
      showInitialAnimation
    >
      <View style={{ gap: 16, padding: 16 }}>
        {Array.from({ length: 30 }, (_, line) => (
          <Text key={line} style={fontBook.bodyRegular}>
            Scroll down: the header hides. Line {line + 1}
          </Text>
        ))}
        <ActionButtonV2 buttonText="Show header" onPress={() => page.current?.showHeader()} />
      </View>
    </CollapsableNavbar>
  );
}

export const frameStories: Story[] = [
  { name: 'Framed page', height: 360, render: () => <FramedPage /> },
  { name: 'Top bar', height: 60, render: () => <Bar /> },
  {
    name: 'Top bar, subtitle and scanner',
    height: 74,
    render: () => <Bar subHeader="24 Dec" qrScannerIcon />,
  },
  {
    name: 'Top bar, long title, room ribbon',
    height: 78,
    render: () => <Bar label={LONG_TITLE} showRoomCountRibbon currentRoom={2} roomCount={2} />,
  },
  {
    name: 'Top bar of a popup',
    height: 60,
    render: () => <Bar label="天空渡轮" popup showBack={false} share={SHARED} />,
  },
  { name: 'Page header', height: 80, render: () => <PageHeader headerText="My Trips" /> },
  {
    name: 'Page header over a picture, with the language switch',
    height: 420,
    // The inner view fills the picture, and `space-between` pushes the header to its top and the
    // text to its bottom.
    render: () => (
      <AppImageBackground source={Images.secondBG}>
        <View style={{ width: '100%', flex: 1, justifyContent: 'space-between' }}>
          <PageHeader headerText="Create your account" rightAction={<TopLanguageComponent />} />
          <AppInfoText showTrademarkInfo containerStyle={{ marginBottom: 16 }} />
        </View>
      </AppImageBackground>
    ),
  },
  { name: 'Booking bar', height: 100, render: () => <BottomBookingButton title="Book now" /> },
  {
    name: 'Booking bar, disabled',
    height: 100,
    render: () => <BottomBookingButton title="Book this show" disabled />,
  },
  {
    name: 'Booking bar, dimmed',
    height: 100,
    render: () => <BottomBookingButton title="预订" manualdisabled />,
  },
];
