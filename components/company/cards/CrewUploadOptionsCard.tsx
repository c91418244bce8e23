/*
 * Offers the crew template as a download and, to those permitted to see the crew, a link to the
 * crew screen. It takes no props, since nothing in it depends on the message.
 */
import { Users } from 'lucide-react';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { quietly } from '@/utils/quietly';
import { CardFrame } from './CardFrame';

async function downloadTemplate() {
  // Loaded at the press, so the code that makes the template costs nothing until somebody wants
  // it. The caller catches a failed load.
  const { downloadCrewTemplate } = await import('@/services/crew/import/downloadCrewTemplate');
  downloadCrewTemplate('Keldo_AI_Personel_Sablonu.xlsx');
}

export function CrewUploadOptionsCard() {
  const seesCrew = useIsPermitted('crew');
  return (
    <CardFrame icon={Users} title={tx('Personel Dosya İşlemleri')} tone="green">
      <div className="flex flex-wrap gap-2">
        <Button tone="accent" onClick={() => void downloadTemplate().catch(quietly)}>
          {tx('Şablon İndir')}
        </Button>
        {seesCrew && (
          <Button tone="plain" href="/(company)/crew?fromAI=true">
            {tx('Personellere Git')}
          </Button>
        )}
      </div>
    </CardFrame>
  );
}
