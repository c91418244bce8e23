import {
  BriefcaseBusiness,
  CalendarClock,
  Clock,
  FileCheck2,
  Ship,
  TrendingUp,
  TriangleAlert,
  Users,
} from 'lucide-react';
import { useCompanyJobs, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { StatTile } from '@/components/ui/figures/StatTile';
import { tx } from '@/i18n/tx';
import { byContractLength } from '@/utils/crew/fleetFigures';
import { isPublished } from '@/utils/jobs/postFacts';
import type { AnalysisProps, ListedMember } from './analyse';
import { healthLook } from './healthLook';

export function Figures({ analysis, onOpen }: AnalysisProps) {
  const { crew, critical, ends, papers, figures } = analysis;
  const { totalCrew, activeCrew, onLeaveCrew, avgContractMonths, systemHealth } = figures;
  const { expiring30, expiring90, warning } = papers;
  const { items: ships } = useCompanyShips();
  const { items: jobs } = useCompanyJobs();
  const activeJobCount = jobs.filter(isPublished).length;
  const health = healthLook(systemHealth);
  /** A figure without anybody behind it leads nowhere. */
  const list = (title: string, people: readonly ListedMember[]) =>
    people.length > 0 ? () => onOpen(title, people) : undefined;
  return (
    <div className="grid grid-cols-2 gap-3 cramped:grid-cols-1 md:grid-cols-4 lg:gap-4">
      <StatTile
        tall
        icon={Users}
        tone="blue"
        value={activeCrew}
        label={tx('Aktif Personel')}
        detail={tx('Toplam {n}', { n: totalCrew })}
        onClick={() => onOpen(tx('Tüm Personel'), crew)}
      />
      <StatTile
        tall
        icon={Ship}
        tone="ok"
        value={ships.length}
        label={tx('Filo Büyüklüğü')}
        detail={tx('{activeJobCount} aktif ilan', { activeJobCount })}
        href="/(company)/fleet"
      />
      <StatTile
        tall
        icon={TriangleAlert}
        tone={critical.length > 0 ? 'danger' : 'ok'}
        value={critical.length}
        label={tx('Kritik Durum')}
        detail={critical.length > 0 ? tx('Acil eylem gerekli') : tx('Her şey yolunda')}
        alert={critical.length > 0}
        onClick={list(tx('Kritik Personel'), critical)}
      />
      <StatTile
        tall
        icon={TrendingUp}
        tone={health.tone}
        value={tx('%{n}', { n: systemHealth })}
        label={tx('Sistem Sağlığı')}
        detail={tx(health.word)}
        href="/(company)/crew"
      />
      <StatTile
        tall
        icon={Clock}
        tone="violet"
        value={tx('{duration} Ay', { duration: avgContractMonths })}
        label={tx('Ort. Kontrat')}
        detail={tx('Gemide kalış süresi')}
        onClick={() => onOpen(tx('Personel Kontrat Listesi'), byContractLength(crew))}
      />
      <StatTile
        tall
        icon={BriefcaseBusiness}
        tone="neutral"
        value={onLeaveCrew}
        label={tx('İzinde Personel')}
        detail={tx('Gemiye atanmamış')}
        onClick={list(
          tx('İzindeki Personel'),
          crew.filter(({ vessel }) => !vessel),
        )}
      />
      <StatTile
        tall
        icon={FileCheck2}
        tone={expiring30 > 0 ? 'warn' : 'ok'}
        value={expiring30}
        label={tx('Belge Uyarısı')}
        detail={tx('{expiring90} adet 90g içinde', { expiring90 })}
        alert={expiring30 > 0}
        onClick={list(tx('Belge Uyarısı Olan Personel'), warning)}
      />
      <StatTile
        tall
        icon={CalendarClock}
        tone={ends.length > 0 ? 'warn' : 'ok'}
        value={ends.length}
        label={tx('Yaklaşan Bitiş')}
        detail={tx('90 gün içinde')}
        onClick={list(tx('Yaklaşan Kontrat Bitişleri'), ends)}
      />
    </div>
  );
}
