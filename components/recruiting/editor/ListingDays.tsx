/*
 * Lets the company choose the length of a listing from a fixed row of chips. Urgent and ordinary
 * posts have separate rows, and the post's own isEmergency decides which one is shown.
 */
import { Caption } from '@/components/ui/Caption';
import { Chip } from '@/components/ui/Chip';
import { FieldGroup } from '@/components/ui/fields/FieldGroup';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import {
  clampListingDays,
  EMERGENCY_LISTING_OPTIONS,
  NORMAL_LISTING_OPTIONS,
} from '@/utils/jobs/listingDays';

/**
 * 7 gives "1 hafta" and 14 gives "2 hafta", while another number such as 20 is told in days, "20
 * gün".
 */
const nameOf = (days: number) =>
  days === 7 ? tx('1 hafta') : days === 14 ? tx('2 hafta') : tx('{d} gün', { d: days });

type ListingDaysProps = {
  post: Pick<JobPost, 'listingDays' | 'isEmergency'>;
  help: string;
  onChange: (days: number) => void;
};

/** How long a post stands. */
export function ListingDays({ post: { listingDays, isEmergency }, help, onChange }: ListingDaysProps) {
  // The clamped number only decides which chip looks selected. It is not written back to the post,
  // which changes when a chip is clicked.
  const listed = clampListingDays(listingDays, isEmergency);
  return (
    <FieldGroup
      label={
        <Caption>
          {tx('İlan Süresi {v1}', { v1: isEmergency ? tx('(Acil — max 1 hafta)') : tx('(max 40 gün)') })}
        </Caption>
      }
      help={help}
    >
      <div className="flex flex-wrap gap-2">
        {(isEmergency ? EMERGENCY_LISTING_OPTIONS : NORMAL_LISTING_OPTIONS).map((days) => (
          <Chip
            key={days}
            tone={isEmergency ? 'red' : 'accent'}
            selected={days === listed}
            onClick={() => onChange(days)}
          >
            {nameOf(days)}
          </Chip>
        ))}
      </div>
    </FieldGroup>
  );
}
