import { BAGLAM, tx } from '@/i18n/tx';

/** The name of a stage on the company's board. It has its own translations: "Başvuru" alone is an application. */
export const asamaAdi = (label: string) => tx(`${label}${BAGLAM}aşama`);
