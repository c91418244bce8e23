/*
 * Introduces the applicant with picture, name, rank, place and a few words of their own, then
 * leaves room for the contact part. It draws on two sources: name and position come from the
 * applicant, and photo, location and bio from the account.
 */
import { MapPin } from 'lucide-react';
import type { ReactNode } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Card } from '@/components/ui/Card';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';
import { VerifiedMark } from '../applicants/VerifiedMark';

type ProfileCardProps = {
  applicant: Applicant;
  account: AccountDocument;
  /** How to reach the applicant. */
  children: ReactNode;
};

export const ProfileCard = ({ applicant: { name, position }, account, children }: ProfileCardProps) => (
  <Card as="section" size="sm" padding="none" className="p-4 lg:p-5">
    <div className="flex gap-4">
      <Avatar name={name} photoURL={account.photoURL} size={64} quiet />
      <div className="min-w-0">
        <h3 className="flex items-center gap-1.5 text-h4">
          <span className="wrap-break-word min-w-0">{name || tx('İsimsiz')}</span>
          <VerifiedMark account={account} className="size-5" />
        </h3>
        <p className="text-ink-sub text-sm">{tx(position)}</p>
        {account.location && (
          <p className="mt-0.5 flex items-center gap-1 text-ink-sub text-sm">
            <MapPin aria-hidden className="size-3.5" />
            {account.location}
          </p>
        )}
      </div>
    </div>
    {account.bio && (
      <p className="mt-3 max-w-[62ch] whitespace-pre-line wrap-anywhere font-normal text-[15px]/6">
        {account.bio}
      </p>
    )}
    {children}
  </Card>
);
