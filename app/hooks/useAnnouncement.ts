import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { useIsScreenInFront } from './useIsScreenInFront';

/**
 * False around what stays mounted out of sight, such as a page while another one is shown: its texts wait until it is
 * shown itself.
 */
export const IsPageShown = createContext(true);

/**
 * Has a phone's screen reader say these texts as they appear, and again when they change, as soon as their screen is in
 * front. Each kind of `Text` does so by itself with the role "alert".
 */
export function useAnnouncement(...texts: ReactNode[]): void {
  const text = joinTexts(texts);
  const isInFront = useIsInFront();
  const said = useRef('');

  // A screen that opens may first show that its former load has failed. Its effects begin the new load, so a text that
  // was there before them is said only if it is still there after them.
  const [mayBeOld, setMayBeOld] = useState(text !== '');
  useEffect(() => setMayBeOld(false), []);

  useEffect(() => {
    if (mayBeOld || !isInFront || text === said.current) return;
    said.current = text;
    announce(text);
  }, [text, isInFront, mayBeOld]);
}

/**
 * Has a phone's screen reader say the title of a screen each time that the screen comes to the front. The navigators don't
 * tell the phone that another screen is there, so after a press it would say nothing, or only what happens to stand there.
 */
export function useSpokenTitle(title: string): void {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) announce(title);
  }, [title, isInFront]);
}

function useIsInFront(): boolean {
  const isPageShown = useContext(IsPageShown);
  return useIsScreenInFront() && isPageShown;
}

/**
 * Browsers read out the role "alert", and a dialog that takes the focus, by themselves. Phones do neither. The options are
 * for iPhones: each text waits for its turn, and the name of what takes the focus doesn't cut it off.
 */
export function announce(...texts: ReactNode[]): void {
  const text = joinTexts(texts);
  if (!text || Platform.OS === 'web') return;
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true, priority: 'high' });
}

/** Between two lines a voice pauses. */
const joinTexts = (parts: ReactNode[]) => parts.filter((part) => part && typeof part === 'string').join('\n');
