// Answers `require('electron')` where the runtime's binary is not installed: the part of its API that the program
// uses, with the page in an installed Chromium. A tool for development and tests, never part of a package.
import { obeyTest } from './control';

export { app } from './app';
export { ipcMain } from './ipcMain';
export { autoUpdater, net, session } from './network';
export {
  dialog,
  globalShortcut,
  Menu,
  Notification,
  nativeImage,
  nativeTheme,
  shell,
  Tray,
} from './system';
export { BrowserWindow } from './window';

if (process.send) obeyTest();
