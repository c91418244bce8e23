/*
 * Draws the title of the news page with a search button and a sign for the connection; the parent
 * owns the connection state and the search.
 */
import { Search, Wifi, WifiOff } from 'lucide-react';
import { IconButton } from '@/components/ui/IconButton';
import { PageHeader } from '@/components/ui/PageHeader';

type NewsHeadProps = { isOnline: boolean; onSearch: () => void };

export const NewsHead = ({ isOnline, onSearch }: NewsHeadProps) => (
  <PageHeader
    title="Haberler"
    subtitle="Denizcilik dünyasından son gelişmeler"
    actions={
      <>
        <IconButton icon={Search} label="Haber ara" tone="plain" round onClick={onSearch} />
        <ConnectionSign isOnline={isOnline} />
      </>
    }
  />
);

/**
 * The icon alone carries the meaning, so the span is exposed as an image with a label, and the
 * glyph inside is hidden from screen readers.
 */
function ConnectionSign({ isOnline }: { isOnline: boolean }) {
  const Glyph = isOnline ? Wifi : WifiOff;
  return (
    <span
      role="img"
      aria-label={isOnline ? 'Çevrimiçi' : 'Çevrimdışı'}
      className={`grid size-11 place-items-center rounded-full ${isOnline ? 'bg-ok-soft text-ok' : 'bg-warn-soft text-warn'}`}
    >
      <Glyph aria-hidden className="size-5" />
    </span>
  );
}
