import { Calendar } from 'lucide-react';
import { tx } from '@/i18n/tx';
import { MaskedField, type MaskedFieldProps } from './MaskedField';

/** "DD.MM.YYYY" */
export const DateField = (props: MaskedFieldProps) => (
  <MaskedField mask="date" icon={Calendar} placeholder={tx('GG.AA.YYYY')} {...props} />
);
