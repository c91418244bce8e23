/*
 * Lays out the title, the actions and the figures. The figures come first in the markup, and on
 * the widest layout `order-last` moves them to the right for the eye only.
 */
import type { ReactNode } from 'react';
import { tx } from '@/i18n/tx';

/**
 * Below `md` the title's wrapper dissolves, so that `actions` can share its row.
 */
type CrewHeadProps = { figures: ReactNode; actions: ReactNode };

/** Phones see the figures first; wide screens have the title beside them. */
export const CrewHead = ({ figures, actions }: CrewHeadProps) => (
  <div className="mt-5 grid grid-cols-[minmax(0,1fr)] gap-5 lg:mt-6 xl:grid-cols-[minmax(0,1fr)_360px] xl:gap-x-6">
    <div className="xl:order-last">{figures}</div>
    <header className="items-center gap-x-2 cramped:flex cramped:flex-wrap cramped:gap-y-3 max-md:grid max-md:grid-cols-[minmax(0,1fr)_auto] md:flex md:flex-wrap md:justify-between md:gap-y-3 xl:relative xl:flex-col xl:flex-nowrap xl:items-start">
      <div className="max-md:contents">
        <h1 className="font-extrabold text-[20px]/7 tracking-[-.4px] lg:text-h2 xl:text-h1">
          {tx('Personel Listesi')}
        </h1>
        <p className="text-ink-sub text-sm max-md:col-span-2 max-md:row-start-2 lg:mt-1">
          {tx('Personel yönetimi ve takip')}
        </p>
      </div>
      {actions}
    </header>
  </div>
);
