/**
 * Makes a WAV file in memory by arithmetic alone. sampleVoice fills one byte per sample, then puts
 * the 44-byte header in front, which states the sample count.
 */
const RATE = 8000; // samples a second
const SYLLABLE = 0.19; // seconds

/** A wave file that hums like somebody who tells something, in place of a voice. */
export function sampleVoice(seconds: number): Buffer {
  const samples = Buffer.alloc(RATE * seconds);
  let phase = 0;
  for (let index = 0; index < samples.length; index++) {
    const time = index / RATE;
    const syllable = Math.floor(time / SYLLABLE);
    const pitch = 150 + 28 * Math.sin(syllable * 2.4) - 6 * (time % 3);
    // Summing the phase keeps the wave unbroken when the pitch jumps between syllables.
    phase += (2 * Math.PI * pitch) / RATE;
    const isPause = syllable % 9 === 8;
    const loudness = isPause ? 0 : Math.sin(Math.PI * ((time / SYLLABLE) % 1));
    const sound = Math.sin(phase) + 0.5 * Math.sin(2 * phase) + 0.25 * Math.sin(3 * phase);
    // Silence is 128 in eight-bit samples. The swing stays within 26 × 1.75 = 45.5, so no byte
    // wraps.
    samples[index] = 128 + 26 * loudness * sound;
  }
  return Buffer.concat([header(samples.length), samples]);
}

function header(length: number): Buffer {
  const head = Buffer.alloc(44);
  head.write('RIFF');
  head.writeUInt32LE(36 + length, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20); // plain samples
  head.writeUInt16LE(1, 22); // one channel
  head.writeUInt32LE(RATE, 24);
  head.writeUInt32LE(RATE, 28);
  head.writeUInt16LE(1, 32);
  head.writeUInt16LE(8, 34); // bits
  head.write('data', 36);
  head.writeUInt32LE(length, 40);
  return head;
}
