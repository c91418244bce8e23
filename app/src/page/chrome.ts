/*
 * Adds the parts of the desktop's own interface to the page, skipping those whose id is there
 * already, so that a second run doubles nothing.
 */
import { addDropOverlay } from './dropOverlay';
import { addQuickSearch } from './quickSearch';
import { addTitleBar } from './titleBar';

const PARTS = {
  'keldo-titlebar': addTitleBar,
  'keldo-drop-overlay': addDropOverlay,
  'keldo-quick-search': addQuickSearch,
};

for (const [id, add] of Object.entries(PARTS)) {
  if (!document.getElementById(id)) add();
}
