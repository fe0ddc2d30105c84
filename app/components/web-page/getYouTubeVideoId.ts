const AFTER_LAST_MARKER = /^.*(?:youtu.be\/|v\/|u\/\w\/|embed\/|watch\?v=|&v=)([^#&?]*)/;
const ID_LENGTH = 11;

export function getYouTubeVideoId(url?: string | null): string | null {
  const candidate = url?.match(AFTER_LAST_MARKER)?.[1];
  return candidate?.length === ID_LENGTH ? candidate : null;
}
