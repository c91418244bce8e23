/*
 * Shows a sheet for one invitation, with a contact box fed from the candidate's linked account and
 * the interview details taken from the application itself.
 */
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { useLive } from '@/services/backend/useLive';
import { linkedAccountSource } from '@/services/crew/linkedAccount';
import { ContactBox, InterviewDetails } from '../panel/InterviewFacts';

export type InvitationWindowProps = OverlayProps & { invitation: Application };

/** When and where the two meet, and how to reach the seafarer until then. */
export default function InvitationWindow({ invitation, ...overlay }: InvitationWindowProps) {
  const { candidateUid = null, candidateName, jobTitle } = invitation;
  // While the window is closed the key is null, so no candidate's account is named. Until an
  // account is there, ContactBox gets an empty object and the name from the application.
  const { account } = useLive(linkedAccountSource, overlay.open ? candidateUid : null);
  const name = candidateName || tx('Aday');
  return (
    <Sheet {...overlay} title={name} detail={tx(jobTitle || 'İlan')}>
      <div className="space-y-6">
        <ContactBox name={name} account={account ?? {}} />
        <InterviewDetails application={invitation} />
      </div>
    </Sheet>
  );
}
