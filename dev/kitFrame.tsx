/*
 * Shows the tab bar at three widths and a tour highlight that a button turns on and off. Every bar
 * has its own TabBadgeProvider, and BarSample reads its setters from that provider to fill in two
 * badge counts. The highlighted tab is local state, moved by clicks on links inside the bar.
 * HighlightSample has to sit under TourProvider, because the id it toggles comes from useTour.
 */
import { useEffect, useState } from 'react';
import { TabBadgeProvider, useTabBadges } from '@/components/core/tabs/TabBadgeProvider';
import { TourHighlight } from '@/components/core/tour/TourHighlight';
import { TourProvider } from '@/components/core/tour/TourProvider';
import { useTour } from '@/components/core/tour/useTour';
import { TabBar } from '@/components/frame/navigation/TabBar';
import { Button } from '@/components/ui/Button';
import { Sample } from './Sample';

/**
 * Paired by position with the start tabs below: 360 opens on index, 390 on career, 620 on news. A
 * fourth width needs a fourth name there, since the non-null assertion would hide the undefined.
 */
const WIDTHS = [360, 390, 620];

/** What moves around the screens, with counts that no screen feeds here. */
export const KitFrame = () => (
  <div className="space-y-8">
    <Sample title="Sekme çubuğu" className="flex flex-wrap gap-6">
      {WIDTHS.map((width, tab) => (
        <TabBadgeProvider key={width}>
          <BarSample width={width} start={['index', 'career', 'news'][tab]!} />
        </TabBadgeProvider>
      ))}
    </Sample>
    <Sample title="Tur" className="max-w-sm space-y-3">
      <TourProvider uid={null} enabled={false}>
        <HighlightSample />
      </TourProvider>
    </Sample>
  </div>
);

function BarSample({ width, start }: { width: number; start: string }) {
  const [current, setCurrent] = useState(start);
  const { setJobsBadge, setNewsBadge } = useTabBadges();
  useEffect(() => {
    setJobsBadge(12);
    setNewsBadge(128);
  }, [setJobsBadge, setNewsBadge]);
  return (
    <div
      className="relative isolate h-32"
      style={{ width }}
      onClickCapture={(event) => {
        // The click may land on an icon or badge, so closest climbs to the enclosing link. For
        // /kit#career the hash is '#career', and slice(1) leaves 'career'.
        const link = (event.target as Element).closest('a');
        if (link) setCurrent(link.hash.slice(1));
      }}
    >
      <TabBar current={current} addressOf={(name) => `/kit#${name}`} />
    </div>
  );
}

function HighlightSample() {
  const { highlightId, setHighlightId } = useTour();
  return (
    <>
      <TourHighlight id="profile.documents" radius={18}>
        <div className="rounded-[16px] bg-surface-hover/60 p-4 text-sm">Resmi Belgelerim</div>
      </TourHighlight>
      <Button size="sm" tone="plain" onClick={() => setHighlightId(highlightId ? null : 'profile.documents')}>
        {highlightId ? 'Bırak' : 'Göster'}
      </Button>
    </>
  );
}
