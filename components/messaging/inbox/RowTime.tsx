import { inboxTime } from '@/utils/messaging/inboxTime';
import { ACCENTS, type Accent } from './accents';

type RowTimeProps = {
  time: unknown;
  /** The colour of something new; otherwise the time is grey. */
  accent?: Accent | false;
};

export const RowTime = ({ time, accent }: RowTimeProps) => (
  <span
    className={`ml-auto shrink-0 text-[12px]/5 tabular-nums ${accent ? `font-semibold ${ACCENTS[accent].text}` : 'text-ink-sub'}`}
  >
    {inboxTime(time)}
  </span>
);
