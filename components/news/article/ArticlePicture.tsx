/*
 * Sets the article's picture at the width of the column, or of the whole screen on small ones. A
 * panel in the category's colours with its icon is handed to NewsPicture as its children.
 */
import { lookOf } from '@/components/news/categoryLooks';
import { NewsPicture } from '@/components/news/NewsPicture';

type ArticlePictureProps = { address: string | undefined; category: string | undefined };

export function ArticlePicture({ address, category }: ArticlePictureProps) {
  // Renamed with a capital because JSX takes a lower-case name for an HTML tag.
  const { gradient, icon: Glyph } = lookOf(category).article;
  return (
    <div className="-mx-5 mt-5 overflow-hidden lg:mx-0 lg:rounded-card">
      <NewsPicture address={address} className="h-[250px] w-full object-cover lg:object-[50%_25%]">
        <div className="relative grid h-[200px] place-items-center">
          <i
            className="absolute inset-0 opacity-10"
            style={{ background: `linear-gradient(135deg, ${gradient.join()})` }}
          />
          <Glyph aria-hidden size={64} strokeWidth={1.5} className="text-(--category) opacity-30" />
        </div>
      </NewsPicture>
    </div>
  );
}
