/*
 * Draws the outline of the wallet bar, with shimmering blocks for the avatar, icons and labels.
 * The layout comes from the styles of the real bar, so a change of size there reaches both.
 */
import { StyleSheet, View } from 'react-native';
import { Shimmer } from '../../../components/layout/Shimmer';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { createWalletBarStyles } from './walletBarStyles';

/** Stands for the wallet bar until the wallet has answered. */
export function EWalletSkeleton() {
  const styles = useThemeAwareObject(createWalletBarStyles);
  return (
    <View aria-busy style={styles.bar}>
      <Shimmer duration={900} style={styles.avatar} />
      <View style={styles.divider} />
      <View style={styles.actions}>
        {['qr', 'transfer', 'topup', 'history'].map((action) => (
          <View key={action} style={styles.action}>
            <Shimmer duration={900} style={[styles.icon, blocks.icon]} />
            <Shimmer duration={900} style={blocks.label} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Holds what the shared styles lack: a real label is as wide as its text, while an empty block
 * needs a size.
 */
const blocks = StyleSheet.create({
  icon: { borderRadius: 8 },
  label: { width: 45, height: 15, borderRadius: 4 },
});
