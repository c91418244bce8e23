/*
 * Shows the logo, name and sector, with a set of buttons that depends on whether the card is being
 * edited. Data and actions come in through `profile`, the result of `useCompanyCard` in the
 * parent; the only thing kept here is whether a logo is on its way. At rest there is one button,
 * which starts the editing; after that cancel and save take its place, and `children` follow in
 * the same grid either way.
 */
import { Building2, Camera, Pencil, Save, X } from 'lucide-react';
import type { ReactNode } from 'react';
import { PageTour } from '@/components/core/pageTours/PageTour';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { CompanyProfile } from './useCompanyCard';

/** The company as candidates see it, and the buttons that change it; one more stands in `children`. */
export function ProfileCard({ profile, children }: { profile: CompanyProfile; children: ReactNode }) {
  // This `busy` goes to the save button; the logo has a flag of its own.
  const { card, isEditing, edit, cancel, saveCompanyProfile, uploadCompanyLogo, busy } = profile;
  // Kept apart from `profile.busy`, so that the camera badge turns into a spinner for an upload
  // and not for a save.
  const logo = useBusy();
  // The picture is keyed by its address: a new logo mounts a fresh `Picture`, which drops any
  // state the old one held. Name and sector fall back with `||` because a card can hold empty
  // strings, which `??` would let through as blank lines. The save button stands outside the form
  // element of `CompanyForm`, so it calls `saveCompanyProfile` directly instead of submitting.
  return (
    <section className="flex flex-col items-center rounded-2xl border border-line bg-card p-5 text-center text-ink shadow-card lg:pt-7">
      <Pressable
        aria-label={tx('Logoyu değiştir')}
        busy={logo.busy}
        onClick={() => logo.run(uploadCompanyLogo)}
        className="press relative rounded-full"
      >
        <Picture
          key={card.photoURL}
          src={card.photoURL}
          className="size-28 rounded-full border-[3px] border-blue-600 bg-white object-contain p-2"
          fallback={
            <span className="grid size-28 place-items-center rounded-full border-[3px] border-blue-600 bg-blue-50 text-blue-600 dark:bg-blue-500/15 dark:text-blue-300">
              <Building2 aria-hidden strokeWidth={1.5} className="size-12" />
            </span>
          }
        />
        <span className="absolute right-0 bottom-0 grid size-9 place-items-center rounded-full bg-blue-600 text-white ring-4 ring-card">
          {logo.busy ? <Spinner className="size-4.5" /> : <Camera aria-hidden className="size-4.5" />}
        </span>
      </Pressable>
      <h2 className="wrap-break-word mt-4 max-w-full text-balance text-h3">
        {card.companyName || tx('Şirket')}
      </h2>
      <p className="wrap-break-word mt-1 max-w-full text-ink-sub text-sm">
        {card.sector || tx('Denizcilik')}
      </p>
      <div className="mt-5 grid w-full grid-cols-2 gap-2 cramped:grid-cols-1 lg:max-xl:grid-cols-1">
        {isEditing ? (
          <>
            <Button
              tone="plain"
              icon={X}
              onClick={cancel}
              className="border-orange-500/40! px-3 text-orange-700! dark:text-orange-300!"
            >
              {tx('İptal')}
            </Button>
            <PageTour id="company-profile">
              <Button
                tone="accent"
                icon={Save}
                busy={busy}
                onClick={saveCompanyProfile}
                className="w-full px-3"
              >
                {tx('Kaydet')}
              </Button>
            </PageTour>
          </>
        ) : (
          <Button tone="accent" icon={Pencil} onClick={edit} className="px-3">
            {tx('Düzenle')}
          </Button>
        )}
        {children}
      </div>
    </section>
  );
}
