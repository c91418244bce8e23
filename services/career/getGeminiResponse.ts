import { callFunction } from '@/services/backend/callFunction';
import { pause } from '@/utils/pause';
import type { SentDocument, SentFile } from './aiChat';
import type { HistoryTurn } from './buildChatHistory';
import type { requestFieldsOf } from './careerModels';
import type { MarketSummary } from './marketSnapshot';
import type { UserContext } from './userContext';

export type MentorRequest = {
  userMessage: string;
  history: readonly HistoryTurn[];
  userContext: UserContext | Record<string, never>;
  marketSnapshot: MarketSummary | null;
  images: readonly SentFile[];
  /** A voice clip in Base64. */
  audioBase64: string | null;
  /** Where the server shows its progress. */
  streamId: { userId: string; sessionId: string; messageId: string } | null;
  files: readonly SentDocument[];
  /** Lets the server ask several experts. */
  agentTeam: boolean;
} & ReturnType<typeof requestFieldsOf>;

/** What goes with a question: the seafarer, the market, files, the model. */
export type Enclosure = Partial<Omit<MentorRequest, 'userMessage' | 'history' | 'streamId'>>;

const DEFAULTS: Omit<MentorRequest, 'userMessage'> = {
  history: [],
  userContext: {},
  marketSnapshot: null,
  images: [],
  audioBase64: null,
  useDeepSeek: false,
  deepseekModel: 'deepseek-v4-flash',
  useMiniMax: false,
  minimaxModel: 'MiniMax-M3',
  streamId: null,
  files: [],
  agentTeam: false,
  chatTier: 'smart',
  useMiMo: false,
};
const TIME_LIMIT = 330_000;
const PAUSE = 1_500;
const LOST_LINE = /Network request failed|ECONNRESET/;

const BUSY = 'Keldo AI şu an yoğun vardiyada Kaptan. Birkaç saniye sonra tekrar deneyin. ⚓';
const OTHERWISE = 'Keldo AI vardiya değişiminde Kaptan, kısa bir süre sonra tekrar deneyin. 🔄';
/** The first that fits counts. */
const FAILURES: readonly { words?: RegExp; code: string; text: string }[] = [
  { words: /TIMEOUT|deadline/, code: 'functions/deadline-exceeded', text: BUSY },
  {
    words: /Network request failed|ECONNRESET|offline/,
    code: 'functions/unavailable',
    text: 'Bağlantıda dalgalanma var Kaptan. İnternet bağlantınızı kontrol edip tekrar deneyin. 📡',
  },
  {
    code: 'functions/unauthenticated',
    text: 'Oturum süreniz doldu Kaptan. Lütfen tekrar giriş yapın. 🔑',
  },
  {
    code: 'functions/invalid-argument',
    text: 'Mesaj formatında bir sorun var Kaptan. Daha kısa bir mesajla tekrar deneyin. 📝',
  },
  { code: 'functions/internal', text: BUSY },
];

/** `message` is for the seafarer, `code` the backend's own. */
class MentorError extends Error {
  override name = 'MentorError';
  readonly code: string;

  constructor(cause: unknown) {
    const { code = '', message = '' } = (cause ?? {}) as { code?: string; message?: string };
    const known = FAILURES.find((failure) => failure.words?.test(message) || failure.code === code);
    super(known?.text ?? OTHERWISE, { cause });
    this.code = code;
  }
}

const isWorthRetrying = ({ code, message = '' }: { code?: string; message?: string }) =>
  code === 'functions/unavailable' || LOST_LINE.test(message);

/** Has the mentor answer. With a `streamId` the answer comes there, and the result tells nothing more. */
export async function getGeminiResponse(
  given: Partial<MentorRequest> & Pick<MentorRequest, 'userMessage'>,
): Promise<unknown> {
  const request = { ...DEFAULTS, ...given };
  const ask = () => callFunction('getGeminiResponse', request, TIME_LIMIT);
  const askAgain = async (error: Error) => {
    // The server may have begun: a second request would answer twice.
    if (request.streamId || !isWorthRetrying(error)) throw error;
    await pause(PAUSE);
    return ask();
  };
  const result = await ask()
    .catch(askAgain)
    .catch((error) => {
      throw new MentorError(error);
    });
  const isAnswer = typeof result === 'object' && result !== null && 'text' in result;
  return isAnswer && !request.useDeepSeek ? result.text : result;
}
