import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import type { AnswerSource, ChatStreamNode } from '@/services/assistants/chatStreamNode';
import { followAnswer } from '@/services/assistants/followAnswer';
import { callFunction } from '@/services/backend/callFunction';
import type { ActionData, AnswerProgress, AssistantMessage } from './assistantMessage';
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
type Watched = { uid: string; work: Work };

const newMessageId = () => `m_${Date.now()}_${Math.random().toString(36).slice(2, 8)}`;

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
  if (!watched) return callFunction<Answer>('askKeldoAssistant', payload, TIME_LIMIT);

  const { uid, work } = watched;
  const streamId = { userId: uid, messageId: newMessageId() };
  const read = progressReader();
  const followed = followAnswer(
    { uid, conversation: 'keldo', messageId: streamId.messageId },
    // The call itself tells when nothing comes any more.
    { onProgress: (node) => work.show(read(node)), onSilence: async () => false },
  );
  work.signal.addEventListener('abort', followed.stop);
  try {
    const answer = await callFunction<Answer>('askKeldoAssistant', { ...payload, streamId }, TIME_LIMIT);
    if (!work.signal.aborted) followed.end();
    return answer;
  } catch (error) {
    if (!work.signal.aborted) followed.stop(); // the server may be at work all the same
    throw error;
  } finally {
    work.signal.removeEventListener('abort', followed.stop);
  }
}

/** Answers with these come as a card; the text is for one that has none. */
const CARDS: Readonly<Record<string, string>> = {
  action_proposal: 'İlan oluşturma önerisi',
  fleet_analysis: 'Analiz hazır',
  critical_crew_alert: 'Analiz hazır',
  candidate_ranking: 'Analiz hazır',
};

export const opensJobForm = ({ actionData }: Answer) => actionData?.type === 'show_create_job_form';

export function messageOf(answer: Answer): AssistantMessage {
  const { text, actionData, sources = [] } = answer;
  const instead = Object.hasOwn(CARDS, actionData?.type ?? '') && CARDS[actionData!.type];
  if (instead)
    return {
      ...{ sender: 'ai', type: 'action_card', actionData, sources },
      text: text || actionData!.shortText || tx(instead),
    };
  const ofForm = actionData?.shortText || tx('Yeni ilan formu açılıyor...');
  return {
    ...{ sender: 'ai', type: 'text', sources },
    text: text || (opensJobForm(answer) ? ofForm : tx('Cevap alınamadı.')),
  };
}
