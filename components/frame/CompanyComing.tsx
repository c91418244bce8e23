import { appIconAsset } from '@/components/ui/appIconAsset';

/** Stands where the company's area will, until it is known who is here. */
export const CompanyComing = () => (
  <div className="grid h-full place-content-center">
    <img src={appIconAsset.uri} alt="Keldo" width={72} height={72} className="rounded-2xl" />
  </div>
);
