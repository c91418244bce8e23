// A test's hand: messages over the channel that its `fork` opens.
import { app } from './app';
import type { Command } from './browser';
import { answers } from './journal';
import { Notification, shortcuts, Tray } from './system';
import type { BrowserWindow } from './window';

/**
 * Throws when no window is open; obeyTest turns that into an error answer, so the test's request
 * fails instead of hanging.
 */
const window = () => {
  const [first] = app.windows;
  if (!first) throw new Error('There is no window');
  return first as BrowserWindow;
};

function clickInTray(label: string) {
  const item = Tray.last?.menu?.items.find((candidate) => candidate.label === label);
  if (!item) throw new Error(`The tray has no item "${label}"`);
  // Flipped before the click handler runs, so the handler reads the new state from the item it is
  // given.
  if (item.type === 'checkbox') item.checked = !item.checked;
  item.click?.(item);
}

export const actions = {
  // Answers queue up and dialogs take the oldest first, so a test has to send them before the
  // dialog opens.
  answerSave: (answer: Electron.SaveDialogReturnValue) => void answers.save.push(answer),
  answerMessage: (response: number) => void answers.message.push(response),
  tray: () => ({
    tooltip: Tray.last?.tooltip,
    items: Tray.last?.menu?.items.map(({ label, type }) => label ?? type),
  }),
  clickInTray,
  doubleClickTray: () => void Tray.last?.emit('double-click'),
  press: (keys: string) => shortcuts.get(keys)?.(),
  clickNotification: () => void Notification.last?.emit('click'),
  // Hands back the promise of close, so the test's answer waits for it: true once closed, false if
  // a listener prevented it.
  closeWindow: () => window().close(),
  window: () => ({
    isVisible: window().isVisible(),
    isMinimized: window().isMinimized(),
    isMaximized: window().isMaximized(),
  }),
  evaluate: (code: string) => window().webContents.executeJavaScript(code),
  command: (method: Command, params: object) => window().command(method, params as never),
};
export type Actions = typeof actions;
type Message = { id: number; action: keyof Actions; args: never[] };

export function obeyTest() {
  process.on('message', async ({ id, action, args }: Message) => {
    try {
      const act = actions[action] as (...args: never[]) => unknown;
      // Awaiting covers plain and asynchronous actions alike. An undefined result would vanish
      // from the serialised message, so null is sent for it.
      process.send?.({ id, value: (await act(...args)) ?? null });
    } catch (error) {
      process.send?.({ id, error: String(error) });
    }
  });
  process.on('disconnect', () => process.exit(1)); // the test has ended: leave nothing running
}
