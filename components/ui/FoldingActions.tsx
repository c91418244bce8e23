import { Ellipsis } from 'lucide-react';
import { useLayoutEffect, useRef, useState } from 'react';
import { tx } from '@/i18n/tx';
import { Button } from './Button';
import { IconButton } from './IconButton';
import { Menu } from './overlays/Menu';
import { useAnchor } from './overlays/useAnchor';
import type { Icon } from './theme/tones';

export type PageAction = { label: string; icon: Icon; onClick: () => void; disabled?: boolean };

/** Shows one line of buttons, which larger text makes higher, and counts those that stand whole on it. */
function showOneLine(row: HTMLElement) {
  const buttons = [...row.children] as HTMLElement[];
  row.style.height = `${buttons[0]?.offsetHeight ?? 0}px`;
  const line = buttons[0]?.offsetTop;
  return buttons.filter(({ offsetTop, offsetWidth }) => offsetTop === line && offsetWidth <= row.clientWidth)
    .length;
}

/** Buttons as far as there is room for them, the rest in a menu. Gives way to whatever stands beside it. */
export function FoldingActions({ actions }: { actions: readonly PageAction[] }) {
  const row = useRef<HTMLDivElement>(null);
  const menu = useAnchor('menu');
  const [fitting, setFitting] = useState(actions.length);

  // After every render: other words need other room.
  useLayoutEffect(() => {
    const measure = () => row.current && setFitting(showOneLine(row.current));
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(row.current!);
    return () => observer.disconnect();
  });

  const folded = actions.slice(fitting);
  return (
    <div className="flex min-w-11 flex-[0_99999_auto] cramped:basis-11 items-center justify-end gap-2 lg:gap-3">
      <div
        ref={row}
        className="flex h-11 min-w-0 flex-wrap content-start items-start justify-end gap-x-2 gap-y-3 overflow-clip [overflow-clip-margin:4px] lg:gap-x-3"
      >
        {actions.map(({ label, ...action }, index) => (
          <Button
            key={label}
            tone="plain"
            className={`max-w-none! ${index < fitting ? '' : 'invisible'}`}
            {...action}
          >
            {label}
          </Button>
        ))}
      </div>
      {folded.length > 0 && (
        <>
          <IconButton icon={Ellipsis} label={tx('Diğer işlemler')} tone="plain" {...menu.trigger} />
          <Menu
            label={tx('Diğer işlemler')}
            items={folded.map(({ onClick, ...action }) => ({ ...action, onSelect: onClick }))}
            {...menu.panel}
          />
        </>
      )}
    </div>
  );
}
