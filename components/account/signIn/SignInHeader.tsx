import { appIconAsset } from '@/components/ui/appIconAsset';
import { tx } from '@/i18n/tx';
import { CompassRing } from './CompassRing';

export const SignInHeader = () => (
  <header className="text-center text-white">
    <span className="relative mx-auto grid size-[100px] place-items-center">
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
    <h1 className="mt-6 text-h2 font-extrabold md:text-h1">{tx('KELDO PORT')}</h1>
    <p className="mt-1 text-body text-sky-100">{tx('Denizciliğin Yeni Rotası')}</p>
  </header>
);
