import { IconButton, type IconButtonProps } from '@/components/ui/IconButton';

/** A button on a photo: dark glass, whatever lies beneath. */
export const PhotoButton = ({ className = '', ...button }: Omit<IconButtonProps, 'tone'>) => (
  <IconButton
    {...button}
    className={`bg-slate-950/55! text-white! backdrop-blur-sm hover:bg-slate-950/75! ${className}`}
  />
);
