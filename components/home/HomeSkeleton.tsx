/** The seafarer's home on its way: greeting, status, figures and posts. */
export const HomeSkeleton = () => (
  <main aria-busy="true" className="relative isolate mx-(--bleed,0px) min-h-full overflow-hidden bg-canvas">
    <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-65" />
    <div className="mx-auto max-w-[1280px] space-y-4 px-5 pt-[max(48px,calc(env(safe-area-inset-top)+16px))] pb-(--foot) lg:px-8 lg:pt-10">
      <div className="flex items-center gap-3 pb-2">
        <div className="flex-1 space-y-2.5">
          <div className="shimmer h-3.5 w-20" />
          <div className="shimmer h-6 w-44 lg:w-64" />
        </div>
        <div className="shimmer size-10 rounded-full" />
        <div className="shimmer size-10 rounded-full" />
      </div>
      <div className="grid gap-4 *:h-37 lg:grid-cols-3">
        <div className="shimmer rounded-card" />
        <div className="shimmer rounded-card max-lg:hidden" />
        <div className="shimmer rounded-card max-lg:hidden" />
      </div>
      <div className="grid grid-cols-2 gap-4 *:h-25 lg:grid-cols-4">
        <div className="shimmer rounded-card" />
        <div className="shimmer rounded-card" />
        <div className="shimmer rounded-card max-lg:hidden" />
        <div className="shimmer rounded-card max-lg:hidden" />
      </div>
      <div className="shimmer h-80 rounded-card" />
    </div>
  </main>
);
