import { NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { navigationRef } from '../navigation/goTo';
import { lazyScreen, preloadScreen } from '../navigation/lazyScreen';
import { MainTabNavigator } from '../navigation/MainTabNavigator';
import { AUTH_NAV, MAIN_TAB, ROOT_NAV, type StackRoute } from '../navigation/routes';
import { useAppSelector } from '../store/hooks';
import { useAppFonts } from '../theme/fonts';
import { ErrorScreen } from './ErrorScreen';
import { SplashScreen } from './SplashScreen';
import { useConnectionWatch } from './useConnectionWatch';
import { useFirstLaunch } from './useFirstLaunch';
import { useScreenViews } from './useScreenViews';
import { useStartup } from './useStartup';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator();
const OPTIONS: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false };
const VISITOR_ROUTES: StackRoute[] = Object.values(AUTH_NAV);

/** Shows what the present state calls for; the first screen of the list is the one in front. */
export function RootNavigator() {
  const hasFlags = useAppSelector(({ home }) => home.apiStatus !== null);
  const hasError = useAppSelector(({ home }) => home.initError !== '');
  const isSignedIn = useAppSelector(({ user }) => user.loggedIn);
  const [isFirstLaunch, setIsFirstLaunch] = useFirstLaunch();
  const hasFonts = useAppFonts();
  const { remember, report } = useScreenViews();
  useStartup();
  useConnectionWatch();
  useEffect(() => preloadScreen(AUTH_NAV.signinScreen.screen), []);

  const isStarting = isFirstLaunch === undefined || !hasFonts || (!hasFlags && !hasError);
  const isReady = !isStarting && hasFlags && !hasError;

  return (
    <NavigationContainer ref={navigationRef} onReady={remember} onStateChange={report} documentTitle={TITLE}>
      <StatusBar style="auto" />
      <Stack.Navigator screenOptions={OPTIONS}>
        {isStarting && <Stack.Screen name={ROOT_NAV.splashScreen.routeName} component={SplashScreen} />}
        {!isStarting && hasError && (
          <Stack.Screen name={ROOT_NAV.errorScreen.routeName} component={ErrorScreen} />
        )}
        {!isStarting && isFirstLaunch && (
          <Stack.Screen name={ROOT_NAV.welcomeScreen.routeName}>
            {() => <WelcomeScreen setIsFirstLaunch={setIsFirstLaunch} />}
          </Stack.Screen>
        )}
        {isReady && isSignedIn && (
          <Stack.Screen name={MAIN_TAB.routeName} component={MainTabNavigator} options={MAIN_TAB.options} />
        )}
        {isReady &&
          !isSignedIn &&
          VISITOR_ROUTES.map((route) => (
            <Stack.Screen
              key={route.routeName}
              name={route.routeName}
              component={lazyScreen(route.screen)}
              options={'options' in route ? route.options : undefined}
            />
          ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** Route names mean nothing to a guest who looks at the browser's tab. */
const TITLE = { formatter: () => 'Solvane Valmora' };
