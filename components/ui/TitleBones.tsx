import { Bones } from './Bones';

/** A round icon with a title and a line beside it, on their way. */
export const TitleBones = () => (
  <div aria-busy="true" className="flex gap-3.5">
    <div className="shimmer size-11 shrink-0 rounded-full" />
    <div className="flex-1 space-y-2.5 pt-0.5">
      <Bones count={2} className="h-4 max-w-45 last:h-3.5 last:max-w-30" />
    </div>
  </div>
);
