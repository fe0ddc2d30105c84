import { PanResponder, type PanResponderGestureState } from 'react-native';

interface IDragListener {
  wants(gesture: PanResponderGestureState): boolean;
  start?(): void;
  move(gesture: PanResponderGestureState): void;
  end(gesture: PanResponderGestureState): void;
  cancel(): void;
}

/** One PanResponder for a component's whole life: one made anew at each render would forget a drag under way. */
export class Drag {
  private listener?: IDragListener;

  readonly handlers = PanResponder.create({
    onMoveShouldSetPanResponder: (_, gesture) => this.listener?.wants(gesture) ?? false,
    onPanResponderGrant: () => this.listener?.start?.(),
    onPanResponderMove: (_, gesture) => this.listener?.move(gesture),
    onPanResponderRelease: (_, gesture) => this.listener?.end(gesture),
    onPanResponderTerminate: () => this.listener?.cancel(),
  }).panHandlers;

  set(listener: IDragListener) {
    this.listener = listener;
  }
}
