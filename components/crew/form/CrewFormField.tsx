import { Caption } from '@/components/ui/Caption';
import { TextField, type TextFieldProps } from '@/components/ui/fields/TextField';

export type CrewFormFieldProps = Omit<TextFieldProps, 'label'> & {
  label: string;
  /** Of the label: "en" for English words. */
  labelLang?: string;
};

/** One line of text under a label in small capitals, as all forms of the crew and its ships have it. */
export const CrewFormField = ({ label, labelLang, ...field }: CrewFormFieldProps) => (
  <TextField autoComplete="off" {...field} label={<Caption lang={labelLang}>{label}</Caption>} />
);
