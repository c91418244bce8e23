/*
 * Holds the article's place while it loads: label, title, picture and text. TextBones is also used
 * by ArticleText, when the article is there but its body is not.
 */
import { Bones } from '@/components/ui/Bones';

/**
 * The bones are hidden from screen readers, which get the status line instead.
 */
export const ArticleSkeleton = () => (
  <div className="mx-auto max-w-[1144px] px-5 pt-6 lg:px-8 lg:pt-10">
    <p role="status" className="sr-only">
      Yükleniyor...
    </p>
    <div aria-hidden className="max-w-[720px]">
      <div className="shimmer h-7 w-20" />
      <div className="mt-4 space-y-2.5">
        <Bones count={2} className="h-7" />
        <div className="shimmer h-4 w-3/5" />
      </div>
      <div className="shimmer mt-6 h-[250px] rounded-card!" />
      <div className="mt-8">
        <TextBones />
      </div>
    </div>
  </div>
);

/** Some paragraphs on their way. */
export const TextBones = () => (
  <div aria-hidden className="space-y-3">
    <Bones count={4} className="h-4" />
    <div className="shimmer h-4 w-2/3" />
  </div>
);
