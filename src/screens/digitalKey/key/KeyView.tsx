/*
 * Draws the guest's room card with an unlock button, a help line and a check-out button, and lays
 * the unlocking and check-out dialogs over them. Pressing unlock only starts an attempt; the
 * unlocking dialog opens when useUnlocking hears from the lock that the attempt has begun. Whether
 * the check-out dialog shows is kept here, while its four-digit code lives in useCheckOutCode.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { DoorPanel } from '../../../platform/roomLock/simulation/DoorPanel';
import type { CheckedInRoomData } from '../../../store/checkinRecords';
import { automationId } from '../../../utils/automationId';
import { HelpLine } from '../HelpLine';
import { KeyPage } from '../KeyPage';
import { CheckInRoomDetails } from '../room/CheckInRoomDetails';
import { CheckOutDialog } from './CheckOutDialog';
import { UnlockingDialog } from './UnlockingDialog';
import { useCheckOutCode } from './useCheckOutCode';
import { useDoorRange } from './useDoorRange';
import { useUnlocking } from './useUnlocking';

interface KeyViewProps {
  room: CheckedInRoomData;
  isLoading: boolean;
  /** The key isn't on this phone. */
  isMissing: boolean;
  findKey: () => Promise<boolean>;
  onUnlockFailed: () => void;
}

/** The room and its door. */
export function KeyView({ room, isLoading, isMissing, findKey, onUnlockFailed }: KeyViewProps) {
  const { t } = useTranslation();
  // This and the hooks below run before the return for loading, so the scan and the lock listener
  // live on while the loader shows.
  const isNearDoor = useDoorRange();
  // findKey is awaited after the Bluetooth checks and before the lock is addressed; if it gives
  // false, the attempt ends there. onUnlockFailed runs once the guest presses OK on the failure
  // alert.
  const unlocking = useUnlocking({ findKey, onFailed: onUnlockFailed });
  const code = useCheckOutCode();
  const [isLeaving, setIsLeaving] = useState(false);

  // Closing the check-out dialog also stops an attempt to unlock, and draws a new code with an
  // empty field, so half-typed digits don't carry over to the next time.
  const stay = () => {
    unlocking.stop();
    code.renew();
    setIsLeaving(false);
  };
  const checkOut = () => {
    setIsLeaving(false);
    goTo(HOME_STACK_NAV.checkoutScreen);
  };

  // The dialogs belong to the other return, so they disappear while loading, though their state is
  // kept.
  if (isLoading)
    return (
      <KeyPage>
        <LoaderV2 />
      </KeyPage>
    );
  return (
    <KeyPage>
      <CheckInRoomDetails checkinRoomData={room} bluetoothStatus={isNearDoor} />
      <View {...automationId('DigitalKeyView.View02')} style={styles.buttons}>
        <ActionButton
          primary
          large
          disabled={isMissing}
          buttonText={t('digitalKey.unlock')}
          onPress={unlocking.unlock}
        />
        <HelpLine text={t('digitalKey.help')} help={t('digitalKey.unlock_info')} />
        <ActionButton
          secondary
          large
          buttonText={t('room_checkout_text')}
          onPress={() => setIsLeaving(true)}
        />
        <DoorPanel />
      </View>
      {unlocking.isOpen && <UnlockingDialog {...unlocking} />}
      {isLeaving && <CheckOutDialog code={code} onClose={stay} onCheckOut={checkOut} />}
    </KeyPage>
  );
}

const styles = StyleSheet.create({ buttons: { alignItems: 'center', gap: 16 } });
