import { Button } from '@/components/ui/Button';
import { SearchField } from '@/components/ui/fields/SearchField';

type NewsSearchHeadProps = { text: string; onText: (text: string) => void; onCancel: () => void };

/** In the place of the page's head while the reader searches; stays while the list scrolls. */
export const NewsSearchHead = ({ text, onText, onCancel }: NewsSearchHeadProps) => (
  <header className="relative z-1 shrink-0 overflow-hidden scroll-gutter">
    <h1 className="sr-only">Haberler</h1>
    <div className="mx-auto flex max-w-[1280px] items-center gap-2 px-5 pt-[max(24px,calc(env(safe-area-inset-top)+12px))] pb-4 lg:px-8">
      <SearchField
        autoFocus
        value={text}
        onChange={onText}
        placeholder="Haber ara (örn: Kaza, Çevre...)"
        className="min-w-0 flex-1"
        onKeyDown={({ key, currentTarget }) => {
          if (key === 'Enter') currentTarget.blur(); // the phone's keyboard covers what was found
          if (key === 'Escape') onCancel();
        }}
      />
      <Button tone="quiet" className="px-3!" onClick={onCancel}>
        İptal
      </Button>
    </div>
  </header>
);
