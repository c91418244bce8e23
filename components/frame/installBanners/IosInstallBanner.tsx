/*
 * Explains the home-screen steps to iOS visitors who have neither installed the site nor closed
 * the card before. If the cookie question is still open, `decide` hands over to a poll that ends
 * with the answer or after two minutes.
 */
import { isCookieQuestionAnswered } from '@/services/cookieChoice';
import { deviceStore } from '@/services/deviceStore';
import { isIosDevice } from '@/utils/isIosDevice';
import { InstallCard } from './InstallCard';
import { useInstallCard } from './useInstallCard';

const DISMISSED_KEY = 'keldoIosInstallDismissed';
const ASK_EVERY = 800;
const ASK_FOR = 120_000;

/**
 * A browser that throws on these checks counts as not installed.
 */
function isInstalled() {
  try {
    const fromHomeScreen = 'standalone' in navigator && navigator.standalone === true;
    return fromHomeScreen || matchMedia('(display-mode: standalone)').matches;
  } catch {
    return false;
  }
}

/** One question at a time: the card waits until the cookie bar has its answer. */
function showAfterCookieAnswer(show: (delay: number) => void) {
  // Names both timers before they exist, which works because it first runs from a timer or the
  // hook's cleanup.
  const stop = () => {
    clearInterval(asking);
    clearTimeout(end);
  };
  // An answer given after 1000 ms is noticed at the 1600 ms tick, and the card slides in 400 ms
  // later.
  const asking = setInterval(() => {
    if (!isCookieQuestionAnswered()) return;
    show(400);
    stop();
  }, ASK_EVERY);
  const end = setTimeout(stop, ASK_FOR);
  return stop;
}

function decide(show: (delay: number) => void) {
  if (!isIosDevice(navigator.userAgent, 'ontouchend' in document) || isInstalled()) return undefined;
  // Any non-empty stored value keeps the card away for good; no time limit applies here.
  if (deviceStore.read(DISMISSED_KEY)) return undefined;
  if (!isCookieQuestionAnswered()) return showAfterCookieAnswer(show);
  show(900);
  return undefined;
}
const remember = () => deviceStore.write(DISMISSED_KEY, '1');

/** Tells iPhone and iPad visitors how to put the site on their home screen. */
export default function IosInstallBanner() {
  const { shown, inView, close } = useInstallCard(decide, remember);
  if (!shown) return null;
  return (
    <InstallCard
      label="Uygulamayı ana ekrana ekle"
      icon="/assets/pwa-icon-192.png"
      title="Keldo’yu ana ekrana ekle"
      line={
        <>
          Alttaki <b>Paylaş</b> düğmesine dokun, <b>“Ana Ekrana Ekle”</b> seç. Uygulama gibi tam ekran açılır.
        </>
      }
      inView={inView}
      onClose={close}
    />
  );
}
