import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import { isIndeterminateCallableError } from '@/services/assistants/answerRules';
import type { AnswerSource, ChatStreamNode } from '@/services/assistants/chatStreamNode';
import { followAnswer, isAnswerThere } from '@/services/assistants/followAnswer';
import { callFunction } from '@/services/backend/callFunction';
import {
  type ActionData,
  type AnswerProgress,
  type AssistantMessage,
  opensJobForm,
} from './assistantMessage';
import type { CompanyContext } from './companyContext';
import type { Work } from './StaffTalk';

const TIME_LIMIT = 150_000;
const HISTORY = 8;

export type Answer = { text?: string; actionData?: ActionData; sources?: readonly AnswerSource[] };

type Question = {
  message: string;
  /** What was said before it. */
  said: readonly AssistantMessage[];
  companyContext: CompanyContext;
};
/** Where its progress shows, and who looks. */
type Watched = { uid: string; answerId: string; work: Work };

/** Words that have come stay while a tool runs. */
const progressReader = () => {
  let text = '';
  return (node: ChatStreamNode): AnswerProgress => {
    if (node.status === 'streaming') text = node.text;
    return {
      text,
      activeTool: node.current_tool,
      completedTools: node.tools_history.map(({ name, input = '' }) => ({ name, input })),
    };
  };
};

/** Shows how far an answer has come. Its progress ends with the answer itself. */
function watchAnswer({ uid, answerId, work }: Watched, onSilence: () => Promise<boolean>) {
  let tell = (_: Answer) => {};
  const answered = new Promise<Answer>((resolve) => {
    tell = resolve;
  });
  const read = progressReader();
  const followed = followAnswer(
    { uid, conversation: 'keldo', messageId: answerId },
    {
      onProgress: (node) => (node.answer ? tell(JSON.parse(node.answer)) : work.show(read(node))),
      onSilence,
    },
  );
  work.signal.addEventListener('abort', followed.stop);
  return { answered, followed };
}

/** Asks the server, and shows how far the answer has come when somebody watches. */
export async function askKeldoAssistant(
  { message, said, companyContext }: Question,
  watched?: Watched,
): Promise<Answer> {
  const payload = {
    message,
    history: said.slice(-HISTORY).map(({ sender, text }) => ({ sender, text })),
    companyContext,
    dil: aktifDil(),
  };
  watched?.work.signal.throwIfAborted(); // a question counts against the allowance
  const ask = (more?: object) =>
    callFunction<Answer>('askKeldoAssistant', { ...payload, ...more }, TIME_LIMIT);
  if (!watched) return ask();

  // The call itself tells when nothing comes any more.
  const { answered, followed } = watchAnswer(watched, async () => false);
  try {
    // A line that breaks for a moment takes the call's answer along, but not the one in the progress.
    const streamId = { userId: watched.uid, messageId: watched.answerId };
    const answer = await Promise.race([ask({ streamId }), answered]);
    followed.end();
    return answer;
  } catch (error) {
    // A page that is loaded anew breaks its calls off as well, and will look for the answer.
    if (isIndeterminateCallableError(error)) followed.leave();
    else if (!watched.work.signal.aborted) followed.stop();
    throw error;
  }
}

/** Goes on with an answer whose page was loaded anew meanwhile. Null when it is lost. */
export async function resumeAnswer(watched: Watched): Promise<AssistantMessage | null> {
  if (!(await isAnswerThere({ ...watched, conversation: 'keldo', messageId: watched.answerId }))) return null;
  let giveUp = () => {};
  const lost = new Promise<null>((resolve) => {
    giveUp = () => resolve(null);
  });
  const { answered } = watchAnswer(watched, async () => {
    giveUp();
    return true;
  });
  const answer = await Promise.race([answered, lost]);
  return answer && messageOf(answer);
}

/** Answers with these come as a card; the text is for one that has none. */
const CARDS: Readonly<Record<string, string>> = {
  action_proposal: 'İlan oluşturma önerisi',
  fleet_analysis: 'Analiz hazır',
  critical_crew_alert: 'Analiz hazır',
  candidate_ranking: 'Analiz hazır',
};

export function messageOf(answer: Answer): AssistantMessage {
  const { text, actionData, sources = [] } = answer;
  const instead = Object.hasOwn(CARDS, actionData?.type ?? '') && CARDS[actionData!.type];
  if (instead)
    return {
      ...{ sender: 'ai', type: 'action_card', actionData, sources },
      text: text || actionData!.shortText || tx(instead),
    };
  const said = { sender: 'ai', type: 'text', sources } as const;
  if (opensJobForm(answer))
    return { ...said, actionData, text: text || actionData!.shortText || tx('Yeni ilan formu açılıyor...') };
  return { ...said, text: text || tx('Cevap alınamadı.') };
}
