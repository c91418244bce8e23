import type { ReactNode } from 'react';
import { Spinner } from '@/components/ui/Spinner';
import type { Language } from '../interviewTexts';
import { Stage } from './Stage';

type WaitingProps = { title: string; lang?: Language; children?: ReactNode };

export const Waiting = ({ title, lang, children }: WaitingProps) => (
  <Stage>
    <div role="status" lang={lang} className="m-auto grid justify-items-center gap-2 pb-18 text-center">
      <Spinner className="mb-4 size-10 text-sky-400" />
      <p className="font-bold text-h4">{title}</p>
      {children}
    </div>
  </Stage>
);
