/*
 * Lists the pages an article draws on, as links where an address is known and as plain rows
 * otherwise. SourceName draws the inside of both.
 */
import { ExternalLink } from 'lucide-react';
import { OutsideLink } from '@/components/conversation/OutsideLink';
import type { NewsSource } from '@/services/news/newsItem';
import { decodeEntities } from '@/utils/text/decodeEntities';

/**
 * Further sources are left out without a notice.
 */
const MOST = 6;
/**
 * Shared by links and plain rows so that they line up.
 */
const ROW = 'flex items-start gap-3 py-3';

/**
 * Without sources the result is false, which React draws as nothing.
 */
export const Sources = ({ sources = [] }: { sources?: readonly NewsSource[] }) =>
  sources.length > 0 && (
    <section className="mt-8">
      <h2 className="text-h4">Kaynaklar</h2>
      <ul className="mt-2 divide-y divide-line">
        {sources.slice(0, MOST).map((source, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a list that never changes, and may name one page twice
          <li key={index}>
            {source.url ? (
              <OutsideLink href={source.url} className={`group ${ROW}`}>
                <SourceName {...source} />
              </OutsideLink>
            ) : (
              <div className={ROW}>
                <SourceName {...source} />
              </div>
            )}
          </li>
        ))}
      </ul>
    </section>
  );

/**
 * The underline on hover needs a parent with the class group, which only the link has. An empty
 * title falls back to the site, then to a general word.
 */
const SourceName = ({ title, site }: NewsSource) => (
  <>
    <ExternalLink aria-hidden className="mt-0.5 size-4 shrink-0 text-ink-sub" />
    <span className="min-w-0">
      <span className="line-clamp-2 font-medium text-[15px]/5 group-hover:underline">
        {decodeEntities(title || site || 'Kaynak')}
      </span>
      {site && <span className="mt-0.5 block text-[13px]/4.5 text-ink-sub">{site}</span>}
    </span>
  </>
);
