import { Modal, type ModalProps, Platform, StyleSheet } from 'react-native';
import { KeyboardRoom } from '../frames/KeyboardRoom';
import { useFrameWidth } from '../frames/useFrameWidth';
import { useAlertInside } from './AlertLayer';
import { useModalTurn } from './useModalTurn';

interface FrameModalProps extends ModalProps {
  /** For dialogs that the phone's back button leaves open: a browser's user expects Escape to close them. */
  onEscape?: () => void;
}

/** A transparent modal that keeps to the app's column; its children draw the backdrop. */
export function FrameModal({ children, visible = true, onEscape, ...modalProps }: FrameModalProps) {
  const alert = useAlertInside(visible);
  return (
    <BareFrameModal
      visible={visible}
      {...(Platform.OS === 'web' && onEscape && { onRequestClose: onEscape })}
      {...modalProps}
    >
      {children}
      {alert}
    </BareFrameModal>
  );
}

/** The same for the alert itself, which shows inside the others. */
export function BareFrameModal({ children, visible = true, ...modalProps }: ModalProps) {
  const width = useFrameWidth();
  const isOpen = useModalTurn(visible);
  return (
    <Modal transparent statusBarTranslucent animationType="fade" {...modalProps} visible={isOpen}>
      <KeyboardRoom style={[styles.column, { width }]}>{children}</KeyboardRoom>
    </Modal>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center' },
});
