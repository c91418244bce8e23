import './beckon.css';
import { Download, FileUp, type LucideIcon, UserPlus } from 'lucide-react';
import { CompanyNotificationBell } from '@/components/core/notifications/CompanyNotificationBell';
import { PageTour } from '@/components/core/pageTours/PageTour';
import { StaffDoor } from '@/components/core/StaffDoor';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { quietly } from '@/utils/quietly';

type CrewActionsProps = {
  companyUid: string;
  /** The assistant has sent the reader here for the template and the import. */
  beckons: boolean;
  /** What explains the buttons waits until its windows are closed. */
  isImporting: boolean;
  onImport: () => void;
  onAdd: () => void;
};

const downloadTemplate = async () => {
  const { downloadCrewTemplate } = await import('@/services/crew/import/downloadCrewTemplate');
  downloadCrewTemplate();
};

/** Words where the title leaves them room, else icons; one of them is filled. On phones they have a row of their own. */
export const CrewActions = ({ companyUid, beckons, isImporting, onImport, onAdd }: CrewActionsProps) => (
  <div className="flex flex-wrap items-center gap-2 max-sm:gap-1.5 max-sm:w-[calc(100vw-40px)] max-sm:*:last:flex-1">
    <StaffDoor />
    <CompanyNotificationBell companyUid={companyUid} size={20} />
    <PageTour id="crew-template" isHeld={isImporting}>
      <Action
        icon={Download}
        label={tx('Şablon İndir')}
        beckons={beckons}
        onClick={() => void downloadTemplate().catch(quietly)}
      />
    </PageTour>
    <PageTour id="crew-excel" isHeld={isImporting}>
      <Action icon={FileUp} label={tx('Excel Aktar')} beckons={beckons} onClick={onImport} />
    </PageTour>
    <PageTour id="crew-add" isHeld={isImporting}>
      <Action tone="accent" icon={UserPlus} label={tx('Personel Ekle')} onClick={onAdd} />
    </PageTour>
  </div>
);

type ActionProps = {
  icon: LucideIcon;
  label: string;
  tone?: 'plain' | 'accent';
  beckons?: boolean;
  onClick: () => void;
};

/** One without its word is round, as the bell beside it. */
const WORDLESS = {
  plain: {
    button: 'max-xl:size-10 max-xl:min-h-0 max-xl:rounded-full max-xl:px-0 max-xl:[&>svg]:size-5',
    word: 'max-xl:hidden',
  },
  accent: { button: 'max-sm:flex-1', word: '' },
};

const Action = ({ icon, label, tone = 'plain', beckons, onClick }: ActionProps) => (
  <Button
    tone={tone}
    icon={icon}
    aria-label={label}
    title={label}
    onClick={onClick}
    className={`${WORDLESS[tone].button} ${beckons ? 'beckon' : ''}`}
  >
    <span className={WORDLESS[tone].word}>{label}</span>
  </Button>
);
