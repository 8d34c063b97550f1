/*
 * Runs `initNotificationService` against fake native modules, Firebase and phone notifications,
 * then checks which token was stored, how often permission was asked and what was displayed. The
 * fakes look up `mockModules` and `mockFirebase` when they are called, so a test changes the phone
 * by changing those objects, and `beforeEach` sets them back.
 */
import { AppState, Platform } from 'react-native';
import { localNotifications } from '../../platform/notifications/localNotifications';
import { getItem, removeAllOfApp, setItem } from '../../platform/storage/plainStorage';
import { NotificationService } from './notificationService';

/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`.
 */
const mockModules: Record<string, object | null> = {};
const mockFirebase = { apps: [{}], messages: [] as ((message: object) => void)[] };

jest.mock('expo', () => ({ requireOptionalNativeModule: (name: string) => mockModules[name] ?? null }));
jest.mock('@react-native-firebase/app', () => ({ getApps: () => mockFirebase.apps }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => 'google token',
  onTokenRefresh: () => () => {},
  onMessage: (_messaging: object, listener: (message: object) => void) => {
    // Keeps the listener, so that a test can deliver a message by calling it.
    mockFirebase.messages.push(listener);
    return () => {};
  },
  setBackgroundMessageHandler: () => {},
}));
jest.mock('../../platform/notifications/localNotifications', () => ({
  localNotifications: {
    ignorePresses: jest.fn(async () => {}),
    isPermitted: jest.fn(),
    askPermission: jest.fn(),
    createChannel: jest.fn(async () => 'default'),
    display: jest.fn(async () => {}),
  },
}));

const phone = jest.mocked(localNotifications);
const tokens = async () => [
  await getItem('notificationToken.fcm'),
  await getItem('notificationToken.hwPush'),
];

beforeEach(async () => {
  // Clears recorded calls but not implementations, so the permission answer is set again below.
  jest.clearAllMocks();
  // Also removes the launch flag, so each test starts as a first launch.
  await removeAllOfApp();
  Platform.OS = 'android';
  // Only an active app gets the displaying listener for `onMessage`; otherwise the service passes
  // one that ignores messages.
  AppState.currentState = 'active';
  phone.isPermitted.mockResolvedValue(true);
  mockFirebase.messages = [];
  // Both services are present by default, so the first case also shows that Google's is preferred.
  mockModules.GMSAvailability = { isGMSAvailable: async () => true };
  mockModules.HuaweiPush = {
    isAvailable: async () => true,
    getToken: async () => 'huawei token',
    turnOnPush: async () => {},
    addListener: () => ({ remove: () => {} }),
  };
});

it.each([
  ['Google’s services', {}, ['google token', null]],
  [
    'Huawei’s services only',
    { GMSAvailability: { isGMSAvailable: async (): Promise<boolean> => false } },
    [null, 'huawei token'],
  ],
  [
    'neither',
    { GMSAvailability: { isGMSAvailable: async (): Promise<boolean> => false }, HuaweiPush: null },
    [null, null],
  ],
])('on an Android phone with %s', async (_phone, modules, expected) => {
  Object.assign(mockModules, modules);
  await NotificationService.initNotificationService();
  expect(await tokens()).toEqual(expected);
});

it('asks for permission on the first launch only', async () => {
  phone.isPermitted.mockResolvedValue(false);
  phone.askPermission.mockResolvedValue(false);
  await NotificationService.initNotificationService();
  // The service only reads this flag, so the test has to set it between the two launches.
  await setItem('misc.isNotFirstLaunch', 'true');
  await NotificationService.initNotificationService();
  expect(phone.askPermission).toHaveBeenCalledTimes(1);
  expect(await tokens()).toEqual([null, null]);
});

it('shows a message that comes while the app is open, with its picture', async () => {
  await NotificationService.initNotificationService();
  const imageUrl = 'https://example.com/a.png';
  mockFirebase.messages[0]({ notification: { title: 'Hello', body: 'Text', android: { imageUrl } } });
  // `display` runs after the awaited `createChannel`, so the test yields once before it looks.
  await Promise.resolve();
  expect(phone.display).toHaveBeenCalledWith({ title: 'Hello', body: 'Text', image: imageUrl }, 'default');
});
