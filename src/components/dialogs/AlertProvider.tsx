import { createContext, type ReactNode, useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AlertLayer } from './AlertLayer';
import { ModalAlert } from './ModalAlert';

/** Shows a message, as HTML, with one button; `onClose` runs once the alert has closed. */
export type ShowAlert = (message?: string, buttonText?: string, onClose?: () => void) => void;

interface AlertState {
  isOpen: boolean;
  message: string;
  buttonText: string;
}

const CLOSED: AlertState = { isOpen: false, message: '', buttonText: '' };

/** Of calls that follow each other this closely, only the last is shown. */
const BURST_MS = 300;

const noProvider: ShowAlert = () => {
  throw new Error('useAlert needs an AlertProvider above it');
};

export const AlertContext = createContext<ShowAlert>(noProvider);

export const useAlert = () => useContext(AlertContext);

export function AlertProvider({ children }: { children?: ReactNode }) {
  const { i18n } = useTranslation();
  // Nothing until the first alert: the start of the app needn't draw a closed one.
  const [alert, setAlert] = useState<AlertState>();
  const [{ showAlert, close }] = useState(() => {
    let timer: ReturnType<typeof setTimeout>;
    let afterClose: (() => void) | undefined;

    const showAlert: ShowAlert = (message, buttonText = '', onClose) => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        afterClose = onClose;
        setAlert({ isOpen: true, message: message || i18n.t('error.defaultErrorMessage'), buttonText });
      }, BURST_MS);
    };
    const close = () => {
      const then = afterClose;
      // A second press while the alert fades must not go back two screens.
      afterClose = undefined;
      setAlert(CLOSED);
      then?.();
    };
    return { showAlert, close };
  });

  return (
    <AlertContext.Provider value={showAlert}>
      <AlertLayer alert={alert && <ModalAlert {...alert} onClose={close} />} isAlertOpen={!!alert?.isOpen}>
        {children}
      </AlertLayer>
    </AlertContext.Provider>
  );
}
