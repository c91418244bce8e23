/*
 * Closes the page's argument with a last call to register, set on a bright panel over the Morning
 * drawing. The panel clips whatever the drawing paints beyond its rounded corners.
 */
import { ChevronRight } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Morning } from './drawings/Morning';
import { Section } from './Section';
import { useText, useWayIn } from './useText';

/** The night is over: the same sea by day. */
export function JoinPanel() {
  const text = useText();
  // '/register' goes through the same helper as the start link in NavigationBar, so both lead the
  // same way. The exclamation marks in the button's classes make its colours win over those Button
  // sets itself.
  const wayIn = useWayIn();
  return (
    <Section>
      <div className="relative isolate flex flex-col items-center overflow-hidden rounded-[32px] bg-[linear-gradient(180deg,#1d4ed8,#2563eb_45%,#38a3f5)] px-6 pt-16 pb-64 text-center md:rounded-[44px] md:pt-24 md:pb-80">
        <Morning />
        <h2 className="landing-heading max-w-180 text-balance">{text('cta_title')}</h2>
        <p className="mt-5 max-w-120 text-pretty text-[18px]/7 text-blue-50">{text('cta_desc')}</p>
        <Button
          {...wayIn('/register')}
          size="lg"
          iconAfter={ChevronRight}
          className="mt-9 bg-white! text-blue-800! shadow-float! hover:bg-blue-50!"
        >
          {text('cta_btn')}
        </Button>
        <p className="mt-5 text-sm text-white">{text('cta_sub')}</p>
      </div>
    </Section>
  );
}
