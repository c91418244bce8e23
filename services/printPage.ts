import { isIosDevice } from '@/utils/isIosDevice';

/** Fonts and pictures of the page arrive meanwhile. */
const UNTIL_DRAWN = 600;
const UNTIL_HANDED_OVER = 2000;

let frameOfLastPrint: HTMLIFrameElement | undefined;

/** Opens the print dialog for a page of its own, written as HTML. It does not wait for the dialog. */
export function printPage(html: string) {
  frameOfLastPrint?.remove();
  const frame = document.createElement('iframe');
  frame.ariaHidden = 'true';
  frame.tabIndex = -1;
  frame.style.cssText = 'position:fixed;right:0;bottom:0;width:0;height:0;border:0';
  document.body.append(frame);
  const page = frame.contentDocument;
  if (!page) return frame.remove();
  page.open();
  page.write(html);
  page.close();
  setTimeout(() => {
    frame.contentWindow?.focus();
    frame.contentWindow?.print();
    // There the dialog still reads the frame long after print() has returned.
    if (isIosDevice(navigator.userAgent, 'ontouchend' in document)) frameOfLastPrint = frame;
    else setTimeout(() => frame.remove(), UNTIL_HANDED_OVER);
  }, UNTIL_DRAWN);
}
