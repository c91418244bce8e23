const RATE = 8000; // samples a second

/** The address of a quiet tone, in place of a voice. */
export function tone(seconds: number) {
  const samples = Uint8Array.from(
    { length: RATE * seconds },
    (_, index) => 128 + 24 * Math.sin((index / RATE) * 2 * Math.PI * 330),
  );
  return URL.createObjectURL(new Blob([waveHeader(samples.length), samples], { type: 'audio/wav' }));
}

function waveHeader(length: number) {
  const head = new DataView(new ArrayBuffer(44));
  const write = (place: number, text: string) => {
    for (const [index, letter] of [...text].entries()) head.setUint8(place + index, letter.charCodeAt(0));
  };
  write(0, 'RIFF');
  head.setUint32(4, 36 + length, true);
  write(8, 'WAVEfmt ');
  head.setUint32(16, 16, true);
  head.setUint16(20, 1, true); // plain samples
  head.setUint16(22, 1, true); // one channel
  head.setUint32(24, RATE, true);
  head.setUint32(28, RATE, true);
  head.setUint16(32, 1, true);
  head.setUint16(34, 8, true); // bits
  write(36, 'data');
  head.setUint32(40, length, true);
  return head;
}
