import type { DisplayChatMessage } from './displayMessage';

const MATCHING = '⚓ Sana uygun ilanlar taranıyor...';
const DATA_LABELS: Readonly<Record<string, string | undefined>> = {
  get_job_detail: '📋 İlan detayı inceleniyor...',
  my_applications_status: '📨 Başvuruların kontrol ediliyor...',
  my_document_status: '📑 Belgelerinin süresi kontrol ediliyor...',
  my_exam_progress: '🎓 Sınav geçmişin inceleniyor...',
};
const HAS_FILES = /📎|\]\(https?:/;

function labelOf(question = '', { liveToolType, liveToolName }: Partial<DisplayChatMessage> = {}): string {
  if (liveToolType === 'search') return "🔍 Web'de güncel bilgi arıyor...";
  if (liveToolType === 'subagent') return '🤖 Uzman bir alt ajana danışıyor...';
  if (liveToolType === 'data') return DATA_LABELS[liveToolName ?? ''] ?? MATCHING;
  return HAS_FILES.test(question)
    ? '📄 Ekli belgeni/görseli inceliyorum, bu biraz sürebilir...'
    : 'Keldo mesajını inceliyor...';
}

const VARIANTS = { search: 'search', data: 'search', subagent: 'subagent' } as const;

/** What the mentor is doing. Until a tool runs the question tells it: its empty answer stands below it at once. */
export function liveStatusOf(messages: readonly DisplayChatMessage[]) {
  const last = messages.at(-1);
  const question = messages.findLast(({ sender }) => sender === 'user');
  return {
    label: labelOf(question?.text, last),
    variant: VARIANTS[last?.liveToolType as keyof typeof VARIANTS] ?? ('think' as const),
  };
}

/** The answer shows its own progress then. */
export const hasVisibleContent = (last: DisplayChatMessage | undefined) =>
  last !== undefined &&
  last.sender !== 'user' &&
  (`${last.text}${last.reasoningContent}`.trim() !== '' ||
    last.steps.some(({ text, tools }) => Boolean(text) || tools.length > 0));
