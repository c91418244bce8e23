// Wraps the app icon's PNG pictures into the containers that Windows and macOS read.

/** One PNG picture of 256 pixels as .ico. */
export function toIco(png256) {
  const head = Buffer.alloc(22);
  head.writeUInt16LE(1, 2); // kind: icon
  head.writeUInt16LE(1, 4); // pictures
  head.writeUInt16LE(1, 10); // planes; width and height stay 0, which means 256
  head.writeUInt16LE(32, 12); // bits per pixel
  head.writeUInt32LE(png256.length, 14);
  head.writeUInt32LE(head.length, 18);
  return Buffer.concat([head, png256]);
}

/** PNG pictures of 256, 512 and 1024 pixels as .icns. */
export function toIcns(png256, png512, png1024) {
  const entry = (type, content) => {
    const head = Buffer.alloc(8);
    head.write(type, 'latin1');
    head.writeUInt32BE(content.length + 8, 4);
    return Buffer.concat([head, content]);
  };
  return entry('icns', Buffer.concat([entry('ic08', png256), entry('ic09', png512), entry('ic10', png1024)]));
}
