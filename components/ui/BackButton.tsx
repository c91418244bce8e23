import { ArrowLeft } from 'lucide-react';
import { tx } from '@/i18n/tx';
import { IconButton, type IconButtonProps } from './IconButton';
import { useGoBack } from './useGoBack';

type BackButtonProps = Pick<IconButtonProps, 'tone' | 'round'> & {
  /** Where it leads when nothing lies before this page. */
  fallback: string;
};

export const BackButton = ({ fallback, ...look }: BackButtonProps) => (
  <IconButton icon={ArrowLeft} label={tx('Geri')} onClick={useGoBack(fallback)} {...look} />
);
