/** Speech needs no more: 4 KB a second. */
const BITS_PER_SECOND = 32_000;
/** File endings of what browsers record; the second is for older ones of Apple. */
const ENDINGS = { 'audio/webm': 'webm', 'audio/mp4': 'm4a', 'audio/ogg': 'ogg' };
const CHOICES = ['audio/webm;codecs=opus', 'audio/mp4'];

export type Recording = {
  /** Ends it. None when nothing was recorded. */
  stop: () => Promise<File | null>;
  cancel: () => void;
};

/** Starts to record. Fails when the microphone is missing or refused. */
export async function recordVoice(): Promise<Recording> {
  const sound = await navigator.mediaDevices.getUserMedia({ audio: true });
  const release = () => {
    for (const track of sound.getTracks()) track.stop(); // else the microphone's sign stays on
  };
  try {
    const mimeType = CHOICES.find((type) => MediaRecorder.isTypeSupported(type));
    const recorder = new MediaRecorder(sound, { mimeType, audioBitsPerSecond: BITS_PER_SECOND });
    const pieces: Blob[] = [];
    recorder.addEventListener('dataavailable', ({ data }) => pieces.push(data));
    const stopped = new Promise((resolve) => recorder.addEventListener('stop', resolve));
    recorder.start();
    const end = () => {
      if (recorder.state !== 'inactive') recorder.stop(); // it ends by itself when the microphone is unplugged
      release();
    };
    return {
      cancel: end,
      stop: async () => {
        end();
        await stopped;
        return asFile(pieces, recorder.mimeType);
      },
    };
  } catch (error) {
    release();
    throw error;
  }
}

/** Named after what it really is: other browsers go by that. */
function asFile(pieces: Blob[], recordedType: string) {
  const type = recordedType.split(';', 1)[0]!;
  const ending = ENDINGS[type as keyof typeof ENDINGS] ?? 'webm';
  const file = new File(pieces, `ses_${Date.now()}.${ending}`, { type });
  return file.size > 0 ? file : null;
}
