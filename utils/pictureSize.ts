/** To draw more takes seconds and gigabytes, however little the file weighs. */
export const MOST_POINTS = 40_000_000;
/** A JPEG's size stands behind what its camera has noted. */
export const BYTES_WITH_SIZE = 256 * 1024;

const textAt = (bytes: DataView, at: number, length: number) =>
  String.fromCharCode(...new Uint8Array(bytes.buffer, bytes.byteOffset + at, length));

/** Its size stands in the first frame head, behind segments of any length. */
function pointsOfJpeg(bytes: DataView): number {
  for (let at = 2; at + 9 <= bytes.byteLength; at += 2 + bytes.getUint16(at + 2)) {
    const mark = bytes.getUint8(at + 1);
    const isFrame = mark >= 0xc0 && mark <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(mark);
    if (isFrame) return bytes.getUint16(at + 5) * bytes.getUint16(at + 7);
  }
  return Number.POSITIVE_INFINITY; // nobody's camera notes so much
}

function pointsOfWebp(bytes: DataView): number {
  const kind = textAt(bytes, 12, 4);
  if (kind === 'VP8X') {
    const lowest24 = (at: number) => (bytes.getUint32(at, true) & 0xffffff) + 1;
    return lowest24(24) * lowest24(27);
  }
  if (kind === 'VP8L') {
    const sizes = bytes.getUint32(21, true);
    return ((sizes & 0x3fff) + 1) * (((sizes >>> 14) & 0x3fff) + 1);
  }
  return (bytes.getUint16(26, true) & 0x3fff) * (bytes.getUint16(28, true) & 0x3fff);
}

/** The largest of its parts: a photo in tiles tells the size of each, and its own. */
function pointsOfHeif(bytes: DataView): number {
  let most = 0;
  for (let at = 12; at + 16 <= bytes.byteLength; at++)
    if (bytes.getUint32(at) === 0x69737065 /* ispe */)
      most = Math.max(most, bytes.getUint32(at + 8) * bytes.getUint32(at + 12));
  return most;
}

/** How many points a picture has, by the first bytes of its file; 0 for what is none. */
export function pointsIn(file: Uint8Array): number {
  if (file.length < 32) return 0;
  const bytes = new DataView(file.buffer, file.byteOffset, file.byteLength);
  if (bytes.getUint32(0) === 0x89504e47) return bytes.getUint32(16) * bytes.getUint32(20);
  if (bytes.getUint16(0) === 0xffd8) return pointsOfJpeg(bytes);
  if (textAt(bytes, 0, 3) === 'GIF') return bytes.getUint16(6, true) * bytes.getUint16(8, true);
  if (textAt(bytes, 0, 4) === 'RIFF' && textAt(bytes, 8, 4) === 'WEBP') return pointsOfWebp(bytes);
  return textAt(bytes, 4, 4) === 'ftyp' ? pointsOfHeif(bytes) : 0;
}
