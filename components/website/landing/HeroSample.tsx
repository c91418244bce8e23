import { Check, Ship } from 'lucide-react';
import { DayShip } from './drawings/DayShip';

/** What awaits behind the sign-in, in one picture: a job, and the answer to it. */
export const HeroSample = () => (
  <div aria-hidden lang="tr" className="relative mx-auto hidden w-90 select-none lg:block">
    <div className="rounded-[32px] border border-white/14 bg-[#0b1a2a]/90 p-4 shadow-panel">
      <div className="flex items-center gap-3 px-1 pb-4">
        <span className="grid size-10 place-items-center rounded-xl bg-blue-600">
          <Ship className="size-5" />
        </span>
        <span className="grid gap-2">
          <span className="h-2.5 w-32 rounded-full bg-white/25" />
          <span className="h-2 w-20 rounded-full bg-white/12" />
        </span>
      </div>
      <div className="relative isolate overflow-hidden rounded-[22px] bg-white p-5 text-slate-900">
        <DayShip cargo="pipes" className="landing-fade-foot absolute inset-x-0 -top-8 -z-10" />
        <span className="absolute top-0 right-0 rounded-bl-2xl bg-orange-500 px-4 py-2 font-bold text-[11px] text-orange-950 tracking-[.05em]">
          YENİ
        </span>
        <p className="mt-32 text-h1 tabular-nums">$ 8,500</p>
        <p className="text-slate-600 text-sm">/ Ay</p>
        <p className="mt-3 text-h3">Uzak Yol Kaptanı</p>
        <p className="mt-3 flex gap-2 text-slate-600 text-sm">
          <span className="rounded-lg bg-slate-100 px-3 py-1.5">Tanker</span>
          <span className="rounded-lg bg-slate-100 px-3 py-1.5">Singapur</span>
        </p>
        <p className="mt-5 rounded-xl bg-blue-600 py-3 text-center font-semibold text-sm text-white">
          Başvur
        </p>
      </div>
      <div className="mt-4 flex gap-3 rounded-[22px] bg-white/12 p-4 opacity-50 blur-[2px]">
        <span className="size-11 rounded-xl bg-white/30" />
        <span className="grid flex-1 content-center gap-2">
          <span className="h-3 w-3/4 rounded-full bg-white/30" />
          <span className="h-2.5 w-1/2 rounded-full bg-white/20" />
        </span>
      </div>
    </div>
    <div className="landing-bounce absolute -right-8 bottom-11 xl:-right-28 flex items-center gap-3 rounded-2xl bg-white py-3.5 pr-5 pl-3.5 text-slate-900 shadow-panel">
      <span className="grid size-10 place-items-center rounded-full bg-emerald-600 text-white">
        <Check className="size-5" strokeWidth={3} />
      </span>
      <span>
        <span className="block font-bold text-sm">Tebrikler!</span>
        <span className="text-slate-600 text-section font-normal!">Mülakata davet edildin.</span>
      </span>
    </div>
  </div>
);
