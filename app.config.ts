import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import release from './src/config/release.json';
import type { InEachLanguage, LanguageCode } from './src/i18n/languages';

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

/** Why iOS asks for a permission. */
const REASONS = {
  NSCameraUsageDescription: { en: 'Reads QR codes.', mandarin: '用于扫描二维码。' },
  NSContactsUsageDescription: {
    en: 'The phone numbers in your contacts are sent to the e-wallet, to find the people whom you can send money to.',
    mandarin: '通讯录中的电话号码会发送至电子钱包，用于查找您可转账的联系人。',
  },
  NSFaceIDUsageDescription: { en: 'Signs you in without a password.', mandarin: '让您无需密码即可登录。' },
  NSBluetoothAlwaysUsageDescription: { en: 'Opens the door of your room.', mandarin: '用于打开您的房门。' },
  NSLocationWhenInUseUsageDescription: { en: 'Finds the door of your room.', mandarin: '用于找到您的房门。' },
  // Only web pages ask for photos, but Apple wants a reason wherever a package could.
  NSPhotoLibraryUsageDescription: {
    en: 'Hands a photo that you choose to a web page that asks for one.',
    mandarin: '用于将您选择的照片提供给需要照片的网页。',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'Saves receipts and QR codes to your photos.',
    mandarin: '用于将收据和二维码保存到相册。',
  },
} satisfies Record<string, InEachLanguage>;

const reasonsIn = (code: LanguageCode) => ({
  ios: Object.fromEntries(Object.entries(REASONS).map(([key, texts]) => [key, texts[code]])),
});

/** What phones call the languages. */
const LOCALES: InEachLanguage<string[]> = { en: ['en'], mandarin: ['zh-Hans', 'zh-Hant'] };
const reasonsByLocale = Object.fromEntries(
  Object.entries(LOCALES).flatMap(([code, locales]) =>
    locales.map((locale) => [locale, reasonsIn(code as LanguageCode)]),
  ),
);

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
  locales: reasonsByLocale,
  ios: {
    bundleIdentifier: 'com.orvanta.brisol',
    buildNumber: String(release.build),
    googleServicesFile: hasGoogle ? google.ios : undefined,
    infoPlist: {
      // Without them iOS tells the app that every phone is English, and draws its date wheels and share sheet so.
      CFBundleLocalizations: Object.values(LOCALES).flat(),
      ...reasonsIn('en').ios,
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
        cameraPermission: REASONS.NSCameraUsageDescription.en,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    ['expo-contacts', { contactsPermission: REASONS.NSContactsUsageDescription.en }],
    ['expo-local-authentication', { faceIDPermission: REASONS.NSFaceIDUsageDescription.en }],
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
