import { Anchor } from 'lucide-react';

/** 44 by 60 pixels; the lower end of its stem marks the point. */
export const MapPin = () => (
  <span aria-hidden className="grid justify-items-center">
    <span className="grid size-11 place-items-center rounded-full border-3 border-white bg-blue-600 text-white shadow-float">
      <Anchor className="size-5" />
    </span>
    <i className="h-4 w-[3px] rounded-b-full bg-blue-600" />
  </span>
);
