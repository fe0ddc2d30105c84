export interface ReducedMotion {
  isOn(): boolean;
  subscribe(onChange: () => void): () => void;
}

const query = matchMedia('(prefers-reduced-motion: reduce)');

export const reducedMotion: ReducedMotion = {
  isOn: () => query.matches,
  subscribe(onChange) {
    query.addEventListener('change', onChange);
    return () => query.removeEventListener('change', onChange);
  },
};
