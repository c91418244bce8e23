import type { ReactNode } from 'react';

/** A picture of the product, made of the real pieces' shapes: nothing in it answers to a press. */
export const Mockup = ({ children }: { children: ReactNode }) => (
  <div
    aria-hidden
    className="select-none rounded-[28px] border border-white/12 bg-[#0f172a]/70 p-4 text-[14px] leading-5 min-[1000px]:p-6"
  >
    {children}
  </div>
);
