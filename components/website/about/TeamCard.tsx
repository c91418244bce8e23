/*
 * Draws one team member as a list item: portrait, name, role, biography and optional profile
 * links. The member's colour enters once through `accent(color)` on the outer element, and the
 * classes inside read it back as `--accent`. Since the root is an `li`, the caller has to supply
 * the surrounding list.
 */
import { Globe, type LucideIcon, Users } from 'lucide-react';
import { accent } from '@/components/website/frame/accent';
import { CARD_BOX } from '@/components/website/frame/SectionCard';
import type { TeamMember } from '@/components/website/operator';

type ProfileChipProps = { icon: LucideIcon; label: string; href: string; color: string };

/**
 * Sets its own accent on the link, which takes precedence over the card's colour inside the chip.
 * `icon` is renamed to `Icon` because JSX reads a lowercase tag as an HTML element.
 */
const ProfileChip = ({ icon: Icon, label, href, color }: ProfileChipProps) => (
  <a
    href={href}
    target="_blank"
    rel="noopener noreferrer"
    className="press touch flex min-h-8 items-center gap-1.5 rounded-lg bg-(--accent)/12 px-3 font-semibold text-(--accent) text-[12px] hover:bg-(--accent)/20"
    style={accent(color)}
  >
    <Icon size={14} aria-hidden />
    {label}
  </a>
);

/**
 * Without a `photo`, the initials fill a circle of the same size, so names stay aligned across
 * cards. They are hidden from screen readers because the full name follows. `profiles` is all or
 * nothing: when present, both chips are drawn, so both addresses are needed.
 */
export const TeamCard = ({ name, role, biography, color, photo, initials, profiles }: TeamMember) => (
  <li className={CARD_BOX} style={accent(color)}>
    <div className="flex items-center gap-3.5">
      {photo ? (
        <img
          src={photo.uri}
          alt=""
          width={photo.width}
          height={photo.height}
          className="size-12 shrink-0 rounded-full object-cover"
        />
      ) : (
        <span
          aria-hidden
          className="grid size-12 shrink-0 place-items-center rounded-full bg-(--accent)/15 font-bold text-(--accent) text-[16px]"
        >
          {initials}
        </span>
      )}
      <div>
        <h3 className="font-bold text-[16px] leading-[22px]">{name}</h3>
        <p className="text-(--accent) text-[13px] leading-[18px]">{role}</p>
      </div>
    </div>
    <p className="mt-3 text-slate-400 text-sm leading-[22px]">{biography}</p>
    {profiles && (
      <div className="mt-3 flex flex-wrap gap-2">
        <ProfileChip icon={Globe} label="Akademik profil" href={profiles.academic} color="#3b82f6" />
        <ProfileChip icon={Users} label="ORCID" href={profiles.orcid} color="#22c55e" />
      </div>
    )}
  </li>
);
