/*
 * Registers the icon's shortcuts with the system and hands each press to one handler as a
 * `QuickActionItem`. `toAction` and `toItem` translate between the app's shape and the library's,
 * and `init` and `unsubscribe` share the held subscription.
 */
import * as shortcuts from 'expo-quick-actions';
import { StorageKeys } from '../../config/storageKeys';
import { getItem, removeItem } from '../../platform/storage/plainStorage';
import type { QuickActionItem } from '../../store/appStateSlice';

export const QuickActionType = {
  DigitalKey: 'DigitalKey',
  QRScanner: 'QRScanner',
  ZinPay: 'ZinPay',
  Profile: 'Profile',
} as const;

/** The shortcuts behind the app's icon. Icons are resources of the native projects. */
const ITEMS = [
  {
    type: QuickActionType.DigitalKey,
    title: 'Digital Key',
    subtitle: 'Digital Key',
    icon: 'src_assets_images_digital_key_shortcut_digital_key_shortcut',
    userInfo: { url: 'digitalKey' },
  },
  {
    type: QuickActionType.QRScanner,
    title: 'QR Scanner',
    subtitle: 'QR Scanner',
    icon: 'src_assets_images_qr_shortcut_qr_shortcut',
    userInfo: { url: 'qrScanner' },
  },
  {
    type: QuickActionType.ZinPay,
    title: 'Zin Pay',
    subtitle: 'Valmora Electronic Money',
    icon: 'src_assets_images_shortcutzinlogo_zin_logo',
    userInfo: { url: 'membership' },
  },
  {
    type: QuickActionType.Profile,
    title: 'Profile',
    subtitle: 'Profile',
    icon: 'src_assets_images_profile_shortcut_profile_shortcut',
    userInfo: { url: 'membership' },
  },
] satisfies QuickActionItem[];

/**
 * The type travels as `id` and the user info as `params`: the scanner becomes `id: 'QRScanner'`
 * with `params: { url: 'qrScanner' }`, and `toItem` turns that back.
 */
const toAction = ({ type, userInfo, ...texts }: (typeof ITEMS)[number]): shortcuts.Action => ({
  id: type,
  ...texts,
  params: userInfo,
});

/**
 * Null texts become undefined, and an action without a url gets an empty one, so `userInfo.url` is
 * a string in either case.
 */
const toItem = ({ id, params, ...texts }: shortcuts.Action): QuickActionItem => ({
  type: id,
  title: texts.title,
  subtitle: texts.subtitle ?? undefined,
  icon: texts.icon ?? undefined,
  userInfo: { url: String(params?.url ?? '') },
});

type Handler = (item: QuickActionItem) => void;

export class AppQuickActions {
  static readonly currentInstance = new AppQuickActions();

  private subscription?: { remove: () => void };

  constructor() {
    // While the static field is being initialised it is still undefined, so that first
    // construction passes; a later `new` throws.
    if (AppQuickActions.currentInstance) {
      throw new TypeError(
        'Cannot instantiate AppQuickActions instance through constructor, use AppQuickActions.currentInstance instead',
      );
    }
  }

  /** Registers the shortcuts and reports the one that started the app and each one pressed later. */
  init(handler: Handler = () => {}) {
    // A failed registration is ignored, and presses are still listened for.
    shortcuts.setItems(ITEMS.map(toAction)).catch(() => undefined);
    // The shortcut that launched the app is read from `initial` and handled before the listener
    // for later presses is added.
    if (shortcuts.initial) handler(toItem(shortcuts.initial));
    this.subscription = shortcuts.addListener((action) => handler(toItem(action)));
  }

  unsubscribe() {
    this.subscription?.remove();
    // Forgetting the subscription makes a second call do nothing.
    this.subscription = undefined;
  }

  getQuickActionData = () => getItem(StorageKeys.shortcutData);
  clearQuickActionData = () => removeItem(StorageKeys.shortcutData);
}
