import { type FormEventHandler, type ReactNode, useId } from 'react';
import { IconTile } from '@/components/ui/IconTile';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { GuardedProps } from '@/components/ui/overlays/useTypedGuard';
import type { Icon, Tone } from '@/components/ui/theme/tones';
import { FormFoot, type FormFootProps } from './FormFoot';

type FormSheetProps = OverlayProps &
  Pick<GuardedProps, 'held'> &
  Omit<FormFootProps, 'form' | 'onCancel'> & {
    title: string;
    /** Second line of the head: whom or what it is about. */
    detail?: ReactNode;
    icon?: Icon;
    tone?: Tone;
    /** On wide screens, in px. */
    width?: number;
    onSubmit: FormEventHandler<HTMLFormElement>;
    children: ReactNode;
  };

/** A form in a window: head, scrolling fields, and a foot that stays. */
export function FormSheet({
  open,
  onClose,
  title,
  detail,
  icon,
  tone = 'accent',
  width,
  onSubmit,
  children,
  held,
  ...foot
}: FormSheetProps) {
  const form = useId();
  return (
    <Sheet
      open={open}
      onClose={onClose}
      insist
      held={held ?? foot.cancelDisabled}
      width={width}
      title={title}
      detail={detail}
      mark={
        icon && (
          <IconTile
            icon={icon}
            tone={tone}
            // Phones have no room for a tile.
            className={`max-md:size-auto max-md:bg-transparent md:mr-1 ${detail ? 'max-md:mt-2.25 max-md:self-start' : ''}`}
          />
        )
      }
      footer={<FormFoot {...foot} form={form} onCancel={onClose} />}
    >
      <form id={form} noValidate onSubmit={onSubmit} className="@container">
        {children}
      </form>
    </Sheet>
  );
}
