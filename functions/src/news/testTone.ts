const SECONDS = 30;
const SAMPLES_A_SECOND = 4000;
const HERTZ = 220;
const SILENCE = 128;
const LOUDNESS = 24;
const HEADER_BYTES = 44;

/** A quiet hum of half a minute as a data address: enough to try a player with. */
export function testTone(): string {
  const length = SECONDS * SAMPLES_A_SECOND;
  const file = Buffer.alloc(HEADER_BYTES + length);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20); // plain samples
  file.writeUInt16LE(1, 22); // of one channel
  file.writeUInt32LE(SAMPLES_A_SECOND, 24);
  file.writeUInt32LE(SAMPLES_A_SECOND, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write('data', 36);
  file.writeUInt32LE(length, 40);
  for (let at = 0; at < length; at++) {
    const wave = Math.sin((2 * Math.PI * HERTZ * at) / SAMPLES_A_SECOND);
    file[HEADER_BYTES + at] = Math.round(SILENCE + LOUDNESS * wave);
  }
  return `data:audio/wav;base64,${file.toString('base64')}`;
}
