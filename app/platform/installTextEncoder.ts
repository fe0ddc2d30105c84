const LONE_SURROGATE = /[\ud800-\udfff]/gu;

class Utf8Encoder {
  readonly encoding = 'utf-8';

  encode(text = ''): Uint8Array {
    // The escapes of an address are the UTF-8 bytes of its text.
    const bytes = encodeURIComponent(text.replace(LONE_SURROGATE, '\ufffd')).match(/%..|./g) ?? [];
    return Uint8Array.from(bytes, (byte) =>
      byte.length > 1 ? Number.parseInt(byte.slice(1), 16) : byte.charCodeAt(0),
    );
  }
}

/** Makes sure that there is a global `TextEncoder`. A runtime's own is faster, and stays. */
export function installTextEncoder(): void {
  if (typeof globalThis.TextEncoder !== 'function') Object.assign(globalThis, { TextEncoder: Utf8Encoder });
}
