import type { ComponentType } from 'react';
import type { ScreenName } from './routes';

type LoadScreen = () => Promise<ComponentType>;

/**
 * The screens by name. Each is loaded when it is first opened, so that start-up does not grow with their
 * number. A screen that is not listed here opens the "not available yet" page.
 */
export const ScreenIndex: Partial<Record<ScreenName, LoadScreen>> = {
  SignInScreen: async () => (await import('../screens/auth/signIn/SignInScreen')).SignInScreen,
  HomeScreen: async () => (await import('../screens/home/HomeScreen')).HomeScreen,
  NotificationScreen: async () => (await import('../screens/inbox/NotificationScreen')).NotificationScreen,
  ContentShowCaseScreen: async () =>
    (await import('../screens/content/ContentShowCaseScreen')).ContentShowCaseScreen,
  ContentDetailScreen: async () =>
    (await import('../screens/content/ContentDetailScreen')).ContentDetailScreen,
};
