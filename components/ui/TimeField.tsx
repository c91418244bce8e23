import { Clock } from 'lucide-react';
import { tx } from '@/i18n/tx';
import { MaskedField, type MaskedFieldProps } from './MaskedField';

/** "HH:MM" */
export const TimeField = (props: MaskedFieldProps) => (
  <MaskedField mask="time" icon={Clock} placeholder={tx('SS:DD')} {...props} />
);
