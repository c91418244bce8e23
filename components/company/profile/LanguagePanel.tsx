import { Globe } from 'lucide-react';
import { DilSecici } from '@/components/core/DilSecici';
import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';

/** The small title says the same in the other two languages, for who cannot read the page. */
export const LanguagePanel = ({ uid }: { uid?: string }) => (
  <Panel
    icon={Globe}
    title={tx('Dil')}
    end={<span className="font-normal text-ink-sub text-section">Language · ენა</span>}
  >
    <p className="mb-3 text-ink-sub text-sm">
      {tx('Panelin dili. Adaylara giden bildirim ve mesajlar Türkçe kalır.')}
    </p>
    <DilSecici uid={uid} gorunum="liste" />
  </Panel>
);
