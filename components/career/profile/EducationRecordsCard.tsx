import { GraduationCap } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { FormCard } from '@/components/ui/fields/FormCard';
import type { EducationRecord } from '@/utils/documents/gemiadami';

/** Courses that the state registry has confirmed. */
export const EducationRecordsCard = ({ records }: { records: readonly EducationRecord[] }) => (
  <FormCard
    icon={GraduationCap}
    title="Eğitim Kayıtları"
    subtitle="Gemiadamı sisteminden"
    end={<Badge tone="ok">{records.length} Kayıt</Badge>}
  >
    <ul className="space-y-3.5">
      {records.map(({ name, internationalName, completionDate }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the registry's own order, without ids
        <li key={at} className="border-ok-line border-l-2 pl-3">
          <p className="font-semibold text-sm">{name || `Eğitim ${at + 1}`}</p>
          {internationalName && <p className="text-[13px]/5 text-ink-sub italic">{internationalName}</p>}
          {completionDate && (
            <p className="text-[12.5px]/5 text-ink-sub">
              Tamamlanma: <span className="tabular-nums">{completionDate}</span>
            </p>
          )}
        </li>
      ))}
    </ul>
    <p className="mt-3.5 font-medium text-[12.5px]/4.5 text-ok">Devlet tarafından doğrulanmış</p>
  </FormCard>
);
