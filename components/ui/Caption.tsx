import type { ReactNode } from 'react';

type CaptionProps = {
  /** "en" for English words: in Turkish their capitals would get dots, "CARRİER". */
  lang?: string;
  children: ReactNode;
};

const WITH_UNIT = /^(.*)( \(m{1,2}\))$/;

/** The small capitals over the fields of company forms: hand it to a field as its `label`. Units stay small. */
export function Caption({ lang, children }: CaptionProps) {
  const [, text = children, unit] = (typeof children === 'string' && WITH_UNIT.exec(children)) || [];
  return (
    <span lang={lang} className="font-bold text-[11px]/4 uppercase tracking-[.05em]">
      {text}
      {unit && <span className="normal-case">{unit}</span>}
    </span>
  );
}
