/*
 * Draws the search row shared by the TalentPool and Reach pictures, with a span in place of an
 * input.
 */
import { Search } from 'lucide-react';
import type { ReactNode } from 'react';

/**
 * Children stand to the right of the field: TalentPool puts its button there, Reach passes none.
 */
type MockSearchProps = { query: string; children?: ReactNode };

export const MockSearch = ({ query, children }: MockSearchProps) => (
  <div className="flex gap-2">
    <span className="flex min-h-12 min-w-0 flex-1 items-center gap-2 rounded-xl border border-white/12 bg-[#020617]/60 px-3 text-[13px] min-[420px]:gap-3 min-[420px]:px-4 min-[420px]:text-[14px]">
      <Search size={18} className="shrink-0 text-slate-400" />
      <span className="truncate">{query}</span>
    </span>
    {children}
  </div>
);
