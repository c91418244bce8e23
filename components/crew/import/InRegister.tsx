import { RefreshCw } from 'lucide-react';
import { tx } from '@/i18n/tx';

/** Nobody is added twice. */
export const InRegister = () => (
  <p className="mt-0.5 flex items-start gap-1.5 font-medium text-[13px]/5 text-accent-ink">
    <RefreshCw aria-hidden className="mt-[3px] size-3.5 shrink-0" />
    {tx('Personel listenizde kayıtlı, yalnızca yeni bilgiler alınacak')}
  </p>
);
