/*
 * Holds the texts of the page tours, keyed by the id under which each is remembered as seen.
 * `after` makes a chain of the crew tours: template, then excel, then add. A tour without it waits
 * for no other.
 */
import { txk } from '@/i18n/tx';

/**
 * `after` is a plain string here, so the compiler does not check that it names an existing tour.
 */
type PageTourText = {
  text: string;
  /** The tour that has to be seen first: one tooltip at a time. */
  after?: string;
  /**
   * Left out, the bubble stands below the control.
   */
  placement?: 'top' | 'bottom';
};

/** What the company's screens explain once. */
export const PAGE_TOURS = {
  'company-jobs': { text: txk('Denizci ilanı oluşturmak için buraya dokunun.') },
  'company-profile': { text: txk('Şirket bilgilerinizi güncelledikten sonra buradan kaydedin.') },
  'crew-template': {
    text: txk('Önce bu Excel şablonunu indirin. İçini doldurup sisteme aktarabilirsiniz.'),
  },
  'crew-excel': {
    text: txk('Şablonu doldurup kaydettikten sonra buradan yükleyin. Toplu personel eklemede çok hızlıdır.'),
    after: 'crew-template',
  },
  'crew-add': {
    text: txk(
      'Tekli personel eklemek için buraya dokunun. Ad, iletişim ve belge tarihlerini girebilirsiniz.',
    ),
    after: 'crew-excel',
  },
  index: {
    text: txk(
      "Keldo AI'ye komut yazıp göndermek için bu butonu kullanın. Yazmak yerine mikrofona basıp konuşabilirsiniz.",
    ),
    placement: 'top',
  },
} as const satisfies Record<string, PageTourText>;
