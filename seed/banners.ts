import type { Banner } from '@/services/banners/banner';
import type { NewDocument } from '@/services/storedDocument';
import { daysAgo } from './dates';
import type { Document } from './document';
import { pictureAddress } from './pictures/pictureAddress';

type SponsorPicture = {
  id: string;
  title: string;
  line: string;
  /** Of the ship in it. */
  shipType: string;
  linkUrl?: string;
};

export const BANNERS: readonly SponsorPicture[] = [
  {
    id: 'stcwKurslari',
    title: 'STCW yenileme kursları',
    line: 'Kıyı Denizcilik Kursu · Ocak kayıtları açık',
    shipType: 'Container Ship',
    linkUrl: 'https://kurs.keldo.example/stcw',
  },
  {
    id: 'gemiadamiSigortasi',
    title: 'Gemi adamı sigortası',
    line: 'Kontrat boyunca geçerli poliçe',
    shipType: 'Passenger Ship',
    linkUrl: 'https://sigorta.keldo.example',
  },
  {
    id: 'isKiyafetleri',
    title: 'Vardiyaya hazır giysiler',
    line: 'Dayanıklı tulum, bot ve yağmurluk',
    shipType: 'Bulk Carrier',
  },
];

export const bannerDocuments = (): Document[] =>
  BANNERS.map(({ id, linkUrl }, index) => [
    `cms_banners/${id}`,
    {
      imageUrl: pictureAddress(`banner-${id}`),
      ...(linkUrl && { linkUrl }),
      createdAt: daysAgo(index + 1),
    } satisfies NewDocument<Banner>,
  ]);
