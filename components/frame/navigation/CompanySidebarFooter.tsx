/*
 * Fills the foot of the company's sidebar with the language picker, the fleet's health, the
 * profile link and the sign-out button. User, company, ships and crew come from hooks, and the
 * parts cope with data that has not arrived yet.
 */
import { LogOut } from 'lucide-react';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { mayEnter } from '@/components/core/companyPlaces';
import { DilSecici } from '@/components/core/DilSecici';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useAskedSignOut } from '@/components/core/useSignOutToLogin';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { tx } from '@/i18n/tx';
import { isKnown } from '@/utils/loading';
import { fleetHealth, healthTone } from './fleetHealth';
import { SidebarProfile } from './SidebarProfile';

/**
 * Used for both the permission check and the link, so the two can't drift apart.
 */
const PROFILE = '/(company)/company-profile';

export default function CompanySidebarFooter() {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const { companyName, companyLogo } = useCompanyIdentity();
  const { items: ships } = useCompanyShips();
  const crew = useCompanyCrew();
  const leave = useAskedSignOut();
  // Health needs at least one ship and a known crew, so no percentage is worked out from a list
  // still on its way. The profile loses its link only once the user data is there and forbids the
  // page. Photo and name fall back with ||, so an empty string is passed over as well: a user
  // without a name gets the company's, then the email, then a general word.
  return (
    <>
      <DilSecici uid={user?.uid} />
      {ships.length > 0 && isKnown(crew) && <FleetHealth health={fleetHealth(crew.items)} />}
      <SidebarProfile
        href={userData && !mayEnter(userData, PROFILE) ? undefined : PROFILE}
        photo={userData?.photoURL || companyLogo}
        isLogo
        name={userData?.name || companyName || user?.email || tx('Kullanıcı')}
        detail={
          <>
            <i aria-hidden className="size-1.5 rounded-full bg-ok" />
            {tx('Doğrulanmış')}
          </>
        }
      />
      <button
        type="button"
        onClick={leave}
        className="flex min-h-9.5 w-full items-center gap-3 rounded-lg px-3 text-ink-sub text-row transition-colors duration-150 hover:bg-surface-hover hover:text-danger"
      >
        <LogOut aria-hidden className="size-4.25 shrink-0" strokeWidth={1.9} />
        {tx('Çıkış Yap')}
      </button>
    </>
  );
}

/**
 * Complete class names, because Tailwind finds classes by scanning the source and would miss one
 * put together from the tone.
 */
const TEXTS = { ok: 'text-ok', warn: 'text-warn', danger: 'text-danger' };

/**
 * One number drives the bar, the printed percentage and, through healthTone, the colour of both;
 * it is expected on a scale of 0 to 100.
 */
function FleetHealth({ health }: { health: number }) {
  const tone = healthTone(health);
  const label = tx('Filo Sağlığı');
  return (
    <div className="rounded-xl border border-line bg-surface-alt p-3 text-caption">
      <span className="text-ink-sub">{label}</span>
      <div className="mt-1 flex items-center gap-2.5">
        <ProgressBar value={health} label={label} tone={tone} size="sm" className="flex-1" />
        <b className={`font-bold tabular-nums ${TEXTS[tone]}`}>{health}%</b>
      </div>
    </div>
  );
}
