/*
 * Shows three short reviews as cards and, below them, one longer success story. The two halves get
 * their words differently: the reviews are constants in Turkish, while the heading and the story
 * go through useText and follow the language switch. That is why the list carries its own `lang`,
 * and the story stands outside it.
 */
import { Award, Quote, Star } from 'lucide-react';
import { Heading, Section } from './Section';
import { useText } from './useText';

/**
 * Names serve as React keys and must be unique. The round badge shows the first character of the
 * whole name, title included: 'Kpt.' gives K and 'Müh.' gives M. The quotation marks are added in
 * the markup, so the texts come without them.
 */
const REVIEWS = [
  {
    name: 'Kpt. Serkan A.',
    role: 'Uzak Yol Kaptanı',
    text: '15 yıldır bu meslekteyim, iş bulmak hiç bu kadar kolay ve şeffaf gelmemişti. Keldo üzerinden 3 gün içinde kontratımı imzaladım.',
  },
  {
    name: 'Müh. Elif D.',
    role: '2. Mühendis',
    text: 'Filtreleme harika. Yalnızca istediğim gemi tipindeki ve maaş aralığındaki ilanları görüyorum. Hiç vakit kaybetmiyorum.',
  },
  {
    name: 'Kpt. Murat Ç.',
    role: 'Liman Kaptanı',
    text: 'Karşıma çıkan firmaların hepsi kaliteli, kurumsal ve güvenilirdi. Keldo ekibine teşekkür ederim.',
  },
];

/** The fixed first letter of the captain's name in `success_name`. */
const CAPTAIN = 'O';

/** The reviews are the windows of one bridge: the same horizon runs behind all three. */
export function Reviews() {
  const text = useText();
  // The five stars are the same on every card and do not come from the data; the drawn row and its
  // label '5 yıldız' have to agree. The author line has `mt-auto`, which pushes it to the foot of
  // its card, so the names line up although the quotes differ in length. The id is the target of a
  // button in NavigationBar. `lang="tr"` on the list makes a screen reader pronounce the reviews
  // as Turkish even when the page is set to English.
  return (
    <Section id="yorumlar">
      <Heading title={text('reviews_title')} />
      <ul lang="tr" className="grid gap-4 md:grid-cols-3">
        {REVIEWS.map((review) => (
          <li
            key={review.name}
            className="landing-pane flex flex-col rounded-3xl border border-white/14 p-6 md:min-h-96 md:p-5 lg:p-7"
          >
            <div className="flex items-center justify-between">
              <Quote aria-hidden className="size-10 text-sky-300/60" fill="currentColor" strokeWidth={0} />
              <span role="img" aria-label="5 yıldız" className="flex gap-0.5 text-amber-400">
                {[1, 2, 3, 4, 5].map((star) => (
                  <Star key={star} className="size-4" fill="currentColor" />
                ))}
              </span>
            </div>
            <blockquote className="mt-6 mb-14 text-pretty text-[17px]/7 text-slate-200 italic">
              "{review.text}"
            </blockquote>
            <p className="mt-auto flex items-center gap-3 whitespace-nowrap">
              <span
                aria-hidden
                className="grid size-11 place-items-center rounded-full bg-blue-600 font-bold"
              >
                {review.name[0]}
              </span>
              <span>
                <b className="block font-semibold">{review.name}</b>
                <span className="text-slate-400 text-sm">{review.role}</span>
              </span>
            </p>
          </li>
        ))}
      </ul>
      <figure className="landing-story mt-4 grid gap-8 rounded-[32px] border border-amber-300/20 p-6 md:grid-cols-[auto_1fr] md:p-8 lg:gap-12 lg:p-12">
        <figcaption className="md:w-48 lg:w-64">
          <p className="inline-flex min-h-8 items-center gap-2 whitespace-nowrap rounded-full bg-amber-400/15 px-3.5 font-semibold text-amber-200 text-section">
            <Award aria-hidden className="size-4" />
            {text('success_badge')}
          </p>
          <span
            aria-hidden
            className="landing-captain mt-6 grid size-24 place-items-center rounded-3xl font-extrabold text-display"
          >
            {CAPTAIN}
          </span>
          <h3 className="mt-5 text-h3">{text('success_name')}</h3>
          <p className="text-slate-400">{text('success_title')}</p>
        </figcaption>
        <blockquote className="self-center text-pretty font-medium text-[20px]/8 text-slate-100 italic md:text-[22px]/9 lg:text-[27px]/10">
          "{text('success_text')}"
        </blockquote>
      </figure>
    </Section>
  );
}
