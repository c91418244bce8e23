import { Button, type ButtonProps } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';

export type FormFootProps = {
  /** The `id` of the form, which lies outside. */
  form?: string;
  onCancel: () => void;
  cancelText?: string;
  cancelDisabled?: boolean;
  /** On the one filled button; Enter in a field presses it too. */
  submitText: string;
  submitIcon?: ButtonProps['icon'];
  submitTone?: ButtonProps['tone'];
  busy?: boolean;
  disabled?: boolean;
};

/** The two buttons of a form: on phones "Cancel" is as wide as its word and the other takes the rest. */
export const FormFoot = ({
  form,
  onCancel,
  cancelText = tx('İptal'),
  cancelDisabled,
  submitText,
  submitIcon,
  submitTone = 'accent',
  busy,
  disabled,
}: FormFootProps) => (
  <div className="grid grid-cols-[auto_minmax(0,1fr)] gap-3 md:flex md:justify-end">
    <Button
      size="lg"
      tone="plain"
      className="px-5 md:min-h-12 md:min-w-32"
      disabled={cancelDisabled}
      onClick={onCancel}
    >
      {cancelText}
    </Button>
    <Button
      size="lg"
      type="submit"
      form={form}
      icon={submitIcon}
      tone={submitTone}
      busy={busy}
      disabled={disabled}
      className="px-3! max-md:whitespace-normal md:min-h-12 md:min-w-48 md:px-6!"
    >
      {submitText}
    </Button>
  </div>
);
