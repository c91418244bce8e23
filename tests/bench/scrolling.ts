import type { Browser, CDPSession } from 'playwright-core';

/** When the browser has put pictures on the screen, in milliseconds, while `act` runs. */
async function picturesDuring(browser: Browser, act: () => Promise<unknown>) {
  const devtools = await browser.newBrowserCDPSession();
  const times: number[] = [];
  devtools.on('Tracing.dataCollected', ({ value }) => {
    for (const { name, ph, ts } of value as unknown as { name: string; ph: string; ts: number }[])
      if (name === 'DirectRenderer::DrawFrame' && ph === 'X') times.push(ts / 1000);
  });
  await devtools.send('Tracing.start', { traceConfig: { includedCategories: ['viz'] } });
  await act();
  const isComplete = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await isComplete;
  return times.sort((a, b) => a - b);
}

/**
 * Within this time 95 of 100 pictures follow the one before while a wheel moves the list by two screens a second. Not
 * the script's frames: the browser moves a list by itself while the script is busy with the next cards.
 */
export async function timePerPicture(browser: Browser, page: CDPSession) {
  const times = await picturesDuring(browser, () =>
    page.send('Input.synthesizeScrollGesture', {
      x: 190,
      y: 600,
      yDistance: -8500,
      speed: 1700,
      gestureSourceType: 'mouse',
    }),
  );
  const gaps = times.slice(1).map((time, at) => time - times[at]!);
  return gaps.sort((a, b) => a - b)[Math.floor(gaps.length * 0.95)]!;
}
