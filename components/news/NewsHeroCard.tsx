/*
 * Draws one news item large, with its headline over a picture that fills the card. The picture and
 * a darkening gradient lie behind the text, and a PressLayer takes the press for the whole card.
 * The article's shrinking and its focus ring look at its first child, so PressLayer has to stay
 * first. newsCard derives the texts, the look and the link from the props, and memo skips a render
 * when showsTheSame finds nothing to redraw.
 */
import { CheckCheck, Clock, MapPin } from 'lucide-react';
import { type CSSProperties, memo } from 'react';
import { PressLayer } from '@/components/ui/PressLayer';
import { longAge } from '@/utils/news/newsAge';
import { NewsAge } from './NewsAge';
import { NewsPicture } from './NewsPicture';
import { type NewsCardProps, newsCard, showsTheSame } from './newsCard';

/**
 * A 16:10 shape; the card's own shape varies with the window, and object-cover crops what does not
 * fit.
 */
const PICTURE_SIZE = { width: 800, height: 500 };
/**
 * Shape and type shared by the badges; each adds only its own colours.
 */
const PILL =
  'inline-flex min-h-6 items-center gap-1 rounded-full px-2.5 font-bold text-[11px]/4 tracking-[.04em]';

/** The first item of a list: its headline stands on a picture as wide as the page. */
export const NewsHeroCard = memo(function NewsHeroCard(props: NewsCardProps) {
  const { item, isRead } = props;
  const { category, letter, look, isLocal, headline, link } = newsCard(props);
  // The label is taken out because PressLayer gets it as aria-label; the rest of the link is
  // spread as it is.
  const { label, ...press } = link;
  // isolate keeps the -z-10 layer inside the card; without it the picture could slip behind the
  // page's background. join() puts commas between the gradient's colours, as CSS needs them. That
  // gradient shows until the picture has come, and stays behind the circles and the letter when
  // none does.
  return (
    <article
      className={`relative isolate flex h-full min-h-[190px] md:min-h-[250px] flex-col justify-end overflow-hidden rounded-card p-5 text-white shadow-card transition-transform duration-[180ms] ease-settle has-[>:first-child:active]:scale-[.98] has-[>:first-child:focus-visible]:outline-2 has-[>:first-child:focus-visible]:outline-blue-500 has-[>:first-child:focus-visible]:outline-offset-2 ${isRead ? 'opacity-70' : ''}`}
      style={{ '--accent': look.accent } as CSSProperties}
    >
      <PressLayer {...press} aria-label={label} />
      <span
        className="absolute inset-0 -z-10"
        style={{ background: `linear-gradient(135deg, ${look.gradient.join()})` }}
      >
        <NewsPicture
          address={item.imageUrl}
          size={PICTURE_SIZE}
          className="size-full object-cover lg:object-[50%_25%]"
        >
          <i className="absolute -top-14 -right-10 size-52 rounded-full bg-(--accent) opacity-15" />
          <i className="absolute -bottom-20 -left-12 size-60 rounded-full bg-(--accent) opacity-10" />
          <span aria-hidden className="absolute top-2 right-7 font-extrabold text-[130px]/none opacity-12">
            {letter}
          </span>
        </NewsPicture>
        <span className="absolute inset-0 bg-[linear-gradient(rgb(0_0_0/.15),rgb(0_0_0/.35)_40%,rgb(0_0_0/.85))]" />
      </span>
      <div className="flex flex-wrap gap-2">
        <span className={`${PILL} bg-(--accent)`}>{category}</span>
        {isLocal && (
          <span className={`${PILL} bg-white/85 text-slate-900`}>
            <MapPin aria-hidden className="size-3" />
            YEREL
          </span>
        )}
        {isRead && (
          <span className={`${PILL} bg-emerald-700`}>
            <CheckCheck aria-hidden className="size-3" />
            Okundu
          </span>
        )}
      </div>
      <h3 className="wrap-break-word mt-2.5 line-clamp-3 text-pretty font-bold text-[21px]/6.5 tracking-[-.3px] lg:text-[26px]/8">
        {headline}
      </h3>
      <p className="mt-2.5 flex flex-wrap items-center gap-x-2 font-medium text-[13px]/4.5 text-white/90">
        {item.source}
        <Dot />
        {item.readingTimeMinutes && (
          <>
            <Clock aria-hidden className="size-3.5" />
            {item.readingTimeMinutes} dk
            <Dot />
          </>
        )}
        <NewsAge item={item} ageOf={longAge} />
      </p>
    </article>
  );
}, showsTheSame);

/**
 * Drawn, not typed, and hidden from screen readers. The dot after the reading time is rendered
 * together with it, so an item without a reading time does not get two dots in a row.
 */
const Dot = () => <i aria-hidden className="size-1 rounded-full bg-white/70" />;
