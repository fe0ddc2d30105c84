/*
 * Wraps its children in a view that hears their touches bubble up and emits them on one emitter,
 * from which each subscriber gets only those that `detectClickIsOutside` places outside its own
 * view.
 */
import { Emitter } from 'app/utils/Emitter';
import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { detectClickIsOutside } from './detectClickIsOutside';
import { type IPressOutSide, type ITouchStart, PressOutSideContext } from './PressOutSideContext';

// In the browser a mouse counts as a finger.
const TOUCH_START = Platform.OS === 'web' ? 'onPointerDown' : 'onTouchStart';

/** Publishes every touch that starts inside it, so that a view can react to touches elsewhere. */
export function PressOutSideProvider({ children }: { children: ReactNode }) {
  // React calls the function on the first render only, so subscriptions survive later renders and
  // the context value stays the same object.
  const [touches] = useState(createTouches);
  const screenTouched = (event: ITouchStart) => touches.observer.emit('touch', event);

  return (
    <PressOutSideContext value={touches}>
      <View style={styles.screen} {...{ [TOUCH_START]: screenTouched }}>
        {children}
      </View>
    </PressOutSideContext>
  );
}

function createTouches(): IPressOutSide {
  const observer: IPressOutSide['observer'] = new Emitter();
  return {
    observer,
    subscribe(view, until, callback) {
      const unsubscribe = observer.on('touch', (event) => detectClickIsOutside(event, view) && callback());
      // A signal that has already aborted fires no further event, so the listener must go at once.
      if (until.aborted) unsubscribe();
      else until.addEventListener('abort', unsubscribe);
      return { unsubscribe };
    },
  };
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
