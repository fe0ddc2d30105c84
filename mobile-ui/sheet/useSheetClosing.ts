import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { ISheetProps, SheetCloseReason, SheetDismissReason } from './ISheetProps';

/** Remembers why the sheet is closing, so that `onClosed` is told once, with the reason. */
export function useSheetClosing(props: ISheetProps) {
  const { visible, inline, returnsWithScreen, dismissable = true, onDismiss, onClosed } = props;
  const asked = useRef<SheetDismissReason>(undefined);
  const isReportDue = useRef(false);
  const isMounted = useRef(false);

  function reportClosed(reason?: SheetCloseReason) {
    if (!isReportDue.current) return;
    isReportDue.current = false;
    onClosed?.(reason ?? asked.current ?? 'code');
  }
  const reportUnmounted = useEffectEvent(() => reportClosed(visible ? 'unmounted' : undefined));

  useEffect(() => {
    if (!visible) return;
    isReportDue.current = true;
    asked.current = undefined;
  }, [visible]);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      // A sheet that is mounted again by then has not gone: React only ran the effect twice.
      queueMicrotask(() => isMounted.current || reportUnmounted());
    };
  }, []);

  function askToClose(reason: SheetDismissReason) {
    if (!dismissable || !visible) return;
    asked.current = reason;
    onDismiss?.(reason);
  }

  // A link or a notification can open another screen at any moment.
  const navigation = useContext(NavigationContext);
  const onScreenLeft = useEffectEvent(() => askToClose('screen-left'));
  const staysOpen = inline || returnsWithScreen;
  useEffect(
    () => (staysOpen ? undefined : navigation?.addListener('blur', () => onScreenLeft())),
    [navigation, staysOpen],
  );

  return { askToClose, reportClosed };
}
