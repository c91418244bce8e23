import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { rem } from '@/components/ui/theme/rem';

type Draw = (text: string) => ReactNode;
type MarkdownViewProps = {
  text: string;
  /** Of a paragraph, in pixels. Everything else keeps its proportion to it. */
  size?: number;
  /** The colour of the bar beside quotes goes into `--quote`, other wishes into variants: `[&_h2]:text-orange-500`. */
  className?: string;
};

/** Markdown that people or machines elsewhere have written: articles, briefings. Tags in it are text. */
export function MarkdownView({ text, size = 16, className = '' }: MarkdownViewProps) {
  const draw = useDrawMarkdown();
  const content = useMemo(() => draw?.(text), [draw, text]);
  return (
    <div aria-busy={!draw} className={`prose ${className}`} style={{ fontSize: rem(size) }}>
      {content}
    </div>
  );
}

let loaded: Draw | undefined;
/** The first text that is drawn has the parser compile its patterns, which takes ten times as long as the rest. */
const FIRST_TEXT = '## a\n\n> b **c** *d* [e](https://f.example)\n\n- g\n- h\n\n1. i\n2. j\n\nk';

/** For a screen that will show a text in any case. */
export async function preloadMarkdown() {
  if (!loaded) {
    const { drawMarkdown } = await import('./drawMarkdown');
    drawMarkdown(FIRST_TEXT);
    loaded = drawMarkdown;
  }
  return loaded;
}
const drawPlain: Draw = (text) => <p className="whitespace-pre-line">{text}</p>;

/** The parser is fetched with the first text; where that fails, the text is shown as it was written. */
function useDrawMarkdown() {
  const [draw, setDraw] = useState(() => loaded);
  useEffect(() => {
    if (draw) return; // not `loaded`: it may have come since this was drawn
    preloadMarkdown().then(
      (drawMarkdown) => setDraw(() => drawMarkdown),
      () => setDraw(() => drawPlain),
    );
  }, [draw]);
  return draw;
}
