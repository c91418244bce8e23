import { Listeners } from '@/utils/Listeners';
import { sentencesOf } from '@/utils/text/sentencesOf';
import { generateNewsSpeech, type SpeechRequest } from './newsCalls';

export type Listening = {
  /** "device": its own voice reads, which knows neither place nor length. */
  mode: 'silent' | 'starting' | 'recording' | 'device';
  isPaused: boolean;
  /** Seconds. */
  position: number;
  duration: number;
};

const SILENT: Listening = { mode: 'silent', isPaused: false, position: 0, duration: 0 };
const RATE = 0.9;
/** After so long a device that has no voice and has said nothing will not speak. */
const PATIENCE = 4_000;

/** Reads one article aloud: by a recording from the backend, else with the device's own voice. */
export class SpeechReader {
  #state = SILENT;
  #listeners = new Listeners();
  #player: HTMLAudioElement | null = null;
  /** Held: browsers may forget to tell the end of one that nobody knows any more. */
  #utterances: SpeechSynthesisUtterance[] = [];
  /** What a stopped reading still tells is not heard. */
  #reading = 0;

  /** `onMute` hears that the device has no voice either. */
  constructor(private readonly onMute: () => void = () => {}) {}

  getState = () => this.#state;
  subscribe = this.#listeners.subscribe;

  async start(request: SpeechRequest) {
    if (this.#state.mode !== 'silent') return;
    const reading = ++this.#reading;
    this.#publish({ mode: 'starting' });
    const address = await generateNewsSpeech(request).catch(() => null);
    if (reading !== this.#reading) return;
    if (address) this.#play(address);
    else this.#speak(`${request.title}. ${request.summary}`);
  }

  stop = () => {
    this.#reading++;
    this.#player?.pause();
    this.#player?.removeAttribute('src'); // lets go of the file
    this.#player = null;
    globalThis.speechSynthesis?.cancel();
    this.#publish(SILENT);
  };

  togglePause = () => {
    const player = this.#player;
    if (!player) return;
    const isPaused = !this.#state.isPaused;
    if (isPaused) player.pause();
    else player.play().catch(() => {});
    this.#publish({ isPaused });
  };

  /** Forward, or back with a negative number of seconds. */
  skip = (seconds: number) => {
    const player = this.#player;
    if (!player) return;
    player.currentTime = Math.min(Math.max(0, player.currentTime + seconds), this.#state.duration);
    this.#publish({ position: player.currentTime });
  };

  #play(address: string) {
    const player = new Audio(address);
    this.#player = player;
    const isCurrent = () => this.#player === player;
    const follow = () => {
      const duration = Number.isFinite(player.duration) ? player.duration : 0;
      if (isCurrent()) this.#publish({ position: player.currentTime, duration });
    };
    const end = () => isCurrent() && this.stop();
    player.addEventListener('loadedmetadata', follow);
    player.addEventListener('timeupdate', follow);
    player.addEventListener('ended', end);
    player.addEventListener('error', end);
    this.#publish({ mode: 'recording' });
    // A pause while the recording still loads ends the promise, not the listening.
    player.play().catch((error) => error?.name === 'AbortError' || end());
  }

  /** Sentence by sentence: some voices fall silent after a quarter of a minute. */
  #speak(text: string) {
    const voice = globalThis.speechSynthesis;
    const reading = this.#reading;
    const isCurrent = () => reading === this.#reading;
    const end = () => isCurrent() && this.stop();
    const giveUp = () => {
      if (!isCurrent()) return;
      this.stop();
      this.onMute();
    };
    if (!voice) return giveUp();
    this.#publish({ mode: 'device' });
    this.#utterances = sentencesOf(text).map((sentence) => {
      const utterance = new SpeechSynthesisUtterance(sentence);
      utterance.lang = 'tr-TR';
      utterance.rate = RATE;
      utterance.onerror = end;
      return utterance;
    });
    const [first] = this.#utterances;
    let isHeard = false;
    first!.onstart = () => {
      isHeard = true;
    };
    first!.onerror = giveUp; // many devices offer speech and have no voice; some do not even tell
    setTimeout(() => isHeard || voice.getVoices().length > 0 || giveUp(), PATIENCE);
    this.#utterances.at(-1)!.onend = end;
    for (const utterance of this.#utterances) voice.speak(utterance);
  }

  #publish(change: Partial<Listening>) {
    this.#state = { ...this.#state, ...change };
    this.#listeners.tell();
  }
}
