import type { ReactNode } from 'react';

type StageProps = {
  /** Stays in reach beneath the scrolling content. */
  footer?: ReactNode;
  wide?: boolean;
  children: ReactNode;
};

/** What the window shows at one time. */
export function Stage({ footer, wide, children }: StageProps) {
  const column = `mx-auto px-5 lg:px-8 ${wide ? 'max-w-[1120px]' : 'max-w-[784px]'}`;
  return (
    <div className="flex min-h-0 flex-1 flex-col footless:overflow-y-auto">
      <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain footless:flex-none footless:overflow-visible">
        <div className={`flex min-h-full flex-col pt-2 pb-6 lg:pt-6 ${column}`}>{children}</div>
      </div>
      {footer && (
        <footer className="shrink-0 border-line border-t bg-[#0a1a2a]/90 pb-[env(safe-area-inset-bottom)]">
          <div className={`py-4 ${column}`}>{footer}</div>
        </footer>
      )}
    </div>
  );
}
