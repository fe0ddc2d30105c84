/** Holds the place of the audio and video player, which is still to come. */
export function Player(_props: { currentRoute: string }) {
  return null;
}
