/*
 * Puts a bar with the window's buttons at the top of the page; a press goes through the preload
 * bridge to the main process, which acts on the window.
 */
import type { KeldoDesktop } from '../preload';
import { element } from './element';

/**
 * Looked up at each press. It is undefined where the preload script has exposed nothing, and the
 * buttons then do nothing.
 */
const bridge = () => (window as { keldoDesktop?: KeldoDesktop }).keldoDesktop;

const BUTTONS = [
  { glyph: '─', tooltip: 'Kucult', press: () => bridge()?.windowMinimize() },
  { glyph: '☐', tooltip: 'Buyut', press: () => bridge()?.windowMaximize() },
  { glyph: '✕', tooltip: 'Kapat', press: () => bridge()?.windowClose(), className: 'keldo-close' },
];

export function addTitleBar() {
  const buttons = BUTTONS.map(({ glyph, tooltip, press, className = '' }) =>
    element(
      'button',
      {
        type: 'button',
        title: tooltip,
        ariaLabel: tooltip,
        tabIndex: -1,
        className,
        onclick: () => void press(),
      },
      glyph,
    ),
  );
  document.body.prepend(
    element(
      'div',
      { id: 'keldo-titlebar' },
      element('span', { id: 'keldo-titlebar-label' }, 'Keldo'),
      element('div', { id: 'keldo-titlebar-buttons' }, ...buttons),
    ),
  );
}
