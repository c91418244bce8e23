/*
 * Draws the card with a round picture, a name and a line of detail, for use at the foot of the
 * sidebar. The content is built once and then wrapped either in a link or in a plain box,
 * depending on whether an address was given.
 */
import { User } from 'lucide-react';
import type { ReactNode } from 'react';
import { Picture } from '@/components/ui/Picture';
import { Link } from '@/router';

type SidebarProfileProps = {
  /** None for staff who may not open it. */
  href?: string;
  name: string;
  /**
   * Placed in a flex row, so a long text has to bring its own truncation, as SeafarerFooter's span
   * does.
   */
  detail: ReactNode;
  photo?: string | null;
  /** A logo is shown whole, a portrait fills the circle. */
  isLogo?: boolean;
};

export function SidebarProfile({ href, name, detail, photo, isLogo }: SidebarProfileProps) {
  const card = (
    <>
      <span
        aria-hidden
        className="grid size-9 shrink-0 place-items-center overflow-hidden rounded-full border border-line bg-white"
      >
        <Picture
          src={photo}
          className={`size-full ${isLogo ? 'object-contain p-1' : 'object-cover'}`}
          fallback={
            <span className="grid size-full place-items-center bg-surface-hover text-ink-sub">
              <User className="size-4.5" />
            </span>
          }
        />
      </span>
      <span data-fleeting className="min-w-0">
        <b className="wrap-break-word line-clamp-2 text-ink text-section">{name}</b>
        <span className="flex items-center gap-1.5 text-caption text-ink-sub">{detail}</span>
      </span>
    </>
  );
  // Shared by both wrappers, so the card keeps its shape either way; only the link adds hover and
  // press effects.
  const look = 'flex items-center gap-3 rounded-xl border border-line bg-surface p-2.5';
  // An empty address counts as none, just like undefined.
  if (!href) return <div className={look}>{card}</div>;
  return (
    <Link
      href={href}
      className={`${look} transition-[background-color,opacity] duration-150 hover:bg-surface-hover active:opacity-80`}
    >
      {card}
    </Link>
  );
}
