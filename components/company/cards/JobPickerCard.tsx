/*
 * Lists posts with their ship and number of applicants, so that one can be chosen for analysis.
 * Pressing a row passes its id to the assistant; the card keeps no choice of its own.
 */
import { Ship, Users } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { CardFrame } from './CardFrame';
import type { CardProps } from './cardProps';

/**
 * A missing list is taken as empty and leaves the frame with its title. `jobId` must be unique, as
 * it is also the key of the row. The id goes to `analyzeJobApplicants` alone, whereas
 * `useWantedAnalysis` adds a question text as the second argument.
 */
export const JobPickerCard = ({ data: { jobs = [] }, assistant }: CardProps) => (
  <CardFrame icon={Users} title={tx('İlan Seçimi')} tone="indigo">
    <div className="space-y-2">
      {jobs.map(({ jobId, position, vessel, applicantCount }) => (
        <Pressable
          key={jobId}
          onClick={() => assistant.analyzeJobApplicants(jobId)}
          className="press flex w-full items-center gap-3 rounded-xl border border-line p-3 text-left hover:border-line-strong hover:bg-surface-hover"
        >
          <span className="min-w-0 flex-1">
            <b className="block truncate font-semibold">{tx(position)}</b>
            {vessel && (
              <span className="mt-0.5 flex items-center gap-1.5 text-[13px]/5 text-ink-sub">
                <Ship aria-hidden className="size-4 shrink-0" />
                <span className="truncate">{vessel}</span>
              </span>
            )}
          </span>
          <span className="shrink-0 rounded-md bg-indigo-50 px-2 py-1 font-bold text-[12px]/4 text-indigo-800 dark:bg-indigo-500/15 dark:text-indigo-300">
            {tx('{applicantCount} başvuru', { applicantCount })}
          </span>
        </Pressable>
      ))}
    </div>
  </CardFrame>
);
