import { ArrowLeft } from 'lucide-react';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import { IconButton, type IconButtonProps } from './IconButton';

type BackButtonProps = Pick<IconButtonProps, 'tone' | 'round'> & {
  /** Where it leads when nothing lies before this page. */
  fallback: string;
};

export function BackButton({ fallback, ...look }: BackButtonProps) {
  const router = useRouter();
  const goBack = () => (router.canGoBack() ? router.back() : router.replace(fallback));
  return <IconButton icon={ArrowLeft} label={tx('Geri')} onClick={goBack} {...look} />;
}
