/*
 * Draws a placeholder for the profile page while the account loads: a card with cover, round
 * picture and three lines, then a card of menu rows. The blocks hold no text, so aria-busy and the
 * hidden status line are what tell a screen reader that something is loading. The picture is 26
 * units high and pulled up by 13, so half of it lies over the cover.
 */
import { Bones } from '@/components/ui/Bones';
import { Card } from '@/components/ui/Card';
import { ProfileColumns } from './ProfileColumns';
import { SeaCover } from './SeaCover';

/**
 * Rows in the menu card; if the real menu has another number, the card changes height when it
 * takes over.
 */
const ENTRIES = 9;

/** The profile until the account is there, with the measures of its card and its menu. */
export const ProfileSkeleton = () => (
  <main aria-busy="true" className="relative isolate mx-(--bleed,0px) min-h-full bg-canvas">
    <p role="status" className="sr-only">
      Profil yükleniyor
    </p>
    <ProfileColumns>
      <Card size="lg" padding="none" className="overflow-hidden">
        <SeaCover className="h-28 md:h-40 lg:h-32" />
        <div className="px-5 pb-6 lg:px-6">
          <div className="-mt-13 relative size-26 rounded-full bg-card ring-4 ring-card">
            <div className="shimmer size-full rounded-full" />
          </div>
          <div className="shimmer mt-5 h-7 w-40" />
          <div className="shimmer mt-3 h-8 w-48 rounded-2xl" />
          <div className="shimmer mt-3.5 h-4 w-20" />
        </div>
      </Card>
      <Card size="lg" padding="none" className="py-1.5">
        {Array.from({ length: ENTRIES }, (_, entry) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
          <div key={entry} className="flex h-17 items-center gap-3 px-4 lg:gap-4 lg:px-5">
            <div className="shimmer size-10 shrink-0 rounded-xl" />
            <div className="flex-1 space-y-2">
              <Bones count={2} className="h-4 max-w-36 last:h-3 last:max-w-52" />
            </div>
          </div>
        ))}
      </Card>
    </ProfileColumns>
  </main>
);
