/*
 * Draws three mock pieces of the interface that `Features` sets as pictures next to its texts: an
 * expiry notice, a vacancy being created and a push message. Each goes through `Sample`, which
 * hides it from screen readers and stops text selection. Because of `aria-hidden`, nothing inside
 * may take the focus, so what looks like a button is a plain paragraph.
 */
import { Bell, ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';

/** Pieces of the product with made-up content. They answer to no press and stay Turkish. */
const Sample = ({ className = '', children }: { className?: string; children: ReactNode }) => (
  <div aria-hidden lang="tr" className={`select-none text-slate-900 ${className}`}>
    {children}
  </div>
);

/**
 * `grid-cols-1` gives a column that may shrink below its content's width, and `min-w-0` does the
 * same for the text beside the bell. With both, `truncate` shortens a long title instead of
 * letting it widen the card.
 */
export const ExpiryNotice = () => (
  <Sample className="grid min-h-37 grid-cols-1 content-center px-5">
    <div className="flex gap-3 rounded-[20px] bg-white p-4 shadow-panel">
      <span className="grid size-11 shrink-0 place-items-center rounded-xl bg-blue-600 text-white">
        <Bell className="size-5.5" />
      </span>
      <span className="min-w-0 flex-1 text-sm">
        <span className="flex justify-between text-caption text-slate-500">
          <b className="text-slate-900">Keldo</b>şimdi
        </span>
        <b className="mt-0.5 block truncate">Gemi Adamı Sağlık Raporu</b>
        <span className="block text-[13px] text-amber-800">⚠️ 12 gün içinde süresi doluyor</span>
      </span>
    </div>
  </Sample>
);

/**
 * `whitespace-nowrap` keeps the heading and the badge on one line each, so the `lg:max-xl` classes
 * win back room in that range with less padding and normal letter spacing.
 */
export const UrgentPost = () => (
  <Sample className="rounded-card bg-white p-5 shadow-panel lg:max-xl:p-4">
    <div className="flex items-center justify-between gap-2 whitespace-nowrap">
      <span className="font-bold text-[11px] text-slate-500 tracking-[.05em] lg:max-xl:tracking-normal">
        YENİ İLAN OLUŞTUR
      </span>
      <span className="landing-pulse rounded-full bg-red-600 px-2.5 py-1 font-bold text-[11px] text-white tracking-[.05em]">
        ACİL İLAN
      </span>
    </div>
    <p className="mt-4 text-h4">Uzakyol Birinci Zabit</p>
    <p className="text-slate-500 text-sm">Kutup Yıldızı • Dökme Yük</p>
    <p className="mt-4 flex items-baseline justify-between border-slate-200 border-t pt-4 text-sm">
      <span>
        Katılma: <b className="text-red-700">Hemen</b>
      </span>
      <b className="text-h4 tabular-nums lg:max-xl:text-sm">$7,500 / Ay</b>
    </p>
  </Sample>
);

/**
 * Announces the vacancy shown in `UrgentPost`: same rank, same firm, immediate joining. Change
 * those in both, or the two samples stop telling one story.
 */
export const PushNotice = () => (
  <Sample className="rounded-card bg-white p-5 shadow-panel lg:max-xl:p-4">
    <div className="flex items-center gap-2.5 text-section">
      <span className="grid size-7 place-items-center rounded-lg bg-[#0b2138] font-extrabold text-white">
        K
      </span>
      Keldo
      <span className="ml-auto font-normal text-slate-500">şimdi</span>
    </div>
    <p className="mt-3.5 font-bold">🚨 Acil İlan Yayınlandı!</p>
    <p className="truncate text-slate-600 text-sm">
      Uzakyol Birinci Zabit · İskenderun'dan hemen katılış · Kutup Yıldızı · Başvurmak için dokun
    </p>
    <p className="mt-4 flex items-center justify-center gap-1 rounded-xl bg-blue-600 py-3 font-semibold text-sm text-white">
      İlanı İncele & Başvur <ChevronRight className="size-4" />
    </p>
  </Sample>
);
