import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitledPage } from '../../components/frames/TitledPage';
import { ViewWithLoader } from '../../components/layout/ViewWithLoader';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { componentObjID } from '../../utils/automationId';

/** Test drivers know the pages that take an amount by one id. */
export const AMOUNT_FRAME = ['ECashBalanceView', 'CollapseNavBar'];

interface WalletPageProps {
  title: string;
  isBusy?: boolean;
  /** The parts of the frame's automation id. */
  frameId?: string[];
  /** What the page ends with, at the bottom of a tall window. */
  footer: ReactNode;
  children: ReactNode;
}

/** The frame of the pages with a title, and a button at the end. */
export function WalletPage({ title, isBusy = false, frameId, footer, children }: WalletPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View {...(frameId && componentObjID(frameId))} style={styles.frame}>
      <ViewWithLoader isLoading={isBusy}>
        <TitledPage title={title} showInitialAnimation>
          <View style={styles.page}>
            <View style={styles.content}>{children}</View>
            {footer}
          </View>
        </TitledPage>
      </ViewWithLoader>
    </View>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    frame: { flex: 1 },
    page: { flexGrow: 1, padding: spacing.wide },
    content: { flexGrow: 1, gap: spacing.double, marginBottom: spacing.double },
  });
