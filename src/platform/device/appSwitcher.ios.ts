import { enableAppSwitcherProtectionAsync } from 'expo-screen-capture';

/** Blurs the app while it isn't in use, so that its picture among the open apps shows no balance. */
export const hideInAppSwitcher = () => void enableAppSwitcherProtectionAsync(1).catch(() => {});
