import { tx, txk } from '@/i18n/tx';

/** What the reader calls the assistants' tools. */
export const TOOL_LABELS: Readonly<Record<string, string>> = {
  web_search: txk('Web araması'),
  spawn_subagent: txk('Uzman analiz'),
  match_jobs: txk('İlan taraması'),
  get_job_detail: txk('İlan detayı'),
  my_applications_status: txk('Başvuru kontrolü'),
  my_document_status: txk('Belge kontrolü'),
  my_exam_progress: txk('Sınav geçmişi'),
  salary_figures: txk('Maaş verileri'),
  next_rank_papers: txk('Üst rütbe belgeleri'),
  latest_news: txk('Güncel haberler'),
};

const known = (name: string) => (Object.hasOwn(TOOL_LABELS, name) ? TOOL_LABELS[name] : undefined);

export const toolLabel = (name: string | undefined) => (name ? tx(known(name) ?? name) : tx('Araç'));

const KINDS = { search: txk('Web araması'), subagent: txk('Uzman analiz') };

/** Of the tool that runs now: one that nobody knows goes by its kind, never by its name. */
export const liveToolLabel = (type: string, name: string | null | undefined) =>
  tx(known(name ?? '') ?? KINDS[type as keyof typeof KINDS] ?? txk('Araç çalışıyor'));

type Call = { name: string; sourceCount?: number };

/** "Web araması ×3": every label once, in the order of its first call. */
export function countedLabels(calls: readonly Call[]): string[] {
  const counts = new Map<string, number>();
  for (const { name } of calls) counts.set(toolLabel(name), (counts.get(toolLabel(name)) ?? 0) + 1);
  return [...counts].map(([label, count]) => (count > 1 ? `${label} ×${count}` : label));
}

/** "Web araması ×3 · İlan taraması · 8 kaynak" */
export function summaryOf(calls: readonly Call[]): string {
  const sources = calls.reduce((sum, { sourceCount = 0 }) => sum + sourceCount, 0);
  return [...countedLabels(calls), ...(sources > 0 ? [tx('{sayi} kaynak', { sayi: sources })] : [])].join(
    ' · ',
  );
}
