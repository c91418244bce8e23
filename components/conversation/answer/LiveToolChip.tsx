/*
 * Shows a spinner and the label of the running tool, as a status that screen readers can announce.
 * Without a `type` nothing is drawn, even if there is a `name`.
 */
import { memo } from 'react';
import { Spinner } from '@/components/ui/Spinner';
import { liveToolLabel } from './toolLabels';

type LiveToolChipProps = { type?: string | null; name?: string | null };

/** What an assistant is looking up now. */
export const LiveToolChip = memo(
  ({ type, name }: LiveToolChipProps) =>
    type && (
      <p
        role="status"
        className="flex min-h-8 w-fit items-center gap-2 rounded-full bg-blue-50 px-3 font-medium text-[12.5px] text-blue-700 dark:bg-blue-500/15 dark:text-blue-300"
      >
        <Spinner className="size-3.5" />
        {liveToolLabel(type, name)}...
      </p>
    ),
);
