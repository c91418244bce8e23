/*
 * Turns an article's list of blocks into markup, in list order. `Block` picks the layout from
 * `type`, and that check also narrows the union, so each branch can read just the fields its kind
 * has. Tables and charts are handed to their own components; the remaining kinds are drawn here
 * with the shared `Paragraph` and `Marked` helpers.
 */
import type { ReactNode } from 'react';
import type { ArticleBlock } from './ArticleBlock';
import { ArticleChart } from './ArticleChart';
import { ArticleTable } from './ArticleTable';

type ArticleBlocksProps = { tag: string; blocks: readonly ArticleBlock[] };

export const ArticleBlocks = ({ tag, blocks }: ArticleBlocksProps) => (
  <div className="select-text">
    {blocks.map((block, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: constant texts, never reordered
      <Block key={at} tag={tag} block={block} />
    ))}
  </div>
);

/**
 * `tag` is used by the hero alone, so an article without a hero block shows no tag. The switch has
 * no default: a new kind in `ArticleBlock` needs its own case, or the function returns undefined
 * for it.
 */
function Block({ tag, block }: { tag: string; block: ArticleBlock }) {
  switch (block.type) {
    case 'hero':
      return (
        <header className="mb-6">
          <p className="mb-3 font-bold text-[12px] text-slate-400 uppercase leading-4 tracking-[.14em]">
            {tag}
          </p>
          <h1 className="text-balance font-bold text-[32px] leading-10 tracking-[-.2px]">{block.title}</h1>
          <p className="mt-4 text-pretty text-[16px] text-slate-400 leading-6">{block.subtitle}</p>
        </header>
      );
    // The width and height attributes let the browser know the proportions before the file
    // arrives, and `h-55` fixes the height, so the text below does not jump. An empty caption
    // leaves out the whole strip.
    case 'image':
      return (
        <figure className="mb-10 overflow-hidden rounded-2xl border border-white/10">
          <img
            src={block.imageUrl}
            alt=""
            width={760}
            height={220}
            className="h-55 w-full bg-white/5 object-cover"
          />
          {block.imageCaption && (
            <figcaption className="bg-white/5 px-4 py-2.5 text-center text-[13px] text-slate-400 italic leading-5">
              {block.imageCaption}
            </figcaption>
          )}
        </figure>
      );
    case 'section':
      return (
        <section className="mt-10">
          <h2 className="mb-2.5 text-balance font-bold text-[20px] leading-7">{block.title}</h2>
          <Paragraph>{block.content}</Paragraph>
        </section>
      );
    case 'subsection':
      return (
        <Marked title={block.title}>
          <Paragraph>{block.content}</Paragraph>
        </Marked>
      );
    // The item text is the key, so one list must not contain the same line twice.
    case 'list':
      return (
        <ul className="mt-5 space-y-3">
          {block.items.map((item) => (
            <li key={item} className="flex gap-3.5">
              <span aria-hidden className="mt-[9px] size-1.5 shrink-0 rounded-full bg-[#3b82f6]" />
              <Paragraph>{withTopic(item)}</Paragraph>
            </li>
          ))}
        </ul>
      );
    // The title has two uses: a visible heading, skipped when empty, and the accessible name of
    // the scrolling table.
    case 'table':
      return (
        <>
          {block.title && <Marked title={block.title} />}
          <ArticleTable name={block.title} {...block.tableData} />
        </>
      );
    // Two titles can appear: `block.title` as the heading above, and the chart data's own `title`
    // as the caption within the figure.
    case 'chart':
      return (
        <>
          {block.title && <Marked title={block.title} />}
          <ArticleChart {...block.chartData} />
        </>
      );
  }
}

/** Most items open with what they are about: "Zaman: …". */
function withTopic(item: string) {
  // For "Zaman: kısa", the match is at 5 and `end` is 6, so "Zaman:" turns bold and " kısa" keeps
  // its space. Without ": ", -1 + 1 gives 0 and nothing is bold. A time such as "10:30" does not
  // match, as no space follows.
  const end = item.indexOf(': ') + 1;
  return (
    <>
      <b className="font-semibold text-white">{item.slice(0, end)}</b>
      {item.slice(end)}
    </>
  );
}

const Paragraph = ({ children }: { children: ReactNode }) => (
  <p className="text-pretty text-[16px] text-slate-300 leading-6">{children}</p>
);

/** What belongs to the section above it, or names the figure below. */
const Marked = ({ title, children }: { title: string; children?: ReactNode }) => (
  <div className="mt-6 ml-4 border-[#3b82f6] border-l-[3px] pl-4">
    <h3 className="font-bold text-[#60a5fa] text-[18px] leading-[26px] not-last:mb-1">{title}</h3>
    {children}
  </div>
);
