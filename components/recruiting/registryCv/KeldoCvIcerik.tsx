/*
 * Draws a finished CV from top to bottom: the heading, a notice if the registry record is not
 * verified, the sections and a closing line with the date of production. The names, texts and
 * values in `cv` are shown as they come, and only the fixed sentences go through `tx`. Optional
 * parts of the heading vanish when empty. The notice depends on `dogrulamaYok` alone and the
 * sentence about missing content on the number of sections, so both can appear together. Sections
 * are keyed by `baslik`, so two of them must not share a title.
 */
import { BadgeCheck } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Notice } from '@/components/ui/Notice';
import { tx } from '@/i18n/tx';
import type { CvSection, RegistryCv } from './keldoCvUret';

/** Every section tells who vouches for it. */
export const KeldoCvIcerik = ({ cv }: { cv: RegistryCv }) => (
  <div className="space-y-6">
    <header>
      <h3 className="wrap-break-word font-extrabold text-h2">{cv.ad}</h3>
      <p className="mt-1 text-body text-ink-sub">
        {cv.rutbe}
        {cv.konum && ` · ${cv.konum}`}
      </p>
      {cv.musaitlik && <p className="mt-1 font-semibold text-ok text-sm">{cv.musaitlik}</p>}
      {cv.ozet && <p className="mt-3 whitespace-pre-line wrap-anywhere text-[15px]/6">{cv.ozet}</p>}
    </header>
    {cv.dogrulamaYok && (
      <Notice tone="danger">
        <span className="text-danger">
          {tx('Bu adayın Bakanlık gemiadamı kaydı doğrulanmadı. Aşağıdaki bilgiler adayın kendi beyanıdır.')}
        </span>
      </Notice>
    )}
    {cv.bolumler.length === 0 && (
      <p className="text-ink-sub text-sm">
        {tx('Aday henüz gemiadamı doğrulaması yapmamış ve iş deneyimi girmemiş. Gösterilecek bilgi yok.')}
      </p>
    )}
    {cv.bolumler.map((section) => (
      <Section key={section.baslik} section={section} />
    ))}
    <p className="text-caption text-ink-sub">
      {tx(
        'Bu özgeçmiş Keldo tarafından adayın doğrulanmış Bakanlık kaydından ve profil bilgilerinden üretilmiştir ({uretimTarihi}). İletişim bilgileri, görüşme talebi onaylandıktan sonra aday kartında açılır.',
        { uretimTarihi: cv.uretimTarihi },
      )}
    </p>
  </div>
);

/**
 * The badge follows `dogrulanmis` for the section as a whole, so registry data and the candidate's
 * own statements must not be mixed in one. Rows and items are independent of each other: a section
 * may have either or both. Rows are keyed by `etiket`, which therefore has to be unique within the
 * section. `minmax(0,1fr)` lets the column of values become narrower than its longest word, so
 * that long ones wrap instead of widening the box.
 */
const Section = ({ section: { baslik, dogrulanmis, satirlar, maddeler } }: { section: CvSection }) => (
  <section>
    <header className="mb-2 flex flex-wrap items-center justify-between gap-x-3 gap-y-1">
      <h4 className="min-w-0 font-bold text-[15px]/5">{baslik}</h4>
      {dogrulanmis ? (
        <Badge tag tone="ok" icon={BadgeCheck}>
          {tx('BAKANLIK KAYDI')}
        </Badge>
      ) : (
        <Badge tag tone="warn">
          {tx('ADAY BEYANI')}
        </Badge>
      )}
    </header>
    <div className="rounded-2xl border border-line bg-surface-hover px-4 py-3 text-sm">
      {satirlar && (
        <dl className="space-y-2">
          {satirlar.map(({ etiket, deger }) => (
            <div key={etiket} className="grid grid-cols-[128px_minmax(0,1fr)] gap-x-3">
              <dt className="text-ink-sub">{etiket}</dt>
              <dd className="wrap-anywhere font-semibold tabular-nums">{deger}</dd>
            </div>
          ))}
        </dl>
      )}
      {maddeler && (
        <ul className="space-y-2.5">
          {maddeler.map((madde, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two contracts may read the same
            <li key={at} className="wrap-anywhere whitespace-pre-wrap">
              {madde}
            </li>
          ))}
        </ul>
      )}
    </div>
  </section>
);
