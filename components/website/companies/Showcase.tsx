/*
 * Lays out one section of the companies page as a text half and a picture half, stacked below 1000
 * px and side by side from there on. The colour in renk is set once on the section, and the
 * number, the bullets and the large figure pick it up through --accent. The picture arrives as a
 * component and is renamed to Maket, because JSX would take a lower-case tag for an HTML element.
 */
import { accent } from '@/components/website/frame/accent';
import type { ShowcaseContent } from './showcases';

/**
 * The side is no part of the content, since it depends on the place in the list: CompaniesPage
 * passes true for indexes 1 and 3. It only moves the text visually with order-last on wide
 * screens; in the markup the text stays first, so narrow screens show it above the picture.
 */
type ShowcaseProps = ShowcaseContent & {
  /** With the mock-up on the left, where both stand side by side. */
  isMirrored: boolean;
};

/** One area of the company side: the problem, the answer, three points and a picture of the product. */
export const Showcase = ({
  no,
  etiket,
  renk,
  maket: Maket,
  baslik,
  problem,
  cozum,
  maddeler,
  stat,
  statLabel,
  isMirrored,
}: ShowcaseProps) => (
  <section
    className="grid grid-cols-1 gap-[26px] border-white/10 border-t py-12 min-[1000px]:grid-cols-2 min-[1000px]:items-center min-[1000px]:gap-[72px] min-[1000px]:py-24"
    style={accent(renk)}
  >
    <div className={isMirrored ? 'min-[1000px]:order-last' : ''}>
      <p className="flex items-center gap-3 font-bold text-[12px] uppercase leading-4 tracking-[.14em]">
        <span className="text-(--accent)">{no}</span>
        <span aria-hidden className="h-px w-7 bg-white/25" />
        <span className="text-slate-400">{etiket}</span>
      </p>
      <h2 className="mt-4 text-balance font-extrabold text-[25px] leading-8 tracking-[-.4px] [word-spacing:.06em] min-[1000px]:text-[36px] min-[1000px]:leading-[43px] min-[1000px]:tracking-[-.8px]">
        {baslik}
      </h2>
      <p className="mt-5 border-white/20 border-l-2 pl-4 text-[15px] text-slate-400 italic leading-6">
        {problem}
      </p>
      <p className="mt-5 text-[16px] text-slate-200 leading-[26px]">{cozum}</p>
      <ul className="mt-6 space-y-4">
        {maddeler.map(([title, text]) => (
          <li key={title} className="flex gap-3.5">
            <span aria-hidden className="mt-2 size-2 shrink-0 rounded-full bg-(--accent)" />
            <div>
              <h3 className="font-bold text-[15px] leading-6">{title}</h3>
              <p className="text-[14px] text-slate-400 leading-[22px]">{text}</p>
            </div>
          </li>
        ))}
      </ul>
      <p className="mt-7 flex flex-wrap items-baseline gap-x-3">
        <span className="font-extrabold text-(--accent) text-[40px] leading-[48px] tracking-[-.6px] [word-spacing:.06em]">
          {stat}
        </span>
        <span className="text-[14px] text-slate-400">{statLabel}</span>
      </p>
    </div>
    <Maket />
  </section>
);
