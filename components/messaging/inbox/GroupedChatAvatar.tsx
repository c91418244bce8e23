/*
 * Draws a round avatar whose parts all scale with one size. A coloured mark is always prepared and
 * handed to Picture as the fallback for the photo. The whole is hidden from screen readers, so
 * whoever uses it has to name the conversation in text.
 */
import { ShieldCheck } from 'lucide-react';
import { memo } from 'react';
import { Picture } from '@/components/ui/Picture';
import { colourOf, initialsOf } from './nameMark';

type GroupedChatAvatarProps = {
  name: string;
  photoURL?: string | null;
  isSupport?: boolean;
  size?: number;
};

/** Who a conversation is with: a photo or logo, the support team's shield, or two letters on the name's colour. */
export const GroupedChatAvatar = memo(function GroupedChatAvatar({
  name,
  photoURL,
  isSupport = false,
  size = 50,
}: GroupedChatAvatarProps) {
  // At the default size of 50 the shield is 22.5px and the letters are 17.5px.
  const mark = (
    <span
      className="grid size-full place-items-center"
      style={{ backgroundColor: isSupport ? '#1d4ed8' : colourOf(name) }}
    >
      {isSupport ? <ShieldCheck size={size * 0.45} /> : initialsOf(name)}
    </span>
  );
  return (
    <span
      aria-hidden
      className="relative block shrink-0 overflow-hidden rounded-full font-bold text-white after:absolute after:inset-0 after:rounded-full after:ring-1 after:ring-slate-900/8 after:ring-inset"
      style={{ width: size, height: size, fontSize: size * 0.35 }}
    >
      <Picture src={photoURL} className="size-full bg-white object-cover" fallback={mark} />
    </span>
  );
});
