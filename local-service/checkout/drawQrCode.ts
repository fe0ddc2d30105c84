import { crc32, deflateSync } from 'node:zlib';
import { toQR } from 'toqr';

const PIXELS_PER_MODULE = 12;
const MARGIN_MODULES = 2;
const PNG_SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
/** The end of the PNG header: eight bits, grey, and the usual compression, filter and order of rows. */
const GREY = Buffer.from([8, 0, 0, 0, 0]);

/** The text as a QR code, in a PNG file. */
export function drawQrCode(text: string): Buffer {
  const modules = toQR(text);
  const count = Math.sqrt(modules.length);
  const size = (count + 2 * MARGIN_MODULES) * PIXELS_PER_MODULE;
  const moduleAt = (pixel: number) => Math.floor(pixel / PIXELS_PER_MODULE) - MARGIN_MODULES;
  const isDark = (x: number, y: number) => x >= 0 && x < count && !!modules[y * count + x];

  // Each row begins with its filter, 0 for none.
  const rows = Array.from({ length: size }, (_row, y) =>
    Buffer.from([0, ...Array.from({ length: size }, (_pixel, x) => (isDark(moduleAt(x), moduleAt(y)) ? 0 : 255))]),
  );
  const header = Buffer.concat([uint32(size), uint32(size), GREY]);
  return Buffer.concat([
    PNG_SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND'),
  ]);
}

function chunk(name: string, data: Buffer = Buffer.alloc(0)): Buffer {
  const named = Buffer.concat([Buffer.from(name), data]);
  return Buffer.concat([uint32(data.length), named, uint32(crc32(named))]);
}

function uint32(value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}
