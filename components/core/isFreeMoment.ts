import { isOverlayComing } from '@/components/ui/onDemand';

/** Sheets, dialogs and the tour; the cookie question; an exam from its download on. */
const ASKING = '[role=dialog], [role=alertdialog], [data-cookie-bar], [data-exam]';
/** What somebody may be filling in. A search is none: it is never finished. */
const FORM = 'textarea, [contenteditable=true], input:not([type=search], [type=checkbox], [type=radio])';
const TYPING = 'input, textarea, [contenteditable=true]';

const isSeen = (element: Element) => element.checkVisibility();
const holdsText = (field: Element) => Boolean('value' in field ? field.value : field.textContent);

const isShown = (selector: string) => [...document.querySelectorAll(selector)].some(isSeen);

/** Nothing may come over an exam, whose clock runs, nor over the first-run tour, and a hidden window shows nothing. */
export const isHeldBack = () => document.visibilityState === 'hidden' || isShown('[data-exam], [data-tour]');

/** Whether the window waits for an answer already. */
export const isAsking = () => isOverlayComing() || isShown(ASKING);

/** Whether something that comes by itself and takes the whole window would disturb nobody now. */
export const isFreeMoment = () =>
  document.visibilityState === 'visible' &&
  !document.activeElement?.matches(TYPING) &&
  !isAsking() &&
  ![...document.querySelectorAll(FORM)].some((field) => holdsText(field) && isSeen(field));
