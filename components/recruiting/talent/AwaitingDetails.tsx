/*
 * Lists the invitations that candidates have accepted and asks the company for the interview
 * details, one button per invitation. With an empty list it renders nothing, so no heading with a
 * zero count appears. Nothing is fetched, sorted or saved here: the button hands the whole
 * application to onSettle, and the entry stays until the parent passes a list without it.
 */
import { CalendarCheck } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';

type AwaitingDetailsProps = {
  /**
   * Already narrowed by the parent. Each entry given is counted in the heading and shown, whatever
   * its status; its id is the React key and must be unique. A missing name or job title falls back
   * to 'Aday' or 'İlan'.
   */
  invitations: readonly Application[];
  /**
   * Called with the application whose button was pressed.
   */
  onSettle: (invitation: Application) => void;
};

/** Somebody said yes: the one thing to do before searching on. */
export const AwaitingDetails = ({ invitations, onSettle }: AwaitingDetailsProps) =>
  invitations.length > 0 && (
    <section className="mb-5 rounded-2xl border border-ok-line bg-ok-soft p-4 lg:mb-6 lg:grid lg:grid-cols-2 lg:gap-8 lg:p-5">
      <div className="flex gap-3.5">
        <CalendarCheck aria-hidden className="mt-0.5 size-6 shrink-0 text-ok" />
        <div>
          <h2 className="font-bold text-body">
            {tx('{awaitingDetailsSayisi} aday davetinizi kabul etti', {
              awaitingDetailsSayisi: invitations.length,
            })}
          </h2>
          <p className="mt-1 text-ink-sub text-sm">
            {tx(
              'Görüşmenin tarihini, yerini ve yetkilisini girin — kaydettiğinizde görüşme kesinleşir ve iletişim bilgileri iki tarafa da açılır.',
            )}
          </p>
        </div>
      </div>
      <ul className="space-y-2 self-center max-lg:mt-4">
        {invitations.map((invitation) => (
          <li
            key={invitation.id}
            className="flex flex-wrap items-center gap-3 rounded-xl bg-card p-3 lg:pl-4"
          >
            <div className="min-w-0 flex-1 basis-40">
              <b className="block truncate font-semibold text-sm">{invitation.candidateName || tx('Aday')}</b>
              <span className="wrap-break-word block text-[13px]/5 text-ink-sub">
                {tx(invitation.jobTitle || 'İlan')}
              </span>
              {invitation.suggestedDate && (
                <span className="wrap-anywhere block text-[13px]/5 text-ink-sub tabular-nums">
                  {tx('Önerilen Zaman')}: {invitation.suggestedDate}
                </span>
              )}
            </div>
            <Button tone="accent" className="max-lg:flex-1" onClick={() => onSettle(invitation)}>
              {tx('Görüşme detaylarını gir')}
            </Button>
          </li>
        ))}
      </ul>
    </section>
  );
