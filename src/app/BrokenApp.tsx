import { reloadAppAsync } from 'expo';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionButtonV2 } from '../components/buttons/ActionButtonV2';
import { RetryNotice } from '../components/layout/RetryNotice';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';

/** Stands for the whole app when what is around its screens fails. */
export function BrokenApp({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.page}>
      <RetryNotice onRetry={onRetry} />
      {/* What another try stumbles over again, a new start forgets. */}
      <ActionButtonV2 outline buttonText={t('back_to_home_text')} onPress={() => void reloadAppAsync()} />
    </View>
  );
}

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.wide, backgroundColor: color.background },
  });
