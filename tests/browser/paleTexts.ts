import type { Page } from 'playwright-core';

/** Where colours are given and stay, although they are pale. */
const GIVEN = {
  'nav[aria-label="Ana menü"] b': "tab bar's counts: white on #ef4444",
  'ol:has(> [aria-current=step])': 'stages of an application: a colour for each, #cbd5e1 and #404040 ahead',
  'article .opacity-70': 'an application behind its call to duty: at 70 %',
  '[data-card].opacity-50': "an application on the company's board that is over: at 50 %",
  '[aria-label=Seviye]': "a level's bar: white at 90 % on the level's colour",
  '[aria-label="Günlük seri"]': 'days in a row: a colour for each stage, #f97316 from the third day on',
  '[class*="text-[#94a3b8]"]': 'badges to be won: #94a3b8 and #475569',
  'article.opacity-60': 'secret badges: at 60 %',
  'li[style*="#6366f1"]': 'one member of the team: #6366f1',
  'article [class*="bg-(--accent)"]': "the category on a headline's picture: white on its colour",
  '[data-square]': "a chessboard's coordinates: each colour of square on the other",
  '.text-slate-500': 'the last line of public pages: #64748b',
};

/** They float over texts that can be scrolled from under them. */
const FLOATING = '[data-feedback], nav[aria-label="Ana menü"]';

type Text = { text: string; colour: string; opacity: number; least: number; box: DOMRect };

/** What can be read at this moment, and the contrast that its size needs. */
function readTexts(given: string) {
  const texts: Text[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode;
    const element = node.parentElement!;
    const text = node.textContent!.trim();
    const isMeant = /[\p{L}\d]/u.test(text) && !element.closest(`script, style, svg, :disabled, ${given}`);
    const range = document.createRange();
    range.selectNode(node);
    const box = isMeant && range.getClientRects()[0]?.toJSON();
    if (!box || box.width < 2 || box.bottom > innerHeight || box.right > innerWidth) continue;

    const stack = document.elementsFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    const covers = stack.slice(0, stack.indexOf(element));
    const isSeen = covers.every((one) => getComputedStyle(one).backgroundColor === 'rgba(0, 0, 0, 0)');
    if (!stack.includes(element) || !isSeen) continue;

    let opacity = 1;
    for (let one: Element | null = element; one; one = one.parentElement)
      opacity *= Number(getComputedStyle(one).opacity);
    const { color: colour, fontSize, fontWeight } = getComputedStyle(element);
    if (colour === 'rgba(0, 0, 0, 0)') continue; // filled with a gradient
    const size = Number.parseFloat(fontSize);
    const isLarge = size >= 24 || (size >= 18.66 && Number(fontWeight) >= 700);
    texts.push({ text, colour, opacity, least: isLarge ? 3 : 4.5, box });
  }
  return texts;
}

/** Compares each text with the picture of what lies beneath it, at nine places: something may lie over a few of them. */
async function findPale({ texts, ground }: { texts: Text[]; ground: string }) {
  const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${ground}`)).blob());
  const dots = new OffscreenCanvas(9, 1).getContext('2d', { willReadFrequently: true })!;
  const light = (share: number) => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4);
  const readLights = () => {
    const { data } = dots.getImageData(0, 0, 9, 1);
    const channel = (at: number) => light(data[at]! / 255);
    return Array.from({ length: 9 }, (_, dot) => dot * 4).map(
      (at) => 0.2126 * channel(at) + 0.7152 * channel(at + 1) + 0.0722 * channel(at + 2) + 0.05,
    );
  };
  return texts.flatMap(({ text, colour, opacity, least, box }) => {
    dots.globalAlpha = 1;
    dots.drawImage(picture, box.x, box.y, box.width, box.height, 0, 0, 9, 1);
    const below = readLights();
    dots.globalAlpha = opacity;
    dots.fillStyle = colour;
    dots.fillRect(0, 0, 9, 1);
    const contrasts = readLights().map((one, dot) => Math.max(one, below[dot]!) / Math.min(one, below[dot]!));
    const contrast = contrasts.sort((one, other) => one - other)[4]!;
    return contrast < least - 0.05 ? `${contrast.toFixed(1)} for ${colour}: ${text.slice(0, 60)}` : [];
  });
}

/**
 * Texts that stand out too little from what is painted beneath them. Photos, gradients and layers are no secret to it,
 * as they are to checks that only read styles.
 */
export async function paleTexts(page: Page) {
  const texts = await page.evaluate(readTexts, [...Object.keys(GIVEN), FLOATING].join());
  const content = `* { -webkit-text-fill-color: transparent !important } ${FLOATING} { visibility: hidden }`;
  const hiding = await page.addStyleTag({ content });
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))));
  const ground = (await page.screenshot()).toString('base64');
  await hiding.evaluate((style) => (style as HTMLStyleElement).remove());
  return page.evaluate(findPale, { texts, ground });
}
