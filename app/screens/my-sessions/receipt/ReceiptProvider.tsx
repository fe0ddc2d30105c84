import { useIsFocused } from '@react-navigation/native';
import { createContext, type ReactNode, useContext } from 'react';
import { ReceiptAlert } from './ReceiptAlert';
import { ReceiptSheet } from './ReceiptSheet';
import { type ReceiptRequest, useReceipt } from './useReceipt';

const ReceiptContext = createContext<{ generateReceipt: (request: ReceiptRequest) => unknown }>({
  generateReceipt() {},
});

export const useReceiptMySessionsContext = () => useContext(ReceiptContext);

/** One form and one alert for the cards of both lists. */
export function ReceiptProvider({ children }: { children: ReactNode }) {
  const { generateReceipt, sheet, outcome, closeOutcome, reopenForm } = useReceipt();
  // The alert lies over the whole app, and would cover the chat that it opens.
  const isFocused = useIsFocused();
  return (
    <ReceiptContext value={{ generateReceipt }}>
      {children}
      <ReceiptSheet {...sheet} />
      {outcome && isFocused && <ReceiptAlert outcome={outcome} onClose={closeOutcome} onBackToForm={reopenForm} />}
    </ReceiptContext>
  );
}
