/*
 * Shows one post as a card with photo, title, days listed and salary, and a button that opens it
 * for editing. The same card serves drafts in the conversation and stored posts; the presence of
 * `draft` tells them apart. A stored post is read from the company's jobs by its id, so the card
 * follows later changes, and the copy in the message is the fallback.
 */
import { Briefcase, Pencil } from 'lucide-react';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { ShipPhoto } from '@/components/crew/fleet/ShipPhoto';
import { Button } from '@/components/ui/Button';
import { Pressable } from '@/components/ui/Pressable';
import { buyukHarf } from '@/i18n/buyukHarf';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { clampListingDays } from '@/utils/jobs/listingDays';
import { upperRankName } from '@/utils/ranks/upperRankName';
import { formatSalary } from '@/utils/text/formatSalary';
import { type DraftPlace, useDashboard } from '../dashboard/dashboard';

/**
 * The post is partial because a draft may still lack fields, its id among them.
 */
type JobDraftCardProps = {
  job: Partial<JobPost>;
  /** Without it the post stands already. */
  draft?: DraftPlace;
};

export function JobDraftCard({ job: said, draft }: JobDraftCardProps) {
  // Searched just for stored posts. A draft keeps what the message holds, even if an id in it
  // matched a post. While the list does not contain the post, the message's copy is shown.
  const { items: posts } = useCompanyJobs();
  // What the conversation holds of a stored post is as old as the answer.
  const job = (!draft && posts.find((post) => post.id === said.id)) || said;
  // Editing a draft is blocked during publishing, so that it does not change while it is being
  // sent. A stored post has no `draft` and its button stays enabled.
  const { openWindow, isPublishing } = useDashboard();
  const seesPosts = useIsPermitted('jobs');
  // Taken from the chosen `job`, not from `said`, and the edit window below gets the same object,
  // so the form opens with what the card shows. `duration` appears on drafts alone.
  const { id, position, title, salary, currency, duration, listingDays, isEmergency, vesselPhotoUrl } = job;
  // Built once because it stands in two places: inside a link for those who may see posts, bare
  // for the others. With id "a1" the link ends in "?jobId=a1"; without an id it leads to the plain
  // list.
  const picture = (
    <ShipPhoto src={vesselPhotoUrl} className="h-36 p-3">
      <span className="flex items-center gap-2 font-bold text-[12px]/4 tracking-[.03em]">
        <span className="grid size-6 shrink-0 place-items-center rounded-md bg-white/20">
          <Briefcase aria-hidden className="size-3.5" />
        </span>
        <span className="truncate">{nameInCapitals(position)}</span>
      </span>
    </ShipPhoto>
  );
  return (
    <article className="flex h-full flex-col overflow-hidden whitespace-normal rounded-2xl border border-line bg-card shadow-card">
      {seesPosts ? (
        <Pressable
          href={`/(company)/company-jobs${id ? `?jobId=${id}` : ''}`}
          className="block -outline-offset-2"
        >
          {picture}
        </Pressable>
      ) : (
        picture
      )}
      <div className="flex flex-1 flex-col p-3.5">
        <h2 className="wrap-break-word line-clamp-2 font-bold text-sm">{tx(title)}</h2>
        <p className="mt-0.5 font-normal text-caption text-ink-sub">
          {tx('{v1} gün yayında kalır', { v1: clampListingDays(listingDays, isEmergency) })}
        </p>
        <p className="mt-auto flex flex-wrap items-baseline gap-2 pt-3">
          <b className="font-extrabold text-body tabular-nums">{tx(formatSalary(salary, currency))}</b>
          {draft && (
            <span className="rounded-md bg-surface-hover px-2 py-0.5 text-caption text-ink-sub">
              {tx('{duration} Ay', { duration })}
            </span>
          )}
        </p>
        <Button
          size="sm"
          tone="plain"
          icon={Pencil}
          className="mt-3 w-full"
          disabled={draft && isPublishing}
          onClick={() => openWindow({ name: 'post', post: job, draft })}
        >
          {tx('Düzenle')}
        </Button>
      </div>
    </article>
  );
}

/**
 * The default turns a missing position into an empty text, so both the translation and the
 * capitals get a string.
 */
function nameInCapitals(position = '') {
  const name = tx(position);
  // An unchanged text means that `tx` had no other wording for it, and the raw position goes to
  // `upperRankName`. A text that did change is already in the reader's language and is put in
  // capitals by `buyukHarf` instead.
  return name === position ? upperRankName(name) : buyukHarf(name);
}
