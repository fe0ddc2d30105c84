import { useContext } from 'react';
import { AppTrackingTransparencyContext, type AppTrackingTransparencyValue } from './AppTrackingTransparencyContext';

export function useAppTrackingTransparency(): AppTrackingTransparencyValue {
  const context = useContext(AppTrackingTransparencyContext);
  if (!context) throw new Error('useAppTrackingTransparency should be used inside a AppTrackingTransparencyProvider');
  return context;
}
