import { createContext, type ReactNode, useCallback, useContext, useEffect, useId, useState } from 'react';
import { Platform } from 'react-native';

interface Layer {
  alert: ReactNode;
  isAlertOpen: boolean;
  /** The modal in which the alert shows, if in any. */
  host?: string;
  /** Takes a modal to the top until the returned function is called. */
  enter: (modal: string) => () => void;
}

const LayerContext = createContext<Layer | null>(null);

interface AlertLayerProps {
  alert: ReactNode;
  isAlertOpen: boolean;
  children?: ReactNode;
}

/**
 * Draws the alert over everything else. While a modal is open that is only possible inside it: iOS opens no
 * second modal beside an open one, and a browser would draw the alert behind it.
 */
export function AlertLayer({ alert, isAlertOpen, children }: AlertLayerProps) {
  const [openModals, setOpenModals] = useState<string[]>([]);
  const enter = useCallback((modal: string) => {
    setOpenModals((open) => [...open, modal]);
    return () => setOpenModals((open) => open.filter((other) => other !== modal));
  }, []);

  // An open alert stays where it is for as long as that place is there. On iOS no modal opens over an alert: one that
  // comes after it has kept it from showing.
  const [host, setHost] = useState<string>();
  const topModal = openModals.at(-1);
  const hasPlace = host === undefined || openModals.includes(host);
  if (host !== topModal && !(isAlertOpen && hasPlace && Platform.OS !== 'ios')) setHost(topModal);

  return (
    <LayerContext.Provider value={{ alert, isAlertOpen, host, enter }}>
      {children}
      {host === undefined && alert}
    </LayerContext.Provider>
  );
}

export const useIsAlertOpen = () => !!useContext(LayerContext)?.isAlertOpen;
export const useIsAlertInModal = () => useContext(LayerContext)?.host !== undefined;

/** The alert, if it belongs into the modal that asks. */
export function useAlertInside(isShown: boolean): ReactNode {
  const layer = useContext(LayerContext);
  const enter = layer?.enter;
  const modal = useId();
  useEffect(() => (isShown ? enter?.(modal) : undefined), [enter, isShown, modal]);
  return layer?.host === modal ? layer.alert : null;
}
