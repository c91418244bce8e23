/*
 * Draws a labelled check mark beside a verified account and nothing for others.
 */
import { BadgeCheck } from 'lucide-react';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { isVerified } from '@/services/applications/applicant';

/**
 * A given `className` replaces the default size, so it should bring its own.
 */
type VerifiedMarkProps = { account: AccountDocument; className?: string };

export const VerifiedMark = ({ account, className = 'size-4' }: VerifiedMarkProps) =>
  isVerified(account) && (
    <BadgeCheck aria-label={tx('Doğrulanmış')} className={`shrink-0 text-accent-ink ${className}`} />
  );
