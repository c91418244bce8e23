/*
 * Lays out the posts of a message as a row of cards, either as drafts with one button that
 * publishes them together, or as existing posts without it. `isReadOnly` on the message decides
 * which. The publishing flag comes from the dashboard, not from this card, so the button shows as
 * busy whenever the dashboard says so.
 */
import { Send } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { CardRow } from '@/components/ui/CardRow';
import { tx } from '@/i18n/tx';
import { useDashboard } from '../dashboard/dashboard';
import type { ActionCardProps } from './cardProps';
import { JobDraftCard } from './JobDraftCard';
import { usePublication } from './usePublication';

/** Drafts to look through and publish, or posts that stand already. */
export function JobCards({ message, assistant }: ActionCardProps) {
  const { talk } = assistant;
  // A draft is addressed by the message's id and its index in this array, so the cards must be
  // drawn in the array's own order: sorting or filtering them first would point an edit at the
  // wrong draft.
  const { jobCards = [], isReadOnly } = message;
  const { isPublishing } = useDashboard();
  const publishJobDrafts = usePublication(assistant);
  return (
    <>
      <CardRow label={isReadOnly ? tx('İlanlar') : tx('İlan taslakları')} width="w-60" gap="gap-3">
        {jobCards.map((job, index) => (
          <JobDraftCard
            key={job.id ?? index}
            job={job}
            draft={isReadOnly ? undefined : { talk, messageId: message.id, index }}
          />
        ))}
      </CardRow>
      {!isReadOnly && (
        <Button
          tone="orange"
          icon={Send}
          busy={isPublishing}
          className="mt-4 max-lg:w-full"
          onClick={() => void publishJobDrafts(message)}
        >
          {isPublishing
            ? tx('Yayınlanıyor...')
            : tx('Tümünü Yayınla ({jobCardsSayisi} İlan)', { jobCardsSayisi: jobCards.length })}
        </Button>
      )}
    </>
  );
}
