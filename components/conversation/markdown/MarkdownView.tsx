import { type ReactNode, useEffect, useMemo, useState } from 'react';

type Draw = (text: string) => ReactNode;
type MarkdownViewProps = {
  text: string;
  /** Of a paragraph, in pixels. Everything else keeps its proportion to it. */
  size?: number;
  /** The colour of the bar beside quotes goes into `--quote`, other wishes into variants: `[&_h2]:text-orange-500`. */
  className?: string;
};

/** Every element of a running text gets its place here. */
const PROSE = [
  'wrap-break-word leading-[1.65] text-ink [&>:first-child]:mt-0',
  '[&_:is(h1,h2,h3,h4,h5,h6)]:font-bold [&_:is(h1,h2,h3,h4,h5,h6)]:leading-[1.35] [&_:is(h1,h2,h3,h4,h5,h6)]:mt-[1.4em]',
  '[&_h1]:text-[calc(22em/17)] [&_h1]:tracking-[-.3px] [&_h2]:text-[calc(19em/17)] [&_h2]:tracking-[-.2px]',
  '[&_p]:mt-[.85em] [&_li]:mt-[.4em] [&_:is(ul,ol)]:mt-[.7em] [&_:is(ul,ol)]:pl-[1.35em]',
  '[&_ul]:list-disc [&_ol]:list-decimal [&_li]:marker:font-semibold [&_li]:marker:text-ink-sub',
  '[&_strong]:font-extrabold [&_a]:text-blue-600 dark:[&_a]:text-blue-400',
  '[&_blockquote]:mt-[1.2em] [&_blockquote]:border-(--quote,var(--color-violet-500)) [&_blockquote]:border-l-[3px] [&_blockquote]:pl-4 [&_blockquote]:text-ink-sub',
  '[&_hr]:my-[1.5em] [&_hr]:border-line',
  '[&_code]:rounded-md [&_code]:bg-surface-hover [&_code]:px-1.5 [&_code]:py-0.5 [&_code]:text-[.88em]',
  '[&_pre]:mt-[1em] [&_pre]:overflow-x-auto [&_pre]:rounded-xl [&_pre]:bg-surface-hover [&_pre]:p-4 [&_pre_code]:p-0',
  '[&_table]:mt-[1em] [&_table]:w-full [&_table]:min-w-75 [&_table]:table-fixed [&_table]:text-[calc(14em/17)]',
  '[&_:is(th,td)]:border-line [&_:is(th,td)]:border-b [&_:is(th,td)]:py-3 [&_:is(th,td)]:pl-3 [&_:is(th,td)]:text-right [&_:is(th,td)]:align-middle',
  '[&_:is(th,td):first-child]:pl-0 [&_:is(th,td):first-child]:text-left [&_th]:font-semibold [&_th]:text-ink-sub',
].join(' ');

/** Markdown that people or machines elsewhere have written: articles, briefings. Tags in it are text. */
export function MarkdownView({ text, size = 16, className = '' }: MarkdownViewProps) {
  const draw = useDrawMarkdown();
  const content = useMemo(() => draw?.(text), [draw, text]);
  return (
    <div aria-busy={!draw} className={`${PROSE} ${className}`} style={{ fontSize: size }}>
      {content}
    </div>
  );
}

let loaded: Draw | undefined;
const drawPlain: Draw = (text) => <p className="whitespace-pre-line">{text}</p>;

/** The parser is fetched with the first text; where that fails, the text is shown as it was written. */
function useDrawMarkdown() {
  const [draw, setDraw] = useState(() => loaded);
  useEffect(() => {
    if (loaded) return;
    import('./drawMarkdown').then(
      ({ drawMarkdown }) => {
        loaded = drawMarkdown;
        setDraw(() => drawMarkdown);
      },
      () => setDraw(() => drawPlain),
    );
  }, []);
  return draw;
}
