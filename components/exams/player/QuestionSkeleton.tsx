import { Bones } from '@/components/ui/Bones';

/** A question on its way, where `QuestionScreen` will show it. */
export const QuestionSkeleton = () => (
  <main
    aria-busy="true"
    data-exam
    className="mx-(--bleed,0px) flex h-full flex-col overflow-hidden bg-canvas text-ink"
  >
    <header className="shrink-0 border-line border-b bg-card pt-[env(safe-area-inset-top)]">
      <p role="status" className="grid min-h-19 place-items-center font-semibold text-ink-sub text-sm">
        Sınav Yükleniyor...
      </p>
    </header>
    <div className="mx-auto w-full max-w-[800px] flex-1 px-5 pt-7 lg:px-8 lg:py-12">
      <div className="shimmer h-7 w-28" />
      <div className="mt-5 space-y-3">
        <Bones count={2} className="h-6 last:w-2/3" />
      </div>
      <div className="mt-8 space-y-3">
        <Bones count={4} className="h-16 rounded-2xl" />
      </div>
    </div>
    <footer className="shrink-0 border-line border-t bg-card pb-[env(safe-area-inset-bottom)]">
      <div className="mx-auto flex max-w-[800px] gap-3 px-5 py-3.5 md:justify-between lg:px-8">
        <div className="shimmer h-14 w-26 rounded-2xl" />
        <div className="shimmer h-14 flex-1 rounded-2xl md:w-60 md:flex-none" />
      </div>
    </footer>
  </main>
);
