import { ilanIletisimBilgisiBul } from '@/utils/jobs/contactDetails';
import { sakincaliIcerik } from '@/utils/jobs/contentCheck';
import { latinDisiAlanlar } from '@/utils/jobs/latinScript';
import { shortRank } from '@/utils/ranks/shortRank';
import { textOf } from './write';

export interface PostText {
  title: string;
  description: string;
  requirements: string;
}

const WEB_ADDRESS = /https?:|www\./i;

/** Whether the company could publish it: the form makes the same checks. */
export const isPublishable = (text: Partial<PostText>) =>
  !ilanIletisimBilgisiBul(text).length &&
  !latinDisiAlanlar(text).length &&
  !sakincaliIcerik(text).length &&
  !WEB_ADDRESS.test(Object.values(text).join(' '));

/** Of what a model has written; null when it cannot be used. */
export function readPostText(given: Record<string, unknown>): PostText | null {
  const text = {
    title: textOf(given.title, 80),
    description: textOf(given.description, 1500),
    requirements: textOf(given.requirements, 500),
  };
  return text.title && text.description && isPublishable(text) ? text : null;
}

/** Only what the request itself says. */
export function plainPostText(position: string, shipName: string, shipType: string): PostText {
  const rank = position ? shortRank(position) : 'Gemi Personeli';
  const ship = [shipName, shipType && `(${shipType})`].filter(Boolean).join(' ');
  return {
    title: `${rank} Aranıyor`,
    description: `${ship ? `${ship} gemimizde` : 'Gemimizde'} görev alacak ${rank} arıyoruz. Kontrat süresi ve katılış tarihi görüşmede netleşir.`,
    requirements: `${position ? `${rank} yeterliliği, geçerli` : 'Geçerli'} gemi adamı cüzdanı, sağlık raporu ve temel STCW belgeleri.`,
  };
}
