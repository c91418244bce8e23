/*
 * Draws a still picture of a crew tournament: a heading with the prize, the standings and a
 * closing note, all from fixed text.
 */
import { Trophy } from 'lucide-react';
import { Mockup } from './Mockup';

/**
 * Kept in the order of the places, because the list shows them as they stand and sorts nothing.
 * The place is also the React key, so a shared place would need another key.
 */
const STANDINGS = [
  { place: '1.', medal: '#eab308', who: 'Pruva Yıldızı — İkinci Mühendis' },
  { place: '2.', medal: '#94a3b8', who: 'Mavi Ufuk — Güverte Lostromosu' },
  { place: '3.', medal: '#b45309', who: 'Poyraz — Birinci Zabit' },
];

/**
 * The medal colour goes in as an inline style because it comes from data.
 */
export const CrewTournament = () => (
  <Mockup>
    <div className="flex items-center gap-4">
      <span className="grid size-14 shrink-0 place-items-center rounded-2xl bg-[#eab308]/12 text-[#eab308]">
        <Trophy size={28} />
      </span>
      <span>
        <b className="block text-[18px] leading-6">Filo Turnuvası</b>
        <span className="font-semibold text-[#eab308]">Ödül: 1 maaş ikramiye</span>
      </span>
    </div>
    <ol className="mt-6 space-y-2.5">
      {STANDINGS.map(({ place, medal, who }) => (
        <li key={place} className="flex items-center gap-4 rounded-2xl bg-white/5 px-4 py-4">
          <b className="w-6 font-black text-[20px] tabular-nums" style={{ color: medal }}>
            {place}
          </b>
          <span className="text-[15px] text-slate-200">{who}</span>
        </li>
      ))}
    </ol>
    <span className="mt-6 flex justify-center rounded-xl bg-[#eab308]/12 px-4 py-3 text-center font-semibold text-[#eab308]">
      Turnuvayı siz açarsınız, gerisi otomatik
    </span>
  </Mockup>
);
