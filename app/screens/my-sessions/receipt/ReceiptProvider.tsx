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
  return (
    <ReceiptContext value={{ generateReceipt }}>
      {children}
      <ReceiptSheet {...sheet} />
      {outcome && <ReceiptAlert outcome={outcome} onClose={closeOutcome} onBackToForm={reopenForm} />}
    </ReceiptContext>
  );
}
