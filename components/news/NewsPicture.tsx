import type { ReactNode } from 'react';
import { Picture } from '@/components/ui/Picture';
import { newsPicture } from '@/services/news/newsPicture';

type NewsPictureProps = {
  address: string | undefined;
  /** In pixels; without it the picture comes as it is. */
  size?: Parameters<typeof newsPicture>[1];
  className?: string;
  /** Stands for a picture that is missing or does not come. */
  children: ReactNode;
};

export const NewsPicture = ({ address, size, className, children }: NewsPictureProps) => (
  <Picture fromAnywhere fadeIn {...newsPicture(address, size)} className={className} fallback={children} />
);
