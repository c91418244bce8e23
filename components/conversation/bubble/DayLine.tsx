/** Where a day begins. */
export const DayLine = ({ children }: { children: string }) => (
  <p className="flex justify-center pt-5 pb-2">
    <span className="rounded-full bg-white/85 px-3 py-1 font-semibold text-[12px]/4 text-slate-600 dark:bg-neutral-800 dark:text-slate-300">
      {children}
    </span>
  </p>
);
