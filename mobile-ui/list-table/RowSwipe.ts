import { reducedMotion } from 'app/platform/reducedMotion';
import { Drag } from 'mobile-ui/sheet/Drag';
import { Animated, Easing, type PanResponderGestureState } from 'react-native';
import { COMMIT_DISTANCE } from './editingMeasures';

export interface ISwipeListeners {
  onSwipeStart?(): void;
  onSwipeMove?(): void;
  /** The finger has lifted. */
  onSwipeRelease?(): void;
  /** The row has come to rest after that. */
  onSwipeComplete?(): void;
  onRightButtonsOpenComplete?(): void;
  onRightButtonsCloseRelease?(): void;
  onRightButtonsCloseComplete?(): void;
  /** A commit has succeeded: the row stays collapsed until the list drops it. */
  onDeleteItem?(): void;
}

export type CommitJob = () => Promise<boolean>;

export interface IRowSwipeSettings extends ISwipeListeners {
  /** The width of all buttons together. */
  buttonsWidth: number;
  canStretch: boolean;
  /** Runs when the row is let go while it is stretched. Without it the row only stays open. */
  stretchJob: CommitJob | undefined;
}

/** What the row draws differently; everything that moves is an animated value. */
export interface IRowSwipeLook {
  isDragging?: boolean;
  isStretched?: boolean;
  /** Present from the start of a commit: the height from which the row collapses. */
  collapsesFrom?: number;
}

const DRAG_THRESHOLD = 10;
// A flick counts as if the finger had moved on for this long.
const MOMENTUM_MS = 120;
const SETTLE_MS = 250;
const STRETCH_MS = 200;

/** The movement of one swipeable row: it follows a finger, settles open or closed, and collapses for a commit. */
export class RowSwipe {
  /** The content's shift, negative to the left. */
  readonly pan = new Animated.Value(0);
  /** 1 while the last button lies over the others. */
  readonly stretch = new Animated.Value(0);
  readonly heightFactor = new Animated.Value(1);
  readonly drag = new Drag();

  private readonly settings: { readonly current: IRowSwipeSettings };
  private readonly onLook: (look: IRowSwipeLook) => void;
  private look: IRowSwipeLook = {};
  private size = { width: 0, height: 0 };
  private state: 'closed' | 'closing' | 'open' | 'committing' = 'closed';
  private dragStart = 0;

  constructor(settings: RowSwipe['settings'], onLook: RowSwipe['onLook']) {
    this.settings = settings;
    this.onLook = onLook;
    this.drag.set({
      wants: (gesture) => this.wants(gesture),
      start: () => this.start(),
      move: ({ dx }) => this.move(dx),
      end: ({ dx, vx }) => this.release(dx + vx * MOMENTUM_MS),
      cancel: () => this.cancel(),
    });
  }

  setSize(size: { width: number; height: number }) {
    this.size = size;
  }

  open(onRest?: () => void) {
    if (this.state === 'committing') return;
    this.state = 'open';
    glide(this.pan, -this.settings.current.buttonsWidth).start(({ finished }) => {
      if (!finished) return;
      this.settings.current.onRightButtonsOpenComplete?.();
      onRest?.();
    });
  }

  /** Called for every touch elsewhere. A closed row stays quiet, or it would report another row's buttons as closed. */
  recenter() {
    if (this.state === 'open' && !this.look.isDragging) this.close();
  }

  /** Slides the content out, collapses the row and only then runs the job. A job that fails brings the row back. */
  commit(job: CommitJob) {
    if (this.state === 'committing') return;
    this.state = 'committing';
    this.setStretched(true);
    this.show({ collapsesFrom: this.size.height });
    glide(this.pan, -this.size.width).start();
    // The job runs also when the row unmounts on the way: the person has asked for it and has seen the row go.
    glide(this.heightFactor, 0, SETTLE_MS, SETTLE_MS / 2).start(async () => {
      if (await job()) return this.settings.current.onDeleteItem?.();
      this.heightFactor.setValue(1);
      this.show({ collapsesFrom: undefined });
      this.close();
    });
  }

  /** For an unmounting row: without this the screen would go on believing that a row is open. */
  leave() {
    if (this.look.isDragging) this.settings.current.onSwipeRelease?.();
    if (this.state !== 'closed') this.settings.current.onRightButtonsCloseComplete?.();
  }

  private wants({ dx, dy }: PanResponderGestureState) {
    const isSideways = Math.abs(dx) > DRAG_THRESHOLD && Math.abs(dx) > Math.abs(dy);
    return isSideways && (this.state === 'open' || (dx < 0 && this.state !== 'committing'));
  }

  private start() {
    this.state = 'open';
    this.pan.stopAnimation((shift) => {
      this.dragStart = shift;
    });
    this.setStretched(false);
    this.show({ isDragging: true });
    this.settings.current.onSwipeStart?.();
  }

  private move(dx: number) {
    const { canStretch, buttonsWidth, onSwipeMove } = this.settings.current;
    const shift = Math.min(0, this.dragStart + dx);
    this.pan.setValue(shift);
    this.setStretched(canStretch && -shift > buttonsWidth + COMMIT_DISTANCE);
    onSwipeMove?.();
  }

  private release(aimedDx: number) {
    const { buttonsWidth, stretchJob, onSwipeRelease, onSwipeComplete } = this.settings.current;
    this.show({ isDragging: false });
    onSwipeRelease?.();

    if (this.look.isStretched && stretchJob) {
      this.commit(stretchJob);
      onSwipeComplete?.();
    } else if (-(this.dragStart + aimedDx) > buttonsWidth / 2) {
      this.open(onSwipeComplete);
    } else {
      this.close(onSwipeComplete);
    }
  }

  /** The system has ended the touch, not the user. So the row closes and no action runs. */
  private cancel() {
    this.show({ isDragging: false });
    this.settings.current.onSwipeRelease?.();
    this.close(this.settings.current.onSwipeComplete);
  }

  private close(onRest?: () => void) {
    this.state = 'closing';
    this.setStretched(false);
    this.settings.current.onRightButtonsCloseRelease?.();
    glide(this.pan, 0).start(({ finished }) => {
      if (!finished) return;
      this.state = 'closed';
      this.settings.current.onRightButtonsCloseComplete?.();
      onRest?.();
    });
  }

  private setStretched(isStretched: boolean) {
    if (isStretched === Boolean(this.look.isStretched)) return;
    this.show({ isStretched });
    glide(this.stretch, isStretched ? 1 : 0, STRETCH_MS).start();
  }

  private show(change: IRowSwipeLook) {
    this.look = { ...this.look, ...change };
    this.onLook(this.look);
  }
}

function glide(value: Animated.Value, toValue: number, duration = SETTLE_MS, delay = 0) {
  const time = reducedMotion.isOn() ? { duration: 0 } : { duration, delay };
  return Animated.timing(value, { toValue, ...time, easing: Easing.out(Easing.cubic), useNativeDriver: false });
}
