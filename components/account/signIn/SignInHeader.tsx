import { appIconAsset } from '@/components/ui/appIconAsset';
import { tx } from '@/i18n/tx';
import { CompassRing } from './CompassRing';

export const SignInHeader = () => (
  <header className="low:flex low:items-center low:justify-center low:gap-7 text-center text-white low:text-left cramped:gap-3!">
    <span className="relative mx-auto grid size-[100px] low:mx-0 cramped:-mx-2! cramped:scale-75 shrink-0 place-items-center">
      <CompassRing />
      <img
        src={appIconAsset.uri}
        alt=""
        width={100}
        height={100}
        fetchPriority="high"
        className="size-[100px] rounded-[26px] border border-white/20 object-contain shadow-[0_20px_40px_-12px_rgba(2,20,40,.7)]"
      />
    </span>
    <div className="mt-6 low:mt-0">
      <h1 className="font-extrabold text-h2 cramped:text-h3 md:text-h1">{tx('KELDO PORT')}</h1>
      <p className="mt-1 text-body text-sky-100">{tx('Denizciliğin Yeni Rotası')}</p>
    </div>
  </header>
);
