/** Sheets, dialogs and the tour; the cookie question. */
const ASKING = '[data-covers-foot], [role=dialog], [role=alertdialog], [data-cookie-bar]';
/** What somebody may be filling in. A search is none: it is never finished. */
const FORM = 'textarea, [contenteditable=true], input:not([type=search], [type=checkbox], [type=radio])';
const TYPING = 'input, textarea, [contenteditable=true]';

/** Whether something that comes by itself and takes the whole window would disturb nobody now. */
export const isFreeMoment = () =>
  document.visibilityState === 'visible' &&
  !document.activeElement?.matches(TYPING) &&
  ![...document.querySelectorAll(`${ASKING}, ${FORM}`)].some((element) => element.checkVisibility());
