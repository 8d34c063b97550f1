/** Whether a modal may open, and whether an alert can show in it. Only iOS has it wait, in a file of its own. */
export const useModalTurn = (isWanted: boolean, _isUnderAlert = false): ModalTurn => ({
  isOpen: isWanted,
  isShown: isWanted,
});

export interface ModalTurn {
  isOpen: boolean;
  isShown: boolean;
  /** For the modal's own `onShow`. */
  onShow?: () => void;
}
