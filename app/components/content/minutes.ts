export const roundUpToMinutes = (seconds = 0) => Math.ceil(seconds / 60);

export function parseMinutes(seconds?: number): { min: number; sec: number } {
  const whole = Math.floor(seconds || 0);
  return { min: Math.floor(whole / 60), sec: whole % 60 };
}
