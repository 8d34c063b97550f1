/*
 * Draws the wallet bar: an avatar that leads to the profile, and beside it a row of actions for
 * the selected purse. The row comes from a fixed table. For each entry the purse's id and the
 * entry's flag are looked up in the feature flags of the home slice, and the answer opens or greys
 * the button. No state is kept here, so a new purse or new flags show with the next render.
 */
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, Text, TouchableOpacity, View } from 'react-native';
import { ProfileAvatar } from '../../../components/contact/ProfileAvatar';
import { useNarrowFrame } from '../../../components/frames/useFrameWidth';
import type { TextKey } from '../../../i18n/textKeys';
import { goTo, openInItsTab } from '../../../navigation/goTo';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import type { FeatureFlagNode } from '../../../store/apiStatus';
import type { WalletPurse } from '../../../store/ewalletSlice';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { isTrue } from '../../../utils/isTrue';
import { createWalletBarStyles } from './walletBarStyles';

interface EWalletActionComponentProps {
  /** The selected purse: it decides what is offered. */
  type: WalletPurse;
  guestprofileImage: ImageSourcePropType;
  cardTypeRank: number;
}

type WalletAction = {
  /** Name of the action's flag within the purse's. */
  flag: string;
  /**
   * Both are needed, as an action that is closed stays in the bar with a picture of its own.
   */
  icon: { enabled: ImageSourcePropType; disabled: ImageSourcePropType };
  label: TextKey;
  open: (purse: WalletPurse) => void;
};

/**
 * The order here is the order on the screen. `flag` also serves as the React key, so no two
 * entries may share one.
 */
const ACTIONS: WalletAction[] = [
  {
    flag: 'pay',
    icon: Images.ewalletBar.zinQr,
    label: 'navbar.zin_qr',
    open: () => goTo(HOME_STACK_NAV.ewalletpayScreen),
  },
  {
    flag: 'transfer',
    icon: Images.ewalletBar.transfer,
    label: 'transfer_text',
    // The one action that hands on the purse it is given; the screen receives it as `amount.type`.
    open: (purse) => goTo(HOME_STACK_NAV.ewalletTransferScreen, { amount: { type: purse } }),
  },
  {
    flag: 'topup',
    icon: Images.ewalletBar.topup,
    label: 'top_up_ewallet',
    open: () => goTo(HOME_STACK_NAV.ewalletTopupSelectionScreen),
  },
  {
    flag: 'history',
    icon: Images.ewalletBar.history,
    label: 'ewallet.bar.transaction',
    open: () => goTo(HOME_STACK_NAV.ewalletTransactionHistoryScreen, { walletType: '' }),
  },
];

/**
 * Leads from a purse's id to the name of its node among the wallet flags. A purse without an entry
 * here has all its actions closed, so a new one needs a line.
 */
const PURSE_FLAGS: Record<string, string | undefined> = { ZC: 'slcc', ZT: 'slrc', VP: 'vp' };

/**
 * Reads `active` at the end of a path of purse and action: ZT with `history` ends at
 * `wallet.slrc.history.active`. Each step may be missing, so flags that haven't arrived, an
 * unknown purse or an absent action close the button and don't throw.
 */
export function isOffered(wallet: FeatureFlagNode | undefined, purseId: string, action: string) {
  const purse = wallet?.[PURSE_FLAGS[purseId] ?? ''] as FeatureFlagNode | undefined;
  return isTrue((purse?.[action] as FeatureFlagNode | undefined)?.active);
}

/** What the member can do with the purse that the card slider rests on. */
export function EWalletActionComponent({
  type,
  guestprofileImage,
  cardTypeRank,
}: EWalletActionComponentProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createWalletBarStyles);
  // Labels keep to one line and ignore the system's font scaling, so in a narrow frame they drop
  // from 12 to 9.9 to fit.
  const isNarrow = useNarrowFrame();
  const wallet = useAppSelector(({ home }) => home.apiStatus?.ewallet);

  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={t('tabBar.profile')}
        onPress={() => openInItsTab(PROFILE_STACK_NAV.profileScreen)}
      >
        <ProfileAvatar
          profileImage={guestprofileImage}
          cardTypeRank={cardTypeRank}
          imageStyle={styles.avatar}
        />
      </TouchableOpacity>
      <View style={styles.divider} />
      <View style={styles.actions}>
        {ACTIONS.map(({ flag, icon, label, open }) => {
          const isOpen = isOffered(wallet, type.id, flag);
          return (
            <TouchableOpacity
              key={flag}
              accessibilityRole="button"
              aria-disabled={!isOpen}
              disabled={!isOpen}
              onPress={() => open(type)}
              style={[styles.action, !isOpen && styles.closed]}
            >
              <Image source={isOpen ? icon.enabled : icon.disabled} style={styles.icon} />
              <Text
                allowFontScaling={false}
                numberOfLines={1}
                style={[styles.label, isNarrow && styles.smallLabel]}
              >
                {t(label)}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}
