import { ArrowLeft } from 'lucide-react';
import type { ReactNode } from 'react';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import { IconButton } from './IconButton';

type PageProps = {
  title: string;
  subtitle?: ReactNode;
  /** Where "back" leads when nothing lies before this page. Shows the arrow. */
  back?: string;
  /** Right of the title: at most one filled button. */
  actions?: ReactNode;
  /** The page's `Tabs`: under the title on phones, beside it on desktops. */
  tabs?: ReactNode;
  /** The light over the water at the head of the seafarer's own pages. */
  wash?: boolean;
  /** "text" for forms and reading, 720 px. */
  width?: keyof typeof WIDTHS;
  children: ReactNode;
};

const WIDTHS = { full: 'max-w-[1280px]', text: 'max-w-[720px]' };

/**
 * The frame of a page. A layout with a floating bar at the foot sets `--foot` to the room that it needs, one that
 * keeps room at the sides sets `--bleed` to what the page may paint over.
 */
export function Page({ title, subtitle, back, actions, tabs, wash, width = 'full', children }: PageProps) {
  return (
    <main className="relative isolate mx-(--bleed,0px) min-h-full bg-canvas text-ink">
      {wash && <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-65" />}
      <div
        className={`mx-auto px-5 pt-[max(32px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,48px) lg:px-8 ${WIDTHS[width]}`}
      >
        <header className={tabs ? 'lg:flex lg:items-end lg:justify-between lg:gap-6' : ''}>
          <div className="flex min-w-0 flex-1 items-center gap-3">
            {back && <BackButton fallback={back} />}
            <div className="min-w-0 flex-1">
              <h1 className="wrap-break-word font-extrabold text-h2 lg:text-h1">{title}</h1>
              {subtitle && <p className="mt-1 text-ink-sub text-sm">{subtitle}</p>}
            </div>
            {actions && <div className="flex shrink-0 items-center gap-2 lg:gap-3">{actions}</div>}
          </div>
          {tabs && <div className="mt-3 min-w-0 lg:mt-0">{tabs}</div>}
        </header>
        <div className="mt-5 lg:mt-6">{children}</div>
      </div>
    </main>
  );
}

function BackButton({ fallback }: { fallback: string }) {
  const router = useRouter();
  const goBack = () => (router.canGoBack() ? router.back() : router.replace(fallback));
  return <IconButton icon={ArrowLeft} label={tx('Geri')} tone="plain" round onClick={goBack} />;
}
