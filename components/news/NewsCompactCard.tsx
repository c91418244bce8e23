/*
 * Draws one news item as a row card, with its text on one side and a square picture on the other.
 * newsCard derives the look, the headline and the link from the props, and the link is spread on
 * the card itself, so the press belongs to the whole surface. memo uses showsTheSame, so a render
 * of the parent is skipped here when that comparison returns true. Read items are faded and get a
 * check mark.
 */
import { CheckCheck, Clock, MapPin } from 'lucide-react';
import { type CSSProperties, memo } from 'react';
import { Card } from '@/components/ui/Card';
import { shortAge } from '@/utils/news/newsAge';
import { CategoryPill } from './CategoryPill';
import { NewsAge } from './NewsAge';
import { NewsPicture } from './NewsPicture';
import { type NewsCardProps, newsCard, showsTheSame } from './newsCard';

/**
 * The box is size-24, 96 px at the usual root size, so 200 px stays sharp at two device pixels for
 * each CSS pixel.
 */
const PICTURE_SIZE = { width: 200, height: 200 };

/** An item as a row of a list: the headline beside a small picture. */
export const NewsCompactCard = memo(function NewsCompactCard(props: NewsCardProps) {
  // newsCard needs the props whole, so they are taken apart here and not in the signature.
  const { item, isRead } = props;
  // look.accent becomes --accent, which colours the circle and the letter; look.shade fills the
  // box behind the picture. Circle and letter are the fallback of NewsPicture, for an item whose
  // picture is missing or does not come.
  const { letter, look, isLocal, headline, link } = newsCard(props);
  // The link is spread before className and style, so the values written here win over any of the
  // same name in it.
  return (
    <Card
      as="article"
      padding="none"
      {...link}
      className={`flex h-full gap-4 p-3.5 pl-4 cramped:flex-col ${isRead ? 'opacity-65' : ''}`}
      style={{ '--accent': look.accent } as CSSProperties}
    >
      <div className="flex min-w-0 flex-1 flex-col">
        <div className="flex flex-wrap gap-1.5">
          <CategoryPill category={item.category} />
          {isLocal && (
            <span className="inline-flex min-h-5.5 items-center gap-1 rounded-md bg-ok-soft px-2 font-bold text-[10.5px]/4 text-ok tracking-[.04em]">
              <MapPin aria-hidden className="size-3" />
              YEREL
            </span>
          )}
        </div>
        <h3 className="wrap-break-word mt-2 line-clamp-3 text-pretty font-semibold text-[15px]/5">
          {headline}
        </h3>
        <p className="mt-auto flex items-center gap-1.5 pt-2 text-caption text-ink-sub">
          <span className="max-w-[120px] truncate cramped:max-w-none">{item.source}</span>
          {isRead && <CheckCheck aria-label="Okundu" className="size-3.5 shrink-0 text-ok" />}
          <span aria-hidden>·</span>
          <Clock aria-hidden className="size-3 shrink-0" />
          <span className="whitespace-nowrap">
            <NewsAge item={item} ageOf={shortAge} />
          </span>
        </p>
      </div>
      <span
        className="relative grid size-24 shrink-0 place-items-center self-center overflow-hidden cramped:self-start rounded-xl"
        style={{ backgroundColor: look.shade }}
      >
        <NewsPicture address={item.imageUrl} size={PICTURE_SIZE} className="size-full object-cover">
          <i className="absolute -top-5 -right-5 size-16 rounded-full bg-(--accent) opacity-25" />
          <span aria-hidden className="font-extrabold text-(--accent) text-[38px]">
            {letter}
          </span>
        </NewsPicture>
      </span>
    </Card>
  );
}, showsTheSame);
