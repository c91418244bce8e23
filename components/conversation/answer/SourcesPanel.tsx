/*
 * Lists the web pages behind an answer in a `FoldedPanel`: the title gives their number and a few
 * icons, the open panel a numbered link for each. Without sources nothing is drawn. The links are
 * `OutsideLink`s, which hand a clicked address to `openExternal` instead of letting the browser
 * follow it.
 */
import { ExternalLink, Globe } from 'lucide-react';
import { memo } from 'react';
import { Picture } from '@/components/ui/Picture';
import { tx } from '@/i18n/tx';
import type { AnswerSource } from '@/services/assistants/chatStreamNode';
import { addresses } from '@/services/settings';
import { OutsideLink } from '../OutsideLink';
import { FoldedPanel } from './FoldedPanel';
import { faviconUrl, sourceHost } from './sourceHost';

/**
 * Limits just the icons in the title: 8 sources show the number 8, five icons and, once unfolded,
 * eight rows.
 */
const SHOWN_FOLDED = 5;

/** The web pages that an answer rests on. */
export const SourcesPanel = memo(
  ({ sources = [] }: { sources?: readonly AnswerSource[] }) =>
    sources.length > 0 && (
      <FoldedPanel
        icon={<Globe aria-hidden className="size-4 shrink-0 text-blue-700 dark:text-blue-400" />}
        title={
          <>
            {tx('{sourcesSayisi} web kaynağı', { sourcesSayisi: sources.length })}
            <span className={`ml-1 flex ${addresses.favicons ? '[&>*+*]:-ml-[5px]' : 'gap-0.5'}`}>
              {sources.slice(0, SHOWN_FOLDED).map(({ url }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: one page may be named twice
                <Favicon key={index} url={url} size={16} />
              ))}
            </span>
          </>
        }
      >
        <ol className="space-y-1.5 px-2 pb-2">
          {sources.map((source, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: one page may be named twice
            <SourceRow key={index} number={index + 1} {...source} />
          ))}
        </ol>
      </FoldedPanel>
    ),
);

/**
 * `number` is the place in the given order, counted from 1. A page without a title shows its host
 * on both lines.
 */
const SourceRow = ({ number, url, title }: AnswerSource & { number: number }) => (
  <li>
    <OutsideLink
      href={url}
      className="flex items-center gap-3 rounded-xl px-2 py-1.5 text-ink hover:bg-surface-hover"
    >
      <span className="w-4 shrink-0 text-[12px] text-ink-sub tabular-nums">{number}</span>
      <Favicon url={url} size={18} />
      <span className="min-w-0 flex-1">
        <span className="block truncate font-medium text-[13px]/4.5">{title || sourceHost(url)}</span>
        <span className="block truncate text-[12px]/4 text-ink-sub">{sourceHost(url)}</span>
      </span>
      <ExternalLink aria-hidden className="size-3.5 shrink-0 text-ink-sub" />
    </OutsideLink>
  </li>
);

/**
 * The box has its size before the picture arrives, so nothing shifts. The globe that stands in is
 * 6 px smaller than the box: 10 in one of 16, 12 in one of 18. The ring sets icons apart where the
 * title lets them overlap.
 */
const Favicon = ({ url, size }: { url: string; size: number }) => (
  <span
    aria-hidden
    className="grid shrink-0 place-items-center overflow-hidden rounded bg-surface-hover text-ink-sub ring-2 ring-card"
    style={{ width: size, height: size }}
  >
    <Picture fromAnywhere src={faviconUrl(url)} className="size-full" fallback={<Globe size={size - 6} />} />
  </span>
);
