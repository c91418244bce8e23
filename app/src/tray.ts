/*
 * Puts the program's icon and menu into the system tray and registers the global shortcut for the
 * quick search. The menu also holds the mute setting, which notifications read from here. Before
 * createTray has run, setting a tooltip does nothing and notifications count as not muted.
 */
import { app, globalShortcut, Menu, type MenuItemConstructorOptions, nativeImage, Tray } from 'electron';
import { ICON_PATH } from './config';
import { setQuitting } from './quitting';
import { mainWindow, mayEnd, sendToPage, showMainWindow, toggleQuickSearch } from './window';

/**
 * Held by the module because a tray icon disappears once its object is garbage collected.
 */
let tray: Tray | null = null;
let menu: Menu | null = null;

const MUTE_ITEM = 'mute';
const MENU: MenuItemConstructorOptions[] = [
  { label: 'Keldoyu Ac', click: showMainWindow },
  { type: 'separator' },
  { label: 'Hizli Arama (Ctrl+Shift+V)', click: () => toggleQuickSearch(0) },
  { type: 'separator' },
  {
    id: MUTE_ITEM,
    label: 'Bildirimleri Sessize Al',
    type: 'checkbox',
    // The runtime flips the tick before it calls this, so item.checked is already the new state.
    click: (item) => sendToPage('notifications-muted', item.checked),
  },
  { type: 'separator' },
  {
    label: 'Cikis',
    // The flag may be set only after the user has agreed: from then on closing the window ends it
    // instead of hiding it.
    click: async () => {
      if (!(await mayEnd())) return;
      setQuitting(true);
      app.quit();
    },
  },
];

export function createTray() {
  tray = new Tray(nativeImage.createFromPath(ICON_PATH).resize({ width: 16, height: 16 }));
  tray.setToolTip('Keldo');
  menu = Menu.buildFromTemplate(MENU);
  tray.setContextMenu(menu);
  tray.on('double-click', showMainWindow);
}

export const setTrayTooltip = (text: string) => tray?.setToolTip(text);

/** The menu's tick is the only place that knows it. */
export const areNotificationsMuted = () => menu?.getMenuItemById(MUTE_ITEM)?.checked ?? false;

export function registerShortcuts() {
  globalShortcut.register('CommandOrControl+Shift+V', () => {
    // Without a window the keys do nothing, whereas the menu entry would create one.
    if (mainWindow) toggleQuickSearch(100);
  });
}
