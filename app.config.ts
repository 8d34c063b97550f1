import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import release from './src/config/release.json';

// Push messages, analytics and remote configuration need the two files of the operator's own project.
const google = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const hasGoogle = existsSync(google.android) && existsSync(google.ios);

const shortcutPicture = (name: string) => `./assets/shortcuts/${name}.png`;
const shortcutIcons = {
  src_assets_images_digital_key_shortcut_digital_key_shortcut: shortcutPicture('digital_key_shortcut'),
  src_assets_images_qr_shortcut_qr_shortcut: shortcutPicture('qr_shortcut'),
  src_assets_images_shortcutzinlogo_zin_logo: shortcutPicture('zin_shortcut'),
  src_assets_images_profile_shortcut_profile_shortcut: shortcutPicture('profile_shortcut'),
};

/** Why iOS asks for a permission. The second text is for phones in Chinese. */
const REASONS = {
  NSCameraUsageDescription: ['Reads QR codes.', '用于扫描二维码。'],
  NSContactsUsageDescription: [
    'The phone numbers in your contacts are sent to the e-wallet, to find the people whom you can send money to.',
    '通讯录中的电话号码会发送至电子钱包，用于查找您可转账的联系人。',
  ],
  NSFaceIDUsageDescription: ['Signs you in without a password.', '让您无需密码即可登录。'],
  NSBluetoothAlwaysUsageDescription: ['Opens the door of your room.', '用于打开您的房门。'],
  NSLocationWhenInUseUsageDescription: ['Finds the door of your room.', '用于找到您的房门。'],
  // Only web pages ask for photos, but Apple wants a reason wherever a package could.
  NSPhotoLibraryUsageDescription: [
    'Hands a photo that you choose to a web page that asks for one.',
    '用于将您选择的照片提供给需要照片的网页。',
  ],
  NSPhotoLibraryAddUsageDescription: [
    'Saves receipts and QR codes to your photos.',
    '用于将收据和二维码保存到相册。',
  ],
};
const reasonsIn = (language: 0 | 1) =>
  Object.fromEntries(Object.entries(REASONS).map(([key, texts]) => [key, texts[language]]));
const chinese = { ios: reasonsIn(1) };

const notificationIcon = './assets/notification.png';
const firebaseMessaging: [string, object] = [
  '@react-native-firebase/messaging',
  { android: { notificationIcon } },
];

const config: ExpoConfig = {
  name: 'KvlApp',
  slug: 'kvl-app',
  scheme: 'kvlapp',
  version: release.version,
  orientation: 'portrait',
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  locales: { 'zh-Hans': chinese, 'zh-Hant': chinese },
  ios: {
    bundleIdentifier: 'com.orvanta.brisol',
    buildNumber: String(release.build),
    googleServicesFile: hasGoogle ? google.ios : undefined,
    infoPlist: {
      // Without them iOS tells the app that every phone is English, and draws its date wheels and share sheet so.
      CFBundleLocalizations: ['en', 'zh-Hans', 'zh-Hant'],
      ...reasonsIn(0),
      ...(hasGoogle && { UIBackgroundModes: ['remote-notification'] }),
    },
    // Push messages need it. Packages for the shop get "production" when they are signed.
    entitlements: hasGoogle ? { 'aps-environment': 'development' } : undefined,
  },
  android: {
    package: 'com.orvanta.brisol',
    versionCode: release.build,
    // What the app keeps belongs to this phone; a backup would carry it to others.
    allowBackup: false,
    googleServicesFile: hasGoogle ? google.android : undefined,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#ffffff' },
    // The lock's kit finds doors by Bluetooth, which Android ties to the location. The first two count up to
    // Android 11, the next two from then on.
    permissions: [
      'android.permission.BLUETOOTH',
      'android.permission.BLUETOOTH_ADMIN',
      'android.permission.BLUETOOTH_SCAN',
      'android.permission.BLUETOOTH_CONNECT',
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
    ],
    // Packages ask for these. Only development tools draw over other apps, and the app lights up its own pages alone.
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      'android.permission.WRITE_SETTINGS',
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Only for alarms, services and quiet hours of the notification package, none of which the app uses.
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.ACCESS_NOTIFICATION_POLICY',
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.RECEIVE_BOOT_COMPLETED',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png', name: 'Solvane Valmora' },
  plugins: [
    ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
    [
      'expo-camera',
      {
        cameraPermission: REASONS.NSCameraUsageDescription[0],
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    ['expo-contacts', { contactsPermission: REASONS.NSContactsUsageDescription[0] }],
    ['expo-local-authentication', { faceIDPermission: REASONS.NSFaceIDUsageDescription[0] }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 200, backgroundColor: '#ffffff' }],
    ['expo-quick-actions', { androidIcons: shortcutIcons, iosIcons: shortcutIcons }],
    [
      'react-native-notify-kit',
      { android: { icons: [{ name: 'notification_icon', path: notificationIcon, type: 'small' }] } },
    ],
    ['./plugins/notificationSound.js', { sound: './assets/doorbell_2.wav' }],
    ['./plugins/mobileFirst.js', { android: './mfpclient.properties', ios: './mfpclient.plist' }],
    './plugins/hiddenInSwitcher.js',
    'expo-secure-store',
    'expo-font',
    ...(hasGoogle ? ['@react-native-firebase/app', firebaseMessaging] : []),
  ],
};

export default config;
