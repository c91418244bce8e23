/** An iPad may present itself as a desktop Macintosh; only its touch events give it away. */
export const isIosDevice = (userAgent: string, hasTouch: boolean) =>
  /iphone|ipad|ipod/i.test(userAgent) || (/macintosh/i.test(userAgent) && hasTouch);
