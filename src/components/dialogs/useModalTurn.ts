/** Whether a modal may open. Only iOS has it wait, in a file of its own. */
export const useModalTurn = (isWanted: boolean) => isWanted;
