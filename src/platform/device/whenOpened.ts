import { AppState, Platform } from 'react-native';

/**
 * Waits for the guest to open the app. An iPhone also starts it for a push message, in the background, and gives out
 * nothing that is stored while it is locked.
 */
export async function whenOpened() {
  if (Platform.OS !== 'ios' || AppState.currentState !== 'background') return;
  await new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
}
