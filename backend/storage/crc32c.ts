const TABLE = Uint32Array.from({ length: 256 }, (_, n) => {
  let sum = n;
  for (let bit = 0; bit < 8; bit++) sum = sum & 1 ? (sum >>> 1) ^ 0x82f63b78 : sum >>> 1;
  return sum;
});

/** The server library deletes an upload whose answer lacks this sum: base64 of four big-endian bytes. */
export class Crc32c {
  private sum = 0xffffffff;

  update(bytes: Uint8Array): void {
    let sum = this.sum;
    for (const byte of bytes) sum = TABLE[(sum ^ byte) & 255]! ^ (sum >>> 8);
    this.sum = sum;
  }

  digest(): string {
    const out = Buffer.alloc(4);
    out.writeUInt32BE((this.sum ^ 0xffffffff) >>> 0);
    return out.toString('base64');
  }
}
