import type { ReactNode } from 'react';
import { accent } from './accent';

type NoteBoxProps = { color: string; children: ReactNode };

/** What a reader of the section must not overlook. */
export function NoteBox({ color, children }: NoteBoxProps) {
  return (
    <div
      className="rounded-r-lg border-(--accent) border-l-[3px] bg-(--accent)/8 px-4 py-3 text-[13px] text-slate-300 leading-5"
      style={accent(color)}
    >
      {children}
    </div>
  );
}
