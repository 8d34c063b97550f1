import { useEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  Keyboard,
  Modal,
  type ModalProps,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { KeyboardRoom } from '../frames/KeyboardRoom';
import { useFrameWidth } from '../frames/useFrameWidth';
import { useAlertInside, useIsAlertInModal, useIsAlertOpen } from './AlertLayer';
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

/**
 * The same for the alert itself, which shows inside the others. On iOS it is a part of them then: a modal that closes
 * while another one stands on it would stay, unseen, and take every touch.
 */
export function AlertModal({ visible = false, children }: Pick<ModalProps, 'visible' | 'children'>) {
  const isPart = useIsAlertInModal() && Platform.OS === 'ios';
  const { isOpen } = useModalTurn(visible && !isPart);
  if (isPart) return visible && <ModalPart>{children}</ModalPart>;
  return <ColumnModal visible={isOpen}>{children}</ColumnModal>;
}

/** Covers what else is in the modal, for screen readers too. */
function ModalPart({ children }: Pick<ModalProps, 'children'>) {
  const part = useRef<View>(null);
  useEffect(() => {
    Keyboard.dismiss();
    if (part.current) AccessibilityInfo.sendAccessibilityEvent(part.current, 'focus');
  }, []);
  return (
    <View ref={part} accessibilityViewIsModal style={styles.part}>
      {children}
    </View>
  );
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
  // As high as the crosses of some dialogs, and drawn after them.
  part: { ...StyleSheet.absoluteFill, zIndex: 1 },
});
