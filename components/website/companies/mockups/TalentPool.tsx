/*
 * Draws a still search in the candidate pool: a query row on top and below it one card per
 * candidate, each ending in an invitation. The rank in the query and the one on the cards are
 * separate fixed texts, so they have to be changed together to keep the picture believable.
 */
import { CircleCheck } from 'lucide-react';
import { MockSearch } from './MockSearch';
import { Mockup } from './Mockup';

/**
 * The flag gonderildi picks how a card ends: false gives the white pill that offers an invitation,
 * true the green one with a check mark that confirms it. Here the first two are open and the third
 * is done, so both states are seen.
 */
const CANDIDATES = [
  { initials: 'EK', name: 'Emre K.', gonderildi: false },
  { initials: 'SA', name: 'Selin A.', gonderildi: false },
  { initials: 'MÇ', name: 'Murat Ç.', gonderildi: true },
];

/**
 * Both pills share the same minimum height.
 */
export const TalentPool = () => (
  <Mockup>
    <MockSearch query="Baş Mühendis (Chief Engineer)">
      <span className="grid place-items-center rounded-xl bg-[#047857] px-4 min-[420px]:px-5 font-bold text-[13px] tracking-wide">
        ARA
      </span>
    </MockSearch>
    <ul className="mt-3 space-y-3">
      {CANDIDATES.map(({ initials, name, gonderildi }) => (
        <li key={name} className="rounded-2xl bg-white/5 p-4">
          <div className="flex items-center gap-3">
            <span className="grid size-11 shrink-0 place-items-center rounded-full bg-emerald-500/15 font-bold text-emerald-300">
              {initials}
            </span>
            <span className="min-w-0 flex-1">
              <b className="block">{name}</b>
              <span className="text-[13px] text-slate-400">Baş Mühendis</span>
            </span>
            <span className="shrink-0 rounded-full bg-emerald-500/15 px-2.5 py-1 font-semibold text-[12px] text-emerald-300 leading-4">
              İşe müsait
            </span>
          </div>
          {gonderildi ? (
            <span className="mt-3.5 flex min-h-10 items-center justify-center gap-2 rounded-xl bg-[#d1fae5] font-semibold text-[#047857]">
              <CircleCheck size={17} />
              Davet gönderildi
            </span>
          ) : (
            <span className="mt-3.5 flex min-h-10 items-center justify-center rounded-xl bg-white font-semibold text-slate-900">
              Görüşmeye davet et
            </span>
          )}
        </li>
      ))}
    </ul>
  </Mockup>
);
