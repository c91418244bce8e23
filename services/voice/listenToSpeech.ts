/** What browsers have of it; TypeScript knows only the events. */
type Recogniser = EventTarget & {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  maxAlternatives: number;
  start: () => void;
  /** What was said before still counts. */
  stop: () => void;
  abort: () => void;
};
type Results = Event & { results: ArrayLike<ArrayLike<{ transcript: string }> & { isFinal: boolean }> };
type Platform = Partial<Record<'SpeechRecognition' | 'webkitSpeechRecognition', new () => Recogniser>>;

const recogniser = () => {
  const { SpeechRecognition, webkitSpeechRecognition } = globalThis as Platform;
  return SpeechRecognition ?? webkitSpeechRecognition;
};

/** False where nothing can listen or the user has refused it. Who was never asked is, when listening begins. */
export async function mayListen(): Promise<boolean> {
  if (!recogniser()) return false;
  const microphone = await navigator.permissions
    ?.query({ name: 'microphone' as PermissionName })
    .catch(() => null);
  return microphone?.state !== 'denied';
}

export type Listening = {
  /** What was said before is still handed over. */
  stop: () => void;
  /** Nothing more is handed over. */
  cancel: () => void;
};

type Listener = { onPhrase: (phrase: string) => void; onEnd: () => void };

/** Hands over what is said, phrase by phrase. `language` as in "tr-TR". Throws when it cannot begin. */
export function listenToSpeech(language: string, { onPhrase, onEnd }: Listener): Listening {
  const speech = new (recogniser()!)();
  Object.assign(speech, { lang: language, continuous: true, interimResults: false, maxAlternatives: 1 });
  const ended = new AbortController();
  const { signal } = ended;
  let taken = 0;
  speech.addEventListener(
    'result',
    (event) => {
      // Some browsers send the earlier ones again.
      const said = Array.from((event as Results).results).filter(({ isFinal }) => isFinal);
      for (const phrase of said.slice(taken)) onPhrase(phrase[0]?.transcript.trim() ?? '');
      taken = Math.max(taken, said.length);
    },
    { signal },
  );
  for (const type of ['end', 'error']) speech.addEventListener(type, onEnd, { signal });
  speech.start();
  return {
    stop: () => speech.stop(),
    cancel: () => {
      ended.abort();
      speech.abort();
    },
  };
}
