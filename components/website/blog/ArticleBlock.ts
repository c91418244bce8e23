import type { LucideIcon } from 'lucide-react';

/** One piece of an article, drawn by `ArticleBlocks` in the order of the list. */
export type ArticleBlock =
  | { type: 'hero'; title: string; subtitle: string }
  | { type: 'image'; imageUrl: string; imageCaption: string }
  | { type: 'section' | 'subsection'; title: string; content: string }
  | { type: 'list'; items: readonly string[] }
  | { type: 'table'; title: string; tableData: TableData }
  | { type: 'chart'; title: string; chartData: ChartData };

export type TableData = { headers: readonly string[]; rows: readonly (readonly string[])[] };
export type ChartData = {
  labels: readonly string[];
  /** One per label, above 0. */
  values: readonly number[];
  title: string;
  icon: { symbol: LucideIcon; color: string };
};
