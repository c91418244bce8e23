import { Avatar } from '@/components/ui/Avatar';

type CommenterPhotoProps = { name?: string; photoURL?: string | null; size: number };

/** Without a photo the first letter, in the colour of the article's category. */
export const CommenterPhoto = ({ name, photoURL, size }: CommenterPhotoProps) => (
  <Avatar
    name={name || 'D'}
    photoURL={photoURL}
    size={size}
    className="bg-[color-mix(in_srgb,var(--category)_18%,var(--card))]! text-[color-mix(in_srgb,var(--category)_60%,var(--ink))]!"
  />
);
