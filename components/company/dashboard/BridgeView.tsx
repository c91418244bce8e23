import { Sparkles } from 'lucide-react';
import { IconTile } from '@/components/ui/IconTile';
import { tx } from '@/i18n/tx';
import { WELCOME } from '@/services/staffAssistant/StaffTalk';
import { OpenSea } from './OpenSea';

/** The first message alone: what one sees from the bridge. The water reaches under the composer. */
export function BridgeView() {
  const text = tx(WELCOME);
  const end = text.indexOf('.') + 1;
  return (
    <section className="flex min-h-0 footless:min-h-fit flex-1 flex-col items-center justify-center-safe px-6 pt-3 pb-14 text-center lg:pt-0 lg:pb-24">
      {/* Whole or not at all: the cookie question leaves low phones no room for it. */}
      <span className="h-21 w-16 shrink [container-type:size]">
        <IconTile
          icon={Sparkles}
          tone="violet"
          size="lg"
          className="rise rounded-[20px]! [@container_(height<84px)]:hidden"
        />
      </span>
      <h2 className="rise text-balance font-extrabold text-h1 [--n:1] lg:text-display">
        {text.slice(0, end)}
      </h2>
      <p className="rise mt-2 text-balance font-medium text-h4 text-ink-sub [--n:2] lg:mt-3 lg:font-medium lg:text-h3">
        {text.slice(end).trim()}
      </p>
      <OpenSea />
    </section>
  );
}
