/*
 * Draws the bottom bar of the signed-in app and mounts a stack navigator behind each tab. The tabs
 * and their order come from MAIN_TAB_NAV, while LOOKS adds icon and navigator under the same route
 * name. From the two, `optionsOf` makes an options function that the tab navigator calls with a
 * tab's current route, so focus and the screen open inside the tab decide what is covered and
 * whether the bar shows. A change of language also goes to `closeBookingPages`, which works on the
 * booking stack from outside.
 */
import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import {
  Dimensions,
  Image,
  type ImageSourcePropType,
  Platform,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_FRAME_WIDTH } from '../components/frames/useFrameWidth';
import { useLanguageChange } from '../i18n/useLanguageChange';
import { Images } from '../theme/images';
import { useTheme, useThemeAwareObject } from '../theme/ThemeProvider';
import { besideFace, type Theme } from '../theme/theme';
import { closeBookingPages } from './bookingStack';
import { MAIN_TAB_NAV, type TabRoute } from './routes';
import { BookingStackNavigator, HomeStackNavigator, ProfileStackNavigator } from './stackNavigators';
import { TabBarHiddenRoutes } from './tabBarHiddenRoutes';

const Tab = createBottomTabNavigator();

/**
 * Taken once, when the module loads, so a later change of the screen's width does not reach it. A
 * screen 400 wide, within MAX_FRAME_WIDTH, gives items of 100.
 */
const ITEM_WIDTH = Math.min(Dimensions.get('screen').width, MAX_FRAME_WIDTH) / 4;

/** Room for the raised icon and a label below it. */
const BAR_HEIGHT = 64;

type TabLook = { icon: ImageSourcePropType; navigator: () => React.JSX.Element; isRaised?: boolean };

/**
 * Keyed by route name, so a tab added to MAIN_TAB_NAV does not compile until it has a look here.
 */
const LOOKS: Record<TabRoute['routeName'], TabLook> = {
  'home-tab': { icon: Images.homeRed, navigator: HomeStackNavigator },
  'booking-tab': { icon: Images.bookingValmoraLogoRed, navigator: BookingStackNavigator, isRaised: true },
  'profile-tab': { icon: Images.tabBarIcons.profile, navigator: ProfileStackNavigator },
};

type TabProps = { route: RouteProp<ParamListBase>; navigation: NavigationProp<ParamListBase> };

/** The route that is open in a tab, or about to be, decides whether the bar makes room for it. */
const isBarHidden = (route: RouteProp<ParamListBase>) =>
  TabBarHiddenRoutes.has(getFocusedRouteNameFromRoute(route) ?? '');

/** Browsers keep the other tabs below the open one, where the Tab key must not reach them. */
const COVERED = Platform.select({ web: { visibility: 'hidden' } as ViewStyle });

export function MainTabNavigator() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const { bottom } = useSafeAreaInsets();
  // Reaches the booking stack by its key, so the tab in front stays in front. If the booking tab
  // has no stack yet, nothing happens.
  useLanguageChange(closeBookingPages);

  // The first call binds a tab to its look, the second is the navigator's own. The inset is added
  // to the bar's height: with 34 at the bottom it is 64 + 34 = 98.
  const optionsOf =
    ({ labelKey }: TabRoute, { icon, isRaised }: TabLook) =>
    ({ route, navigation }: TabProps): BottomTabNavigationOptions => ({
      sceneStyle: navigation.isFocused() ? undefined : COVERED,
      tabBarIcon: ({ size }) => (
        <Image
          source={icon}
          resizeMode="contain"
          style={isRaised ? styles.raisedIcon : { width: size, height: size }}
        />
      ),
      tabBarLabel: ({ focused }) => (
        <Text allowFontScaling={false} numberOfLines={1} style={focused ? styles.activeLabel : styles.label}>
          {t(labelKey)}
        </Text>
      ),
      tabBarAccessibilityLabel: t(labelKey),
      tabBarStyle: isBarHidden(route) ? styles.hidden : [styles.bar, { height: BAR_HEIGHT + bottom }],
    });

  return (
    <Tab.Navigator
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: theme.color.default,
        tabBarAllowFontScaling: false,
        tabBarHideOnKeyboard: false,
        tabBarLabelPosition: 'below-icon',
        tabBarItemStyle: styles.item,
      }}
    >
      {Object.values(MAIN_TAB_NAV).map((tab) => (
        <Tab.Screen
          key={tab.routeName}
          name={tab.routeName}
          component={LOOKS[tab.routeName].navigator}
          options={optionsOf(tab, LOOKS[tab.routeName])}
        />
      ))}
    </Tab.Navigator>
  );
}

/**
 * At an item width of 100 the bar pads 50 on either side of 3 × 100, which fills 400. In
 * `activeLabel` the spread of `besideFace` comes last, so its values win over those of the bold
 * font.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    // Three items of a quarter each stand in the middle.
    bar: { paddingHorizontal: ITEM_WIDTH / 2, paddingTop: 4 },
    item: { width: ITEM_WIDTH, flexGrow: 0, flexShrink: 0, flexBasis: ITEM_WIDTH },
    raisedIcon: { width: 45, height: 45, marginBottom: 15 },
    label: theme.fonts.smallRegular,
    activeLabel: { ...theme.fonts.smallBold, ...besideFace({ fontWeight: theme.fontWeight.bolder }) },
    hidden: { display: 'none' },
  });
