import { Dialog } from '@base-ui/react/dialog';
import { Avatar } from '@/components/ui/Avatar';
import { CloseButton } from '@/components/ui/CloseButton';
import { SplitBack } from '@/components/ui/lists/SplitView';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';

type ApplicantHeadProps = { applicant: Applicant; account?: AccountDocument };

/** Whose details these are. */
export const ApplicantHead = ({ applicant }: ApplicantHeadProps) => (
  <header className="flex items-center gap-3 p-4 lg:p-6">
    <SplitBack />
    <Avatar name={applicant.name} photoURL={applicant.account.photoURL} size={56} quiet />
    <div className="min-w-0 flex-1">
      <h3 className="text-h3">{applicant.name || tx('İsimsiz')}</h3>
      <p className="text-ink-sub text-sm">{tx(applicant.position)}</p>
    </div>
    <Dialog.Close render={<CloseButton className="lg:hidden" />} />
  </header>
);
