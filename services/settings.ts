import type { FirebaseOptions } from 'firebase/app';

/**
 * Every address and project setting of the interface. Hosted values come from `VITE_KELDO_*` at build time;
 * without them, or when the page names a local backend, everything runs against that one.
 */
declare global {
  /** "host:port" of the local backend, put into the page by whoever serves it. */
  var keldoBackend: string | undefined;
}

const env: Record<string, unknown> = import.meta.env ?? {};
/** A setting's text; "undefined" is what an unfilled one leaves behind in a built page. */
const setting = (name: string) => {
  const value = env[`VITE_KELDO_${name}`];
  return typeof value === 'string' && value !== '' && value !== 'undefined' ? value : undefined;
};

export type LocalBackend = { host: string; port: number; url: string };
export function parseLocalBackend(address: unknown): LocalBackend | null {
  const found = typeof address === 'string' ? /^([\w.-]+):(\d{1,5})$/.exec(address) : null;
  return found ? { host: found[1]!, port: Number(found[2]), url: `http://${address}` } : null;
}

const apiKey = setting('API_KEY');
const projectId = setting('PROJECT_ID');
const isHosted = apiKey !== undefined && projectId !== undefined;

/** None when the page runs on the hosted backend. */
export const localBackend =
  parseLocalBackend(globalThis.keldoBackend) ?? (isHosted ? null : parseLocalBackend('127.0.0.1:9199'));

const LOCAL_PROJECT = 'demo-keldo';
// The client library refuses empty texts, also where the local backend reads none of them.
export const firebaseConfig: FirebaseOptions = localBackend
  ? {
      apiKey: 'local',
      authDomain: 'localhost',
      projectId: LOCAL_PROJECT,
      storageBucket: `${LOCAL_PROJECT}.appspot.com`,
      messagingSenderId: '1',
      appId: '1:1:web:1',
      databaseURL: `${localBackend.url}?ns=${LOCAL_PROJECT}`,
    }
  : {
      apiKey,
      authDomain: setting('AUTH_DOMAIN'),
      projectId,
      storageBucket: setting('STORAGE_BUCKET'),
      messagingSenderId: setting('MESSAGING_SENDER_ID'),
      appId: setting('APP_ID'),
      measurementId: setting('MEASUREMENT_ID'),
      databaseURL: setting('DATABASE_URL'),
    };

export const FUNCTIONS_REGION = 'europe-west1';
export const DATABASE_ID = 'default';
export const APP_VERSION = '1.3.0';

const ownOrigin = globalThis.location?.origin ?? 'http://localhost';
/** Paths are put behind it. */
const site = (name: string) => (setting(name) ?? ownOrigin).replace(/\/+$/, '');

export const addresses = {
  /** Where the interface itself is served: canonical and shared links, legal pages. */
  webApp: site('WEB_APP_ADDRESS'),
  /** The operator's home site, which may be another host. */
  publicSite: site('PUBLIC_SITE_ADDRESS'),
  /** The mobile app's page in its store. */
  appStore: setting('APP_STORE_ADDRESS'),
  /** Where the desktop program's installer lies. */
  installer: setting('INSTALLER_ADDRESS') ?? '/indir/windows',
  /** The picture that links there, at best the store's own badge. */
  storeBadge: setting('STORE_BADGE_ADDRESS') ?? '/assets/images/store-badge.svg',
  /** Scales pictures for lists; unset, they are loaded as they are. */
  imageService: setting('IMAGE_SERVICE_ADDRESS'),
  /** Part of the addresses by which outlets fill in chance photos: they show nothing of the news. */
  chancePhotos: setting('CHANCE_PHOTO_ADDRESS'),
  /** Gives the sign of a web page by its host; unset, a globe stands for every page. */
  favicons: setting('FAVICON_ADDRESS'),
  /** Tells today's exchange rates; unset, the salary tools count with fixed ones. */
  exchangeRates: setting('EXCHANGE_RATE_ADDRESS'),
  /** The web calendar that an agreed interview can be entered in. */
  calendar: setting('CALENDAR_ADDRESS') ?? 'https://calendar.google.com',
  /** Tiles of a street map, with {z}, {x} and {y}; unset, maps show water with its coordinates. */
  mapTiles: setting('MAP_TILE_ADDRESS'),
  /** A map service's pages: one shows a point, the other leads there. */
  mapPage: setting('MAP_PAGE_ADDRESS') ?? 'https://www.google.com/maps/search/',
  directions: setting('DIRECTIONS_ADDRESS') ?? 'https://www.google.com/maps/dir/',
  /** The messengers' pages for a text to share. */
  whatsAppShare: setting('WHATSAPP_SHARE_ADDRESS') ?? 'https://wa.me/',
  telegramShare: setting('TELEGRAM_SHARE_ADDRESS') ?? 'https://t.me/share/url',
  /** Where new posts are announced. */
  telegramChannel: setting('TELEGRAM_CHANNEL_ADDRESS') ?? 'https://telegram.example/keldo',
  /** Keldo's page on the review site. */
  reviewSite: setting('REVIEW_SITE_ADDRESS'),
} as const;

/** Of passwords for accounts that a company opens: a word of four letters, and the marks of which one ends them. */
export const tempPasswordParts = { word: 'Rota', marks: '!?*+' } as const;
