/*
 * Draws a still fleet overview: a score in a ring, and below it three ships with a bar and a
 * status each.
 */
import { Ship } from 'lucide-react';
import { accent } from '@/components/website/frame/accent';
import { Mockup } from './Mockup';

/**
 * The bar takes filled as its width in percent, so 62 covers 62% of the track; values belong
 * between 0 and 100, as nothing clips a longer bar. The colour is set per row and tints both icon
 * and bar.
 */
const SHIPS = [
  { name: 'M/V Pruva Yıldızı', status: 'Tam kadro', color: '#22c55e', filled: 100 },
  { name: 'M/T Poyraz', status: '2 belge 30 gün içinde doluyor', color: '#f59e0b', filled: 62 },
  { name: 'M/V Mavi Ufuk', status: '1 kontrat bitiyor', color: '#ef4444', filled: 38 },
];

/**
 * The 82 is plain text and not worked out from the ships, whose bars would average about 67.
 */
export const FleetHealth = () => (
  <Mockup>
    <div className="flex flex-col items-center pt-4 text-center">
      <span className="grid size-36 place-content-center rounded-full border-[#bae6fd] border-[10px]">
        <b className="font-black text-[44px] leading-[46px] tracking-[-1px]">82</b>
        <span className="font-bold text-[11px] text-slate-400 tracking-[.14em]">SKOR</span>
      </span>
      <b className="mt-5 text-[18px] leading-6">Filo Sağlığı</b>
      <span className="mt-1 text-slate-400">12 gemi · 214 personel · 3 kritik uyarı</span>
    </div>
    <ul className="mt-7 space-y-2.5">
      {SHIPS.map(({ name, status, color, filled }) => (
        <li key={name} className="rounded-2xl bg-white/5 p-4" style={accent(color)}>
          <span className="flex items-center gap-2.5 font-semibold">
            <Ship size={18} className="text-(--accent)" />
            {name}
          </span>
          <span className="mt-3 block h-1.5 rounded-full bg-white/8">
            <span className="block h-full rounded-full bg-(--accent)" style={{ width: `${filled}%` }} />
          </span>
          <span className="mt-2 block text-[13px] text-slate-400">{status}</span>
        </li>
      ))}
    </ul>
  </Mockup>
);
