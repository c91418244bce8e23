import type { ReactNode } from 'react';
import { SkyWash } from '@/components/ui/SkyWash';

/** Who this is, and beside it on wide screens what can be done. */
export const ProfileColumns = ({ children }: { children: ReactNode }) => (
  <>
    <SkyWash />
    <div className="mx-auto grid max-w-[1280px] grid-cols-[minmax(0,1fr)] gap-4 px-5 pt-[max(24px,calc(env(safe-area-inset-top)+12px))] pb-(--foot,48px) lg:grid-cols-[300px_minmax(0,1fr)] lg:items-start lg:gap-6 lg:px-8 lg:pt-10 xl:grid-cols-[360px_minmax(0,760px)]">
      {children}
    </div>
  </>
);
