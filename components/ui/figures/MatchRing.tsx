import { ProgressRing } from './ProgressRing';

const tone = (value: number) => (value >= 80 ? 'ok' : value >= 60 ? 'warn' : 'neutral');

/** How well two things fit, in percent. */
export const MatchRing = ({ value, label }: { value: number; label: string }) => (
  <ProgressRing value={value} label={label} tone={tone(value)} />
);
