/*
 * Draws the card of one tracked paper: what it is about, where it comes from, the days left and,
 * where they apply, a conflict note and a closing strip. The paper's status picks one entry of
 * VALIDITY_LOOKS, which colours the frame, icon, figure and strip alike, and its source picks the
 * badge. The card computes no dates; days and status arrive ready made and are turned into words
 * here.
 */
import { Check, FileText, TriangleAlert } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import type { Tone } from '@/components/ui/theme/tones';
import { runningOutText } from '@/utils/documents/runningOutText';
import type { TrackedPaper } from '@/utils/documents/trackPapers';
import { VALIDITY_LOOKS } from '../validityLooks';
import { CAME_BACK } from '../wallet/paperTexts';

/**
 * The Record type demands an entry for each source, so a new source in TrackedPaper does not
 * compile until it has a text and a tone.
 */
const SOURCES: Record<TrackedPaper['source'], [text: string, tone: Tone]> = {
  user: ['Yüklendi', 'neutral'],
  gemiadami: ['Gemiadamı', 'ok'],
  company: ['Şirket', 'blue'],
  registry: ['Resmi Kayıt', 'ok'],
};

/** One paper, with the days that are left where the eye runs down the column. */
export function TrackerCard({ paper }: { paper: TrackedPaper }) {
  // days carries three cases. null means the paper does not run out and shows "Süresiz"; a
  // negative number shows "Bitti" without a unit; zero or more shows the figure with "Gün" below
  // it, so a paper on its last day reads "0 Gün".
  const { about, title, source, isOfficial, number, days, date, status, conflict, cameBack } = paper;
  const look = VALIDITY_LOOKS[status];
  const [sourceText, sourceTone] = SOURCES[source];
  // An expired paper has negative days, so the sign is turned: -12 becomes "12 gün önce". The
  // assertion relies on an expired paper having a number of days. For the other statuses
  // runningOutText decides, and an empty result leaves the strip out.
  const strip = status === 'expired' ? `Süresi doldu — ${-days!} gün önce` : runningOutText(status, days);
  return (
    <Card as="li" padding="none" tone="framed" className={`flex flex-col overflow-hidden ${look.frame}`}>
      <div className="flex flex-1 cramped:flex-col gap-2.5 p-4 sm:gap-3.5">
        <span
          className={`grid cramped:hidden size-11 shrink-0 place-items-center rounded-xl ${status === 'valid' ? look.strip : look.icon}`}
        >
          <FileText aria-hidden className="size-5.5" />
        </span>
        <div className="min-w-0 flex-1">
          <p className="wrap-break-word line-clamp-3 cramped:line-clamp-none font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.04em]">
            <InItsLanguage text={about} />
          </p>
          <h3 className="wrap-break-word mt-1 line-clamp-2 cramped:line-clamp-none font-bold text-body/5.5">
            {title}
          </h3>
          {number && <p className="mt-0.5 text-ink-sub text-sm tabular-nums">No: {number}</p>}
          <div className="mt-2.5 flex flex-wrap items-center gap-2">
            <Badge tone={sourceTone}>{sourceText}</Badge>
            {cameBack && <Badge tone="danger">{CAME_BACK[cameBack]}</Badge>}
            {isOfficial && (
              <span className="flex items-center gap-1 font-semibold text-caption text-ok">
                <Check aria-hidden className="size-3.5" strokeWidth={3} /> Resmi
              </span>
            )}
          </div>
        </div>
        <div className="shrink-0 text-right cramped:text-left">
          {days === null ? (
            <Badge tone="ok">Süresiz</Badge>
          ) : (
            <>
              <p className={`font-extrabold text-h2/7 tabular-nums ${look.figure}`}>
                {days < 0 ? 'Bitti' : days}
              </p>
              {days >= 0 && <p className="text-caption text-ink-sub">Gün</p>}
            </>
          )}
          {date && <p className="mt-1 text-caption text-ink-sub tabular-nums">{date}</p>}
        </div>
      </div>
      {conflict && (
        <p className="mx-4 mb-3 flex gap-2 whitespace-pre-wrap rounded-xl bg-warn-soft px-3 py-2.5 font-medium text-[13px]/5 text-warn tabular-nums">
          <TriangleAlert aria-hidden className="mt-0.5 size-4 shrink-0" />
          {conflict}
        </p>
      )}
      {strip && (
        <p className={`px-4 py-2.5 font-semibold text-[13px]/5 tabular-nums ${look.strip}`}>{strip}</p>
      )}
    </Card>
  );
}

/**
 * The outer parentheses are a capturing group, which makes split keep the matched words in its
 * result; without them the English text would vanish from the card. "A Certificate of Competency
 * B" gives "A ", "Certificate of Competency" and " B", and the second test picks out the middle
 * part for its lang attribute. The pattern has no g flag, so test keeps no position from one part
 * to the next.
 */
const ENGLISH = /(Flag State Endorsement \(Panama, Liberia, Marshall|Certificate of Competency)/;

/** In capitals an English "i" would get its Turkish dot. */
const InItsLanguage = ({ text }: { text: string }) =>
  text.split(ENGLISH).map((part) =>
    ENGLISH.test(part) ? (
      <span key={part} lang="en">
        {part}
      </span>
    ) : (
      part
    ),
  );
