const DIRECTORY_END = 0x06054b50;
const END_LENGTH = 22;
const ENTRY_LENGTH = 46;

/** Bytes of everything in a packed workbook, as it says itself; 0 for a file of another kind. */
export function unpackedSize(bytes: Uint8Array): number {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const numberAt = (place: number) => (place + 4 <= bytes.length ? view.getUint32(place, true) : 0);
  let end = bytes.length - END_LENGTH;
  while (end >= 0 && numberAt(end) !== DIRECTORY_END) end--;
  if (end < 0) return 0;

  let size = 0;
  let entry = numberAt(end + 16);
  for (let left = view.getUint16(end + 10, true); left > 0 && entry + ENTRY_LENGTH <= end; left--) {
    // It stands in the directory and before the file itself, and one of them may lie.
    size += Math.max(numberAt(entry + 24), numberAt(numberAt(entry + 42) + 22));
    const texts = [28, 30, 32].map((place) => view.getUint16(entry + place, true));
    entry += texts.reduce((sum, length) => sum + length, ENTRY_LENGTH);
  }
  return size;
}
