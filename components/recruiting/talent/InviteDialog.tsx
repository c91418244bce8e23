/*
 * Lets a company invite a candidate from the pool to an interview for one of its active job posts.
 * The posts come from useCompanyJobs; the choice and the note live here until sendPoolInvite
 * passes them to inviteCandidateFromPool. On success the parent is told, the dialog closes and an
 * alert confirms; when the call fails, the dialog stays open with choice and note intact for
 * another try.
 */
import { Send } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { RadioGroup } from '@/components/ui/fields/RadioGroup';
import { TextArea } from '@/components/ui/fields/TextArea';
import { LoadState } from '@/components/ui/lists/LoadState';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import { failureText } from '@/services/logging/failureText';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { inviteCandidateFromPool } from '@/services/talentPool/talentPool';

export type InviteDialogProps = OverlayProps & {
  candidate: PoolCandidate;
  /**
   * Called only after the invitation has gone through, and before the dialog closes.
   */
  onInvited: (candidate: PoolCandidate) => void;
};

/**
 * InviteDialog can be used above its definition only because function declarations are hoisted; a
 * const would throw here.
 */
export default eachOpening(InviteDialog);

function InviteDialog({ candidate, onInvited, ...overlay }: InviteDialogProps) {
  const list = useCompanyJobs();
  // Only active posts can be chosen. This narrowed list also decides whether the footer shows, and
  // goes to LoadState in place of the full one, so that a company with nothing but inactive posts
  // counts as having none.
  const posts = list.items.filter(({ status }) => status === 'active');
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  const [chosen, setChosen] = useState<string | null>(null);
  const [note, setNote] = useState('');
  // A single post needs no choice: its id is taken at once and shows as selected. With three posts
  // jobId is null until one is picked, and the send button stays disabled.
  const jobId = posts.length === 1 ? posts[0]!.id : chosen;

  const sendPoolInvite = () => {
    // Also narrows jobId to a string for the call below.
    if (!jobId) return;
    // Nobody awaits this promise, so a failed call has to be caught inside and turned into an
    // alert.
    void run(async () => {
      try {
        // The note is trimmed, so one made of blanks alone goes out as an empty string.
        const sent = await inviteCandidateFromPool({ candidateUid: candidate.id, jobId, note: note.trim() });
        onInvited(candidate);
        overlay.onClose();
        // The names in the answer take precedence over those held here; the candidate in the props
        // and a general word for the post fill the gaps.
        void showAlert({
          type: 'success',
          title: tx('Davet gönderildi'),
          message: tx(
            '{v1} adayına "{v2}" için görüşme daveti iletildi. 72 saat içinde yanıtlaması bekleniyor.',
            { v1: sent.candidateName || candidate.name, v2: tx(sent.jobTitle || 'İlan') },
          ),
        });
      } catch (error) {
        void showAlert({
          type: 'error',
          title: tx('Davet gönderilemedi'),
          message: failureText(error, tx('Bilinmeyen hata.')),
        });
      }
    });
  };

  return (
    <Sheet
      {...overlay}
      insist
      held={busy}
      title={tx('Görüşme daveti')}
      footer={
        posts.length > 0 && (
          <>
            <Button
              size="lg"
              tone="accent"
              icon={Send}
              className="w-full"
              busy={busy}
              disabled={!jobId}
              onClick={sendPoolInvite}
            >
              {tx('Daveti gönder')}
            </Button>
            <p className="mt-3 text-center text-[13px]/5 text-ink-sub">
              {tx('Aday 72 saat içinde yanıtlamazsa talep otomatik kapanır.')}
            </p>
          </>
        )
      }
    >
      <p className="mb-4 text-body text-ink-sub">
        {txj('{aday} adayına hangi ilan için davet gönderiyorsunuz?', {
          aday: (
            <b key="aday" className="font-semibold text-ink">
              {candidate.name || tx('Aday')}
            </b>
          ),
        })}
      </p>
      <LoadState
        list={{ ...list, items: posts, more: undefined }}
        failure={tx('İlanlar yüklenemedi')}
        skeleton={<Spinner className="mx-auto my-16 size-8 text-accent-ink" />}
        empty={
          <EmptyState
            title={tx('Yayında aktif ilanınız yok')}
            description={tx('Davet bir ilana bağlanmak zorunda. Önce bir ilan yayınlayın.')}
            action={
              <Button tone="accent" href="/(company)/company-jobs">
                {tx('İLANLARA GİT')}
              </Button>
            }
          />
        }
      >
        <RadioGroup
          tone="accent"
          aria-label={tx('İlan')}
          options={posts.map(({ id, title, position, vesselName, vessel }) => ({
            value: id,
            label: tx(title || position || 'İlan'),
            detail: vesselName || vessel,
          }))}
          value={jobId}
          onChange={setChosen}
        />
        <TextArea
          className="mt-4"
          aria-label={tx('Adaya kısa bir not (opsiyonel)')}
          placeholder={tx('Adaya kısa bir not (opsiyonel)')}
          maxLength={1000}
          value={note}
          onChange={setNote}
        />
      </LoadState>
    </Sheet>
  );
}
