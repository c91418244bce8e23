import { Dialog } from '@base-ui/react/dialog';
import { Avatar } from '@/components/ui/Avatar';
import { CloseButton } from '@/components/ui/CloseButton';
import { SplitBack } from '@/components/ui/lists/SplitView';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';
import { AvailabilityBadge } from './Availability';
import { VerifiedMark } from './VerifiedMark';

type ApplicantHeadProps = {
  applicant: Applicant;
  /** Newer than the list. */
  account?: AccountDocument;
  /** With the x that closes the whole window: the next visit begins with the list. */
  onLeave: () => void;
};

/** Whose details these are. Stays in sight on narrow windows, where it leads back to the list. */
export function ApplicantHead({ applicant, account: live, onLeave }: ApplicantHeadProps) {
  const { account, name, position } = applicant;
  const { availableForWork: isReady } = live?.availableForWork === undefined ? account : live;
  return (
    <header className="flex items-center gap-2 max-lg:sticky max-lg:top-0 max-lg:z-10 max-lg:border-line max-lg:border-b max-lg:bg-card max-lg:p-2 lg:gap-4 lg:px-6 lg:pt-6">
      <SplitBack />
      <Avatar name={name} photoURL={account.photoURL} size={56} quiet className="max-lg:hidden" />
      <div className="min-w-0 flex-1">
        <h3 className="flex items-center gap-1.5 font-bold text-body lg:text-h3">
          <span className="wrap-break-word min-w-0">{name || tx('İsimsiz')}</span>
          <VerifiedMark account={account} className="size-4 lg:size-5" />
        </h3>
        <p className="mt-0.5 flex flex-wrap items-center gap-x-2 gap-y-1 text-ink-sub text-sm">
          {tx(position)}
          <AvailabilityBadge isReady={isReady} />
        </p>
      </div>
      <Dialog.Close onClick={onLeave} render={<CloseButton className="mx-1 lg:hidden" />} />
    </header>
  );
}
