/** `screenFrom` "check-in-post-payment-screen" makes the scanner activate the room key; any other reads the codes of kiosks and slot machines. */
export type ScannerParams = {
  screenFrom?: string;
  customerID?: string;
  /** Called once a room key is on the phone and the scanner has closed. */
  performQrScanCallBack?: () => void;
};

declare module '../../navigation/params' {
  interface RouteParams {
    'zoom-qr-screen': ScannerParams | undefined;
  }
}
