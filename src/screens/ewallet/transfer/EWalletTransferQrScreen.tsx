/*
 * Shows the member's own code for another to scan, and turns into a scanner on request.
 * useWalletKeys brings the key that is drawn as the code. A scanned text goes to findOwner, which
 * asks GetFriendById whose it is and opens the transfer screen with that user. begin marks each
 * lookup, so that closing the scanner or starting anew makes an older answer void.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { CodeScanner } from '../../../components/qr/CodeScanner';
import { LargeCode } from '../../../components/qr/LargeCode';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { ewalletErrorText, isDelivered } from '../../../services/wallet/client';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GetFriendById } from '../api';
import { useWalletKeys } from '../pay/useWalletKeys';
import { WalletPage } from '../WalletPage';

const LABEL = 'My QR';
/** Shorter texts are no transfer codes. */
const MIN_CODE = 11;

/** Two members who stand together: one shows this code, the other scans it. */
export function EWalletTransferQrScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('ewallet-transfer-qr-screen');
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const { keys, hasFailed, fetchKeys } = useWalletKeys();
  const [isScanning, setIsScanning] = useState(false);
  const [isLooking, setIsLooking] = useState(false);

  // Ignores texts of up to ten signs and whatever is read while a lookup runs, since a scanner may
  // report the same code repeatedly.
  async function findOwner(code: string) {
    if (code.length < MIN_CODE || isLooking) return;
    const isCurrent = begin();
    setIsLooking(true);
    // A thrown failure becomes undefined and so ends at the same dialog as an answer without a
    // user.
    const answer = await GetFriendById(code).catch(() => undefined);
    // Must come before isLooking is reset: closeScanner has reset it already, and an old answer
    // would otherwise clear the flag of a newer lookup.
    if (!isCurrent()) return;
    setIsLooking(false);
    // Checked after the reset, so that a member who comes back to this screen finds a scanner that
    // reads again.
    if (!isInFront()) return;
    if (answer?.error) return systemAlert('', ewalletErrorText(answer.error));
    const item = answer && isDelivered(answer) && answer.item?.user;
    if (!item) return showFailureDialog();
    // The scanner is closed before leaving, so the way back leads to the member's own code and not
    // to the camera. The item is set after the params and so wins over one already in them.
    setIsScanning(false);
    goTo(HOME_STACK_NAV.ewalletTransferToScreen, { ...params, item });
  }

  function closeScanner() {
    // Called just to make the running lookup outdated; its result isn't needed. Without it, an
    // answer that arrives after closing would still open the transfer screen.
    begin();
    setIsLooking(false);
    setIsScanning(false);
  }

  // Stands below all the hooks, which have to run on every render. The component stays mounted
  // meanwhile, so the fetched keys are still there when the scanner closes.
  if (isScanning) return <CodeScanner onRead={findOwner} onClose={closeScanner} isStill={isLooking} />;
  // The loader runs while there are neither keys nor a failure; after a failure the retry notice
  // takes its place.
  return (
    <WalletPage
      title={LABEL}
      footer={<Button.ActionButton buttonText={t('ewallet.scan_a_qr')} onPress={() => setIsScanning(true)} />}
    >
      {hasFailed && <RetryNotice onRetry={fetchKeys} />}
      <ViewWithLoader isLoading={!keys && !hasFailed}>
        {keys && (
          <View style={styles.content}>
            <LargeCode value={keys.userkey} label={LABEL} />
            <View style={styles.code}>
              <Image source={Images.bookingValmoraLogoRed} resizeMode="contain" style={styles.brand} />
              <Text style={styles.codeText}>{keys.userkey}</Text>
            </View>
          </View>
        )}
      </ViewWithLoader>
    </WalletPage>
  );
}

/**
 * flexShrink lets a long key wrap beside the logo in place of running out of the row.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: spacing.wide, paddingTop: spacing.wide },
    code: { flexDirection: 'row', alignItems: 'center', gap: spacing.double },
    brand: { width: 56, height: 48 },
    codeText: { ...fonts.mediumRegular, flexShrink: 1 },
  });
