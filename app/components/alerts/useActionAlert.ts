import { useContext } from 'react';
import { AlertContext, type AlertContextValue } from './AlertContext';

export function useActionAlert(): AlertContextValue {
  const context = useContext(AlertContext);
  if (!context) throw new Error('useActionAlert should be used inside a AlertProvider');
  return context;
}
