import { Environment } from 'app/config/environment/Environment';
import { safeDecodeUri } from 'app/utils/safeDecodeUri';

interface IImageRequest {
  url?: string;
  /** In device pixels. */
  width: number;
  height: number;
  blur?: number;
  fit?: 'cover' | 'contain' | 'fill';
}

/** The address of one of the service's static pictures in this size. Any other address is returned as it is. */
export function VelmoriStaticImageHandler({ url, width, height, blur = 0, fit = 'cover' }: IImageRequest) {
  const webRoot = `${Environment.APP_URL_WEB}/`;
  if (!url?.startsWith(`${webRoot}static`)) return url;

  const key = safeDecodeUri(url.slice(webRoot.length)).replaceAll('+', ' ');
  const edits = { resize: { width, height, fit }, ...(blur > 0 && { blur }) };
  return `${webRoot}images/${toBase64(JSON.stringify({ bucket: 'velmori-static', key, edits }))}`;
}

const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
