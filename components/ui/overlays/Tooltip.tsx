/*
 * Wraps one control in a span whose handlers decide when the floating panel is mounted. Showing
 * goes through a single timer, and hiding both clears that timer and takes the panel away. The
 * text also stands in a hidden span that the control refers to by id, so the description is there
 * even while no panel is open.
 */
import { cloneElement, type ReactElement, useId, useRef, useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import type { TooltipPanelProps } from './TooltipPanel';

const TooltipPanel = onDemand<TooltipPanelProps>(() => import('./TooltipPanel'));
const DELAY = 500;

type TooltipProps = {
  text: string;
  side?: TooltipPanelProps['side'];
  /** What it explains: one element that takes `aria-describedby`. */
  children: ReactElement<{ 'aria-describedby'?: string }>;
};

/** Explains a control to pointer and keyboard. Screen readers read it as the control's description. */
export function Tooltip({ text, side, children }: TooltipProps) {
  const id = useId();
  const wrap = useRef<HTMLSpanElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [open, setOpen] = useState(false);
  // Clearing first leaves at most one opening pending, whichever of pointer and focus asked last.
  const show = (delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setOpen(true), delay);
  };
  // A pointer that leaves after 300 of the 500 ms must cancel the opening too, or the panel would
  // appear with nobody on the control.
  const hide = () => {
    clearTimeout(timer.current);
    setOpen(false);
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: only watches the control inside
    <span
      ref={wrap}
      className="inline-flex"
      onPointerEnter={(event) => event.pointerType === 'mouse' && show(DELAY)}
      onPointerLeave={hide}
      onPointerDown={hide}
      onFocus={(event) => event.target.matches(':focus-visible') && show(0)}
      onBlur={hide}
      onKeyDown={(event) => event.key === 'Escape' && hide()}
    >
      {cloneElement(children, { 'aria-describedby': id })}
      <span id={id} hidden>
        {text}
      </span>
      {open && <TooltipPanel text={text} side={side} anchor={wrap} onClose={hide} />}
    </span>
  );
}
