/*
 * Offers the store link to Android visitors. `decide` checks the conditions and `remember` stores
 * the closing time, while useInstallCard runs both and times the slide.
 */
import { deviceStore } from '@/services/deviceStore';
import { addresses } from '@/services/settings';
import { InstallCard } from './InstallCard';
import { useInstallCard } from './useInstallCard';

const DISMISSED_KEY = 'keldoAppBannerDismissed';
const QUIET = 3 * 24 * 60 * 60 * 1000;

/**
 * A missing or unreadable time becomes 0 or NaN and counts as never closed. At exactly three days
 * the difference equals QUIET, so the card may show again.
 */
function wasClosedLately() {
  const closedAt = Number(deviceStore.read(DISMISSED_KEY));
  return Number.isFinite(closedAt) && closedAt > 0 && Date.now() - closedAt < QUIET;
}

/**
 * Stays at module level because the hook's effect depends on it: a new function per render would
 * run the decision again.
 */
function decide(show: (delay: number) => void) {
  if (addresses.appStore && !wasClosedLately() && /android/i.test(navigator.userAgent)) show(600);
  return undefined;
}
const remember = () => deviceStore.write(DISMISSED_KEY, String(Date.now()));

/** Shows phone visitors with Android the app in its store. */
export default function AndroidInstallBanner() {
  const { shown, inView, close } = useInstallCard(decide, remember);
  if (!shown) return null;
  return (
    <InstallCard
      label="Uygulamayı indir"
      icon="/assets/images/icon.png"
      title="Keldo Videvida"
      line="Gemi adamı iş ilanlarına ücretsiz başvur, sertifikalarını takip et."
      inView={inView}
      onClose={close}
    >
      <a href={addresses.appStore} rel="noopener" className="press mt-2 block w-fit">
        <img src={addresses.storeBadge} alt="Google Play'den indirin" height={40} className="h-10 w-auto" />
      </a>
    </InstallCard>
  );
}
