/*
 * Shows how to reach the applicant, and the steps that lead there, as far as the application's
 * status allows. The contact data comes first in one of three forms: the real details, a notice
 * that they are about to open, or a plain hint. Below it stands the final confirmation while the
 * company still owes it, and a link to the chat while the two are talking. Confirming only calls
 * the shared actions; the details appear when the application comes back with a new status.
 */
import { LockOpen, Mail, MessageCircle, Phone } from 'lucide-react';
import type { Ref } from 'react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { isToBeSettled, shouldShowCompanyFinalConfirm } from '@/services/applications/interview';
import { isContactVisible } from '@/utils/applications/statusFacts';
import type { ApplicantActions } from '../useApplicantActions';

type ContactPartProps = {
  application: Application;
  account: AccountDocument;
  actions: ApplicantActions;
  /**
   * Lets the owner reach the confirming button from outside. The button is mounted only while a
   * confirmation is due, so the ref holds nothing at other times.
   */
  confirmButton: Ref<HTMLButtonElement>;
};

/** Phone and e-mail stay closed until the company has confirmed the interview; here it does. */
export function ContactPart({ application, account, actions, confirmButton }: ContactPartProps) {
  const { id, status, unreadCompany } = application;
  // An interview whose details are still to be settled gets no confirming button, even at a status
  // that would otherwise show it. The company has to set those details first.
  const isToBeConfirmed = shouldShowCompanyFinalConfirm(status) && !isToBeSettled(application);
  // The chat belongs to these two statuses only. An unread message changes the link's words and
  // adds a red dot, which is hidden from screen readers because the words already say it.
  const isTalking = status === 'IN_PROCESS' || status === 'approved';
  return (
    <div className="mt-4 space-y-3">
      <ContactData application={application} account={account} />
      {isToBeConfirmed && (
        <div>
          <Button
            ref={confirmButton}
            tone="accent"
            icon={LockOpen}
            busy={actions.busy}
            className="min-h-12 whitespace-normal! text-balance max-md:w-full"
            onClick={actions.confirmInterview}
          >
            {tx('Son Onayla — Görüşmeyi Başlat')}
          </Button>
          <p className="mt-2 font-normal text-ink-sub text-row">
            {status === 'reschedule_requested'
              ? tx('Aday başka bir zaman önerdi · İletişim bilgileri açılacak')
              : tx('Aday görüşmeyi kabul etti · İletişim bilgileri açılacak')}
          </p>
        </div>
      )}
      {isTalking && (
        <Button tone="accent" icon={MessageCircle} href={`/chat/${id}`} className="min-h-12 max-md:w-full">
          {unreadCompany ? tx('Yeni Mesaj Var! — Canlı Mesajlaşma') : tx('Canlı Mesajlaşma')}
          {unreadCompany && <i aria-hidden className="size-2 rounded-full bg-red-500 ring-2 ring-white" />}
        </Button>
      )}
    </div>
  );
}

type ContactDataProps = Pick<ContactPartProps, 'application' | 'account'>;

/**
 * The order of the tests matters: visible details win, then the notice for an accepted interview,
 * then the general hint.
 */
function ContactData({ application, account: { phone, email } }: ContactDataProps) {
  const { status } = application;
  // Phone and e-mail each get a button only if the account has them. With neither, this branch
  // leaves an empty row and does not fall through to the hints.
  if (isContactVisible(status))
    return (
      <div className="flex flex-wrap gap-2">
        {phone && (
          <Button tone="plain" icon={Phone} href={`tel:${phone}`} className="tabular-nums">
            {phone}
          </Button>
        )}
        {email && (
          <Button tone="plain" icon={Mail} href={`mailto:${email}`} className="min-w-0">
            <span className="truncate">{email}</span>
          </Button>
        )}
      </div>
    );
  // This notice tells the company to press the button below, so it shares the condition that holds
  // that button back. If the two drifted apart, the text could point to a button that is not
  // there.
  if (status === 'candidate_accepted' && !isToBeSettled(application))
    return (
      <div className="rounded-xl bg-yellow-50 px-4 py-3 dark:bg-yellow-500/12">
        <p className="font-semibold text-sm">{tx('🟡 Aday görüşmeyi kabul etti')}</p>
        <p className="font-normal text-ink-sub text-row">
          {tx('İletişim bilgileri şu an gizlidir. Aşağıdaki "Son Onayla" butonuna basarak kilidi açın.')}
        </p>
      </div>
    );
  // Also reached by a candidate who has accepted while the interview details are still to be
  // settled.
  return (
    <p className="font-normal text-ink-sub text-sm">
      {tx('Aday kartındaki iletişim alanı görüşme onayından sonra açılır')}
    </p>
  );
}
