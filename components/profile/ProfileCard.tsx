/*
 * Draws the head of the profile page: cover, photo, sign-in badges, name, rank and place. It keeps
 * no state: what it shows comes from the account and from isGoogleLinked, and presses go back
 * through two callbacks. The role decides between company and personal wording, and the place is
 * left out when the account has none.
 */
import { BadgeCheck, Camera, MapPin, Phone, Smartphone, User } from 'lucide-react';
import type { ReactNode } from 'react';
import { Card } from '@/components/ui/Card';
import { Picture } from '@/components/ui/Picture';
import { Pressable } from '@/components/ui/Pressable';
import type { Profile } from '@/services/account/accountDocument';
import { upperRankName } from '@/utils/ranks/upperRankName';
import { SeaCover } from './SeaCover';

type ProfileCardProps = {
  account: Profile;
  /**
   * Comes apart from the account because the screen tracks it in a state of its own. It chooses
   * the colour of the G and the wording of its label.
   */
  isGoogleLinked: boolean;
  onPhoto: () => void;
  /**
   * Both sign-in badges call this, whether or not they show something as linked or verified.
   */
  onSecurity: () => void;
};

/** Who this is, as others see it. */
export function ProfileCard({ account, isGoogleLinked, onPhoto, onSecurity }: ProfileCardProps) {
  const { photoURL, location, isPhoneVerified } = account;
  // Chooses the name and the line below it together. A company shows companyName and a fixed text;
  // everyone else shows name and the rank. An empty position counts as missing, so '' is drawn as
  // the rank name of 'Denizci Adayı'.
  const isCompany = account.role === 'company';
  // Either the flag or the mere presence of gemiadamiData is enough for the mark beside the name.
  // A verified phone does not count here; it shows only in its own badge.
  const isVerified = Boolean(account.isVerified || account.gemiadamiData);
  return (
    <Card as="section" size="lg" padding="none" className="overflow-hidden">
      <SeaCover className="h-28 md:h-40 lg:h-32" />
      <div className="px-5 pb-6 lg:px-6">
        <div className="-mt-13 flex items-end justify-between">
          <Pressable
            aria-label="Fotoğrafı değiştir"
            onClick={onPhoto}
            className="press relative rounded-full"
          >
            <span className="grid size-26 place-items-center overflow-hidden rounded-full bg-surface-hover ring-4 ring-card">
              <Picture
                fadeIn
                src={photoURL}
                className="size-full object-cover"
                fallback={<User aria-hidden className="size-12 text-ink-sub" strokeWidth={1.5} />}
              />
            </span>
            <span className="absolute right-0 bottom-0 grid size-9 place-items-center rounded-full bg-blue-600 text-white ring-4 ring-card">
              <Camera aria-hidden className="size-4" />
            </span>
          </Pressable>
          <div className="flex gap-2">
            <SignInBadge
              label={isGoogleLinked ? 'Google hesabı: bağlı' : 'Google hesabı: bağlı değil'}
              onClick={onSecurity}
            >
              <span
                className={`font-extrabold text-[19px]/none ${isGoogleLinked ? 'text-ok' : 'text-ink-sub'}`}
              >
                G
              </span>
            </SignInBadge>
            <SignInBadge
              label={isPhoneVerified ? 'Telefon: doğrulanmış' : 'Telefon: doğrulanmamış'}
              onClick={onSecurity}
            >
              {isPhoneVerified ? (
                <Smartphone aria-hidden className="size-5 text-blue-600 dark:text-blue-400" />
              ) : (
                <Phone aria-hidden className="size-5 text-ink-sub" />
              )}
            </SignInBadge>
          </div>
        </div>
        <h1 className="wrap-anywhere mt-4 font-extrabold text-h2">
          {isCompany ? account.companyName : account.name}
          {isVerified && (
            <BadgeCheck
              aria-label="Doğrulanmış"
              className="ml-2 inline size-6 fill-blue-600 stroke-white align-[-4px] dark:stroke-card"
            />
          )}
        </h1>
        <p className="wrap-anywhere mt-2 inline-flex min-h-8 items-center rounded-2xl bg-blue-50 px-3 py-1 font-bold text-[13px]/4 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300">
          {isCompany ? 'KURUMSAL ÜYE' : upperRankName(account.position || 'Denizci Adayı')}
        </p>
        {location && (
          <p className="mt-3 flex items-center gap-1.5 text-ink-sub text-sm">
            <MapPin aria-hidden className="size-4 shrink-0" />
            <span className="wrap-anywhere min-w-0">{location}</span>
          </p>
        )}
      </div>
    </Card>
  );
}

type SignInBadgeProps = { label: string; onClick: () => void; children: ReactNode };

/**
 * The label is both the accessible name and the tooltip. It has to carry the state in words, since
 * the child is only an icon or a single letter whose colour says the rest.
 */
const SignInBadge = ({ label, onClick, children }: SignInBadgeProps) => (
  <Pressable
    aria-label={label}
    title={label}
    onClick={onClick}
    className="press grid size-11 place-items-center rounded-full border border-line bg-card hover:bg-surface-hover"
  >
    {children}
  </Pressable>
);
