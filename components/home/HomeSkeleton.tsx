/*
 * Fills the home until it can be drawn, either with markup already in the page or with shimmering
 * shapes. The first element holds that markup, and a sibling selector hides the shapes as soon as
 * it is not empty. This works only while the element stands before the shapes under the same
 * parent, and while `LAST_PICTURE` is the id `last-home` that the selector spells out.
 */
import './lastPicture.css';
import { Bones } from '@/components/ui/Bones';
import { LAST_PICTURE, useLastPictureMark } from './lastPicture';

/**
 * Kept outside the component so that every render passes the same object: React then sees no
 * changed prop and has no reason to write over the element's content.
 */
const LEFT_ALONE = { __html: '' };

/** The seafarer's home on its way: greeting, status, figures and posts. */
export function HomeSkeleton() {
  useLastPictureMark();
  return (
    <main aria-busy="true" className="relative isolate mx-(--bleed,0px) min-h-full overflow-hidden bg-canvas">
      <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-90" />
      <div
        id={LAST_PICTURE}
        inert
        aria-hidden
        suppressHydrationWarning
        // biome-ignore lint/security/noDangerouslySetInnerHtml: React keeps what the page itself has put there
        dangerouslySetInnerHTML={LEFT_ALONE}
        className="overflow-hidden scroll-gutter"
      />
      <div className="[#last-home:not(:empty)~&]:hidden mx-auto max-w-[1280px] space-y-4 px-5 pt-[max(48px,calc(env(safe-area-inset-top)+16px))] pb-(--foot) lg:space-y-5 lg:px-8 lg:pt-8">
        <div className="flex items-center gap-1.5 lg:gap-2">
          <div className="flex-1 space-y-2.5 py-1">
            <div className="shimmer h-3.5 w-20" />
            <div className="shimmer h-6 w-36 lg:h-8 lg:w-64" />
          </div>
          <Bones count={4} className="size-10 rounded-full" />
        </div>
        <div className="flex gap-2 overflow-hidden py-1">
          <Bones count={3} className="h-9 w-28 shrink-0 rounded-full" />
        </div>
        <div className="grid gap-4 lg:grid-cols-3 lg:gap-5">
          <Bones count={3} className="h-37 rounded-3xl" />
        </div>
        <div className="grid grid-cols-2 gap-4 min-[769px]:grid-cols-4">
          <Bones count={6} className="h-25 rounded-card" />
        </div>
      </div>
    </main>
  );
}
