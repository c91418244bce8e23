import { useEffect, useRef, useState } from 'react';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import { CrewRegister } from './register/CrewRegister';

/** The list is live: pulling it answers the finger and loads nothing. */
const REFRESH = 600;

export function CrewScreen() {
  useHead({ title: `${tx('Personel')} - Keldo` });
  const scroller = useRef<HTMLDivElement>(null);
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(setRefreshing, REFRESH, false);
    return () => clearTimeout(timer);
  }, [refreshing]);
  return (
    <CompanyScreen module="crew" waiting={tx('Personel verileri yükleniyor...')}>
      <PullToRefresh
        scroller={scroller}
        refreshing={refreshing}
        onRefresh={() => setRefreshing(true)}
        className="mx-(--bleed,0px) h-full [--bleed:0px]"
      >
        <main className="min-h-full bg-canvas text-ink">
          <div className="mx-auto max-w-[1280px] px-5 pt-[max(20px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,48px) lg:px-8 lg:pt-8">
            <CrewRegister />
          </div>
        </main>
      </PullToRefresh>
    </CompanyScreen>
  );
}
