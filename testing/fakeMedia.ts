import type { MediaEvents, MediaSource, OpenMedia } from 'app/platform/media/Media';

/** One opened file, which does only what a test lets it: `load(600)`, then `playFor(10)`. */
class FakeFile {
  isPlaying = false;
  isReleased = false;
  /** As iOS does during a phone call. */
  refusesToPlay = false;
  /** How long a seek takes. */
  seekMs = 0;
  currentTime = 0;
  rate = 1;
  private duration = 0;

  constructor(
    readonly source: MediaSource,
    readonly events: MediaEvents,
  ) {}

  load(duration: number) {
    this.duration = duration;
    this.events.onLoad(duration);
  }

  playFor(seconds: number) {
    if (!this.isPlaying || this.isReleased) return;
    this.currentTime = Math.min(this.duration, this.currentTime + seconds);
    this.events.onProgress(this.currentTime, this.duration);
    if (this.currentTime < this.duration) return;
    this.isPlaying = false;
    this.events.onEnd();
  }

  /** As the lock screen does. */
  switchFromOutside(isPlaying: boolean) {
    this.isPlaying = isPlaying;
    this.events.onPlayingChange(isPlaying);
  }
}

let files: FakeFile[] = [];

const open: OpenMedia = (source, events) => {
  const file = new FakeFile(source, events);
  files.push(file);
  const set = (fields: Partial<FakeFile>) => void Object.assign(file, fields);
  return {
    play() {
      if (file.refusesToPlay) throw new Error('The sound belongs to a phone call.');
      set({ isPlaying: true });
    },
    pause: () => set({ isPlaying: false }),
    async seek(currentTime) {
      if (file.seekMs > 0) await new Promise((resolve) => setTimeout(resolve, file.seekMs));
      set({ currentTime });
    },
    setRate: (rate) => set({ rate }),
    release: () => set({ isPlaying: false, isReleased: true }),
  };
};

/** Stands behind the audio and the video door in every test. */
export const fakeMedia = {
  doors: { openAudio: open, openVideo: open },

  /** The file that was opened last. */
  get file(): FakeFile {
    const last = files.at(-1);
    if (!last) throw new Error('No audio or video has been opened.');
    return last;
  },

  reset(): void {
    files = [];
  },
};
