/*
 * Chooses between two hooks that both give a Reading, one for the room key and one for member
 * codes, and hands the result to a shared Scanner. The hooks sit in components of their own, so
 * the one that isn't wanted doesn't run.
 */
import { LoaderV2 } from '../../components/layout/LoaderV2';
import { CodeScanner } from '../../components/qr/CodeScanner';
import { goBack } from '../../navigation/goTo';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { useParams } from '../../navigation/useParams';
import type { ScannerParams } from './params';
import type { Reading } from './reading';
import { useKeyActivation } from './useKeyActivation';
import { useMemberCode } from './useMemberCode';

/** Reads one code and acts on it: the hotel's, for the room key, or that of a kiosk or a slot machine. */
export function ZoomQRScreen() {
  const params = useParams('zoom-qr-screen');
  const isForRoomKey = params?.screenFrom === HOME_STACK_NAV.checkinPostPaymentScreen.routeName;
  return isForRoomKey ? <KeyScanner {...params} /> : <MemberScanner />;
}

const MemberScanner = () => <Scanner {...useMemberCode()} />;

const KeyScanner = (params: ScannerParams) => (
  <Scanner {...useKeyActivation(params.performQrScanCallBack)} params={params} />
);

/**
 * Loading swaps the camera for the loader and so unmounts CodeScanner; "still" keeps it mounted
 * and tells it to hold.
 */
const Scanner = ({ state, read, params }: Reading & { params?: ScannerParams }) =>
  state === 'loading' ? (
    <LoaderV2 />
  ) : (
    <CodeScanner isStill={state === 'still'} onRead={read} onClose={goBack} params={params} />
  );
