/*
 * Picks the screens of the root stack from three facts: a start-up error, the first launch and the
 * sign-in. Nothing here navigates; when a fact changes, the list of screens changes, and the
 * navigator drops the routes that are no longer in it. Only if none of its open routes is left
 * does it turn to the first screen listed, so the order matters at the start and after such a
 * change.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { guardedScreen } from '../navigation/BrokenPage';
import { navigationRef } from '../navigation/goTo';
import { MainTabNavigator } from '../navigation/MainTabNavigator';
import { AUTH_NAV, MAIN_TAB, ROOT_NAV } from '../navigation/routes';
import * as ScreenIndex from '../navigation/screens';
import { useAppSelector } from '../store/hooks';
import { DEFAULT_THEME } from '../theme/theme';
import { ErrorScreen } from './ErrorScreen';
import { useOpenPayments } from './useOpenPayments';
import { useScreenViews } from './useScreenViews';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator();
/**
 * The swipe back is off by default; a route's own options can override this.
 */
const OPTIONS: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false };
/**
 * The order in AUTH_NAV counts: its first route is where a guest lands after signing out.
 */
const VISITOR_ROUTES = Object.values(AUTH_NAV);

/** Route names mean nothing to a guest who looks at the browser's tab. */
const TITLE = { formatter: () => 'Solvane Valmora' };

/** A page that opens is white until it has drawn itself, like those that follow. */
const THEME = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: DEFAULT_THEME.color.background },
};

type RootStackProps = { isFirstLaunch: boolean; setIsFirstLaunch: (isFirstLaunch: boolean) => void };

/** Shows what the present state calls for; the first screen of the list is the one in front. */
export function RootStack({ isFirstLaunch, setIsFirstLaunch }: RootStackProps) {
  // With an error on a first launch the list is error, then welcome. The welcome is not mounted
  // behind the error, so its timer starts only once the error is gone.
  const hasError = useAppSelector(({ home }) => home.initError !== '');
  const isSignedIn = useAppSelector(({ user }) => user.loggedIn);
  // Passed to both onReady and onStateChange, because the container does not report its initial
  // state as a change.
  const reportScreen = useScreenViews();
  useOpenPayments();
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={reportScreen}
      onStateChange={reportScreen}
      documentTitle={TITLE}
      theme={THEME}
    >
      <Stack.Navigator screenOptions={OPTIONS} screenLayout={guardedScreen}>
        {hasError && <Stack.Screen name={ROOT_NAV.errorScreen.routeName} component={ErrorScreen} />}
        {isFirstLaunch && (
          <Stack.Screen name={ROOT_NAV.welcomeScreen.routeName}>
            {() => <WelcomeScreen setIsFirstLaunch={setIsFirstLaunch} />}
          </Stack.Screen>
        )}
        {!hasError && isSignedIn && (
          <Stack.Screen name={MAIN_TAB.routeName} component={MainTabNavigator} options={MAIN_TAB.options} />
        )}
        {!hasError &&
          !isSignedIn &&
          VISITOR_ROUTES.map((route) => (
            <Stack.Screen
              key={route.routeName}
              name={route.routeName}
              getComponent={() => ScreenIndex[route.screen]}
              options={'options' in route ? route.options : undefined}
            />
          ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
