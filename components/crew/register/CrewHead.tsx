import type { ReactNode } from 'react';
import { tx } from '@/i18n/tx';

type CrewHeadProps = { figures: ReactNode; actions: ReactNode };

/** Phones see the figures first; wide screens have the title beside them. */
export const CrewHead = ({ figures, actions }: CrewHeadProps) => (
  <div className="mt-5 grid grid-cols-[minmax(0,1fr)] gap-5 lg:mt-6 xl:grid-cols-[minmax(0,1fr)_372px] xl:gap-x-10">
    <div className="xl:order-last">{figures}</div>
    <header className="grid grid-cols-[minmax(0,1fr)_auto] items-center gap-x-2 cramped:flex cramped:flex-wrap cramped:gap-y-3 xl:flex xl:flex-col xl:items-start">
      <h1 className="font-extrabold text-[20px]/7 tracking-[-.4px] lg:text-h2 xl:text-h1">
        {tx('Personel Listesi')}
      </h1>
      <p className="col-span-2 row-start-2 text-ink-sub text-sm lg:mt-1">
        {tx('Personel yönetimi ve takip')}
      </p>
      {actions}
    </header>
  </div>
);
