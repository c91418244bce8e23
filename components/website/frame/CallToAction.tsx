import { ChevronRight } from 'lucide-react';
import { Link } from '@/router';
import { accent } from './accent';

type CallToActionProps = { color: string; label: string; href?: string };

/** The one way on from a public page: to the sign-in, unless told otherwise. */
export function CallToAction({ color, label, href = '/login' }: CallToActionProps) {
  return (
    <Link
      href={href}
      className="press flex min-h-14 items-center justify-center gap-2 rounded-2xl bg-(--accent) px-5 py-4 text-center font-bold text-[19px] text-white hover:brightness-110"
      style={accent(color)}
    >
      {label}
      <ChevronRight size={20} className="shrink-0" aria-hidden />
    </Link>
  );
}
