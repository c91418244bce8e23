import type { LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { accent } from './accent';
import { DepthLines } from './DepthLines';

type IntroProps = { icon: LucideIcon; color: string; heading: string; children: ReactNode };

/** Opens a public page: what it is about, in one symbol, one heading and a sentence or two. */
export function Intro({ icon: Icon, color, heading, children }: IntroProps) {
  return (
    <div className="mb-8" style={accent(color)}>
      <DepthLines />
      <span className="mb-5 grid size-16 place-items-center rounded-[20px] bg-(--accent)/10 text-(--accent)">
        <Icon size={32} aria-hidden />
      </span>
      <h1 className="text-balance font-black text-[32px] leading-10 tracking-[-.2px] [word-spacing:.06em]">
        {heading}
      </h1>
      <p className="mt-3 text-pretty text-[16px] text-slate-400 leading-6">{children}</p>
    </div>
  );
}
