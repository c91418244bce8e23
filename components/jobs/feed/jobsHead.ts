/*
 * Builds the head data of the job market once, when the module loads; JobsScreen hands it to
 * useHead.
 */
import { addresses } from '@/services/settings';
import { VOCABULARY } from '@/utils/structuredData';

/**
 * Shared by og:url, the canonical link and the structured data, so that all three name the same
 * page whichever tab is open.
 */
const url = `${addresses.webApp}/jobs`;

/**
 * A module constant, so useHead gets the same object at each render of JobsScreen.
 */
export const JOBS_HEAD = {
  title: 'Aktif Denizci İş İlanları 2026 – Uzakyol ve Yakınyol | Keldo',
  meta: {
    description:
      'Aktif denizci iş ilanları. Tanker, LNG, Konteyner (Container), Bulk Carrier (Kuru Yük) ve Offshore filolarında uzakyol ve yakınyol makine zabiti, güverte zabiti, kaptan, gemi adamı iş ilanları.',
    keywords:
      'denizci iş ilanları, aktif denizci ilanları, tanker iş ilanları, lng iş ilanları, konteyner gemi iş, bulk carrier iş ilanları, offshore iş ilanları, uzakyol kaptan, makine zabiti iş ilanı, yakın yol kaptan iş ilanı',
    robots: 'index, follow',
    'og:url': url,
    'og:title': 'Aktif Denizci İş İlanları – Keldo Kariyer',
    'og:description':
      'Tanker, LNG, Konteyner, Bulk Carrier ve Offshore filolarında uzakyol/yakınyol makine zabiti, güverte zabiti ve kaptan ilanları.',
    'og:type': 'website',
  },
  canonical: url,
  jsonLd: {
    '@context': VOCABULARY,
    '@type': 'ItemList',
    name: 'Denizcilik İş İlanları',
    description: 'Türkiye ve dünya genelinde güncel gemi adamı iş ilanları',
    url,
  },
};
