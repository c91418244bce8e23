/*
 * Offers a row of ready-made commands as chips. A command with an href leads to another page, and
 * the others hand their translated words to onCommand. Commands whose page the user may not enter
 * are left out before the row is drawn.
 */
import {
  Briefcase,
  ChartColumn,
  FileSpreadsheet,
  Medal,
  Plus,
  ShipWheel,
  TriangleAlert,
  Trophy,
  UserSearch,
} from 'lucide-react';
import { mayEnter } from '@/components/core/companyPlaces';
import { useAuthData } from '@/components/core/useAuth';
import { Chip } from '@/components/ui/Chip';
import { ScrollRow } from '@/components/ui/ScrollRow';
import type { Icon } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import { QUICK_COMMANDS, type QuickCommand } from '@/services/staffAssistant/quickCommands';

/**
 * Keyed by the untranslated label. The Record type makes the compiler demand an icon for each
 * QuickCommand, so a new command needs an entry here as well.
 */
const ICONS: Record<QuickCommand, Icon> = {
  'Yeni İlan Oluştur': Plus,
  'Keldo Aday Havuzu': UserSearch,
  'En uygun aday kim?': Medal,
  'Kritik personel kimler?': TriangleAlert,
  'Filo eksiklerini bul': ShipWheel,
  'Aktif ilanlarım': Briefcase,
  'Personel listesi yükle': FileSpreadsheet,
  'Filo Analitiği': ChartColumn,
  Turnuvalar: Trophy,
};

/** `onCommand` puts the words into the field. The row runs off the screen's edge, so that one sees it scroll. */
export function QuickCommands({ onCommand }: { onCommand: (text: string) => void }) {
  const { userData } = useAuthData();
  // Commands without an href always stay. Those with one also stay while userData is not there
  // yet, so a chip may vanish once the permissions are known.
  const offered = QUICK_COMMANDS.filter(
    (command) => !('href' in command) || !userData || mayEnter(userData, command.href),
  );
  return (
    <div className="relative z-10 after:pointer-events-none after:absolute after:inset-x-0 after:top-full after:h-4 after:bg-linear-to-b after:from-canvas after:to-transparent shrink-0 bg-canvas px-5 py-2 lg:px-8 lg:py-2.5">
      <ScrollRow label={tx('Hızlı komutlar')}>
        {offered.map((command) => (
          <Chip
            key={command.label}
            size="sm"
            icon={ICONS[command.label]}
            className="border-line!"
            {...('href' in command
              ? { href: command.href }
              : { onClick: () => onCommand(tx(command.label)) })}
          >
            {tx(command.label)}
          </Chip>
        ))}
      </ScrollRow>
    </div>
  );
}
