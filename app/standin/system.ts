// What the system would draw or do: kept in memory for a test to read, press and answer.
import { spawn } from 'node:child_process';
import { EventEmitter } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { app } from './app';
import { answers, note } from './journal';

class NativeImage {
  readonly #data: Buffer;
  constructor(data: Buffer) {
    this.#data = data;
  }
  /**
   * Judged by the first bytes alone: 'PNG' at offsets 1 to 3, or ff d8 at the start. Data that is
   * neither counts as empty, as does the zero-length buffer that createFromPath makes for a
   * missing file.
   */
  isEmpty() {
    const isPng = this.#data.subarray(1, 4).toString('latin1') === 'PNG';
    const isJpeg = this.#data.subarray(0, 2).toString('hex') === 'ffd8';
    return !isPng && !isJpeg;
  }
  /**
   * Gives back the same image, with its data and size unchanged.
   */
  resize() {
    return this;
  }
}
export const nativeImage = {
  createFromPath: (path: string) => new NativeImage(existsSync(path) ? readFileSync(path) : Buffer.alloc(0)),
  createFromBuffer: (data: Buffer) => new NativeImage(data),
};

interface MenuItem {
  id?: string;
  label?: string;
  type?: string;
  checked: boolean;
  click?: (item: MenuItem) => void;
}
export class Menu {
  readonly items: MenuItem[];
  constructor(items: MenuItem[]) {
    this.items = items;
  }
  static buildFromTemplate(template: Omit<MenuItem, 'checked'>[]) {
    // The default comes first, so a `checked` that the template item does carry wins over it.
    return new Menu(template.map((item) => ({ checked: false, ...item })));
  }
  static setApplicationMenu() {}
  getMenuItemById(id: string) {
    // Looks through this menu's own items only, and gives null when no id matches.
    return this.items.find((item) => item.id === id) ?? null;
  }
}

export class Tray extends EventEmitter {
  /**
   * The tray made last, through which the test's actions find the menu and emit clicks.
   */
  static last: Tray | undefined;
  tooltip = '';
  menu: Menu | null = null;
  constructor(_icon: NativeImage) {
    super();
    Tray.last = this;
  }
  setToolTip(text: string) {
    this.tooltip = text;
    note('tooltip', { text });
  }
  setContextMenu(menu: Menu) {
    this.menu = menu;
  }
}

/**
 * Keyed by the exact text given to register: a test has to press the same spelling, and a second
 * registration of it replaces the first.
 */
export const shortcuts = new Map<string, () => void>();
export const globalShortcut = {
  register(keys: string, press: () => void) {
    shortcuts.set(keys, press);
    return true;
  },
  unregisterAll: () => shortcuts.clear(),
};

export const dialog = {
  showErrorBox: (title: string, content: string) => note('error-box', { title, content }),
  async showSaveDialog(_window: unknown, options: Electron.SaveDialogOptions) {
    note('save-dialog', { options });
    // Without a queued answer the dialog counts as cancelled, so no test is left waiting for a
    // person.
    return answers.save.shift() ?? { canceled: true, filePath: '' };
  },
  async showMessageBox(_window: unknown, options: Electron.MessageBoxOptions) {
    // Goes through the synchronous variant, so both take from the same queue and leave the same
    // journal entry.
    return { response: dialog.showMessageBoxSync(_window, options), checkboxChecked: false };
  },
  showMessageBoxSync(_window: unknown, options: Electron.MessageBoxOptions): number {
    note('message-box', { options });
    // The queued answer comes first, then the dialog's cancel button, then button 0. With an empty
    // queue and cancelId 1 the response is 1; a queued 0 is kept, because ?? passes over only null
    // and undefined.
    return answers.message.shift() ?? options.cancelId ?? 0;
  },
};

type Notice = { title: string; body: string; icon?: string | NativeImage; silent?: boolean };
export class Notification extends EventEmitter {
  static last: Notification | undefined;
  readonly #notice: Notice;
  static isSupported() {
    return process.env.STANDIN_NO_NOTIFICATIONS !== '1';
  }
  constructor(notice: Notice) {
    super();
    this.#notice = notice;
  }
  show() {
    // Set on show and not in the constructor, so a test clicks the notification shown last, not
    // one merely created.
    Notification.last = this;
    const { title, body, icon, silent = false } = this.#notice;
    // Only a path can be put in the journal or handed to notify-send; an image object is noted as
    // 'picture', and so is a missing icon.
    const path = typeof icon === 'string' ? icon : undefined;
    note('notification', { title, body, silent, icon: path ?? 'picture' });
    if (process.env.DBUS_SESSION_BUS_ADDRESS) this.#showOnDesktop(title, body, path);
  }
  #showOnDesktop(title: string, body: string, icon?: string) {
    // With an action named `default`, notify-send prints that name when the notification is
    // clicked. The '--' in the call below keeps a title that begins with a dash from being read as
    // an option.
    const flags = ['-a', app.getName(), '--action=default=open', ...(icon ? ['-i', icon] : [])];
    const shown = spawn('notify-send', [...flags, '--', title, body], {
      stdio: ['ignore', 'pipe', 'ignore'],
    });
    shown.on('error', () => {}); // not installed
    // The output ends in a newline, hence the trim. A real click thus raises the same event as the
    // test's clickNotification.
    shown.stdout.on('data', (answer) => String(answer).trim() === 'default' && this.emit('click'));
  }
}

export const nativeTheme = { shouldUseDarkColors: process.env.STANDIN_DARK === '1' };
export const shell = { openExternal: async (url: string) => note('open-external', { url }) };
