/** Every layer of the window, lowest first. What is fixed takes its z-index from here. */
export const LAYERS = {
  screenModal: 10, // the class "screen-modal"
  tabBar: 20,
  review: 30,
  feedback: 50,
  survey: 60,
  sheet: 100, // dialogs too: the one opened last lies on top
  popover: 200,
  spotlight: 250,
  notice: 400,
  cookieBar: 500,
  installCard: 600,
  miniChat: 1000, // above all that belongs to the page
  banner: 9998,
  offline: 9999,
  tour: 9999,
  splash: 99999,
  alert: 2147483647,
  titleBar: 2147483647,
} as const;

/** The window up to the title bar of the desktop program, which no fixed layer may cover. */
export const WHOLE_WINDOW = 'fixed inset-x-0 top-[var(--top-inset,0px)] bottom-0';
