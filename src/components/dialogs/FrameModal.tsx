import { Modal, type ModalProps, Platform, StyleSheet } from 'react-native';
import { KeyboardRoom } from '../frames/KeyboardRoom';
import { useFrameWidth } from '../frames/useFrameWidth';
import { useAlertInside, useIsAlertOpen } from './AlertLayer';
import { useModalTurn } from './useModalTurn';

interface FrameModalProps extends ModalProps {
  /** For dialogs that the phone's back button leaves open: a browser's user expects Escape to close them. */
  onEscape?: () => void;
}

/** A transparent modal that keeps to the app's column; its children draw the backdrop. */
export function FrameModal({ children, visible = true, onEscape, ...modalProps }: FrameModalProps) {
  const { isOpen, isShown, onShow } = useModalTurn(visible, useIsAlertOpen());
  const alert = useAlertInside(isShown);
  return (
    <ColumnModal
      {...(Platform.OS === 'web' && onEscape && { onRequestClose: onEscape })}
      {...modalProps}
      visible={isOpen}
      onShow={onShow}
    >
      {children}
      {alert}
    </ColumnModal>
  );
}

/** The same for the alert itself, which shows inside the others. */
export function AlertModal({ visible, children }: Pick<ModalProps, 'visible' | 'children'>) {
  const { isOpen } = useModalTurn(!!visible);
  return <ColumnModal visible={isOpen}>{children}</ColumnModal>;
}

function ColumnModal({ children, ...modalProps }: ModalProps) {
  const width = useFrameWidth();
  return (
    <Modal transparent statusBarTranslucent animationType="fade" {...modalProps}>
      <KeyboardRoom style={[styles.column, { width }]}>{children}</KeyboardRoom>
    </Modal>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center' },
});
