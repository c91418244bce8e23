import { Dialog } from '@base-ui/react/dialog';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { Spinner } from '@/components/ui/Spinner';
import { StandingDialog } from './StandingDialog';

type WorkingProps = {
  open: boolean;
  title: string;
  text?: string;
  /** From 0 to 1, where it is known. */
  progress?: number;
};

/** Covers the screen while something long runs. */
export const Working = ({ open, title, text, progress }: WorkingProps) => (
  <StandingDialog open={open} className="max-w-[400px] px-8 py-10">
    <Spinner className="mx-auto size-10 text-accent-ink" />
    <Dialog.Title className="mt-6 text-balance text-h3">{title}</Dialog.Title>
    {text && (
      <Dialog.Description className="mt-2 text-balance text-body text-ink-sub">{text}</Dialog.Description>
    )}
    {progress !== undefined && (
      <ProgressBar value={100 * progress} label={title} tone="accent" size="sm" className="mt-6" />
    )}
  </StandingDialog>
);
