/*
 * Shows the camera when the page was opened with `from` set to 'SLOT', and otherwise the member's
 * own code, also when there are no parameters.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '../../../config/appConfig';
import { useParams } from '../../../navigation/useParams';
import { setItem } from '../../../platform/storage/plainStorage';
import { componentObjID } from '../../../utils/automationId';
import { EcashPage } from '../EcashPage';
import { SlotScanner } from './SlotScanner';
import { TableCode } from './TableCode';

/** Lets a slot machine or a gaming table and the member find each other. */
export function ECashVerificationScreen() {
  const { t } = useTranslation();
  const isSlot = useParams('ecash-verification-screen')?.from === 'SLOT';
  useEffect(() => {
    // The table code reads this flag each second and closes the page on 'true', so a value left in
    // storage is overwritten here. A failed write is ignored and the page goes on.
    setItem(AppConfig.eCash.TABLEGAME, 'false').catch(() => undefined);
  }, []);
  return (
    <View {...componentObjID(['ECashVerification', 'View01'])} style={styles.page}>
      <EcashPage isStill title={t('ecash.verification')}>
        {isSlot ? <SlotScanner /> : <TableCode />}
      </EcashPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
