/*
 * Answers what the page asks of the main process, with one entry in a table per channel. Each
 * request passes a check of the sender's address before its entry runs. What the entry returns or
 * resolves to goes back to the page, and what it throws rejects the page's promise.
 */
import { writeFile } from 'node:fs/promises';
import { app, dialog, ipcMain, nativeTheme } from 'electron';
import { isOwnAddress } from './addresses';
import type { FileToSave, PageRequests, SaveResult } from './bridge';
import { showNotification } from './notification';
import { isQuitting } from './quitting';
import { installUpdate } from './updates';
import { mainWindow } from './window';

/**
 * The type demands an entry for each channel of the bridge. The imported mainWindow and isQuitting
 * are live bindings, so each request sees their present values: 'window-close' hides the window in
 * normal use and destroys it once the program is quitting.
 */
const ANSWERS: PageRequests = {
  'window-minimize': () => mainWindow?.minimize(),
  'window-maximize': () => (mainWindow?.isMaximized() ? mainWindow.unmaximize() : mainWindow?.maximize()),
  'window-close': () => (isQuitting ? mainWindow?.destroy() : mainWindow?.hide()),
  'system-theme': () => (nativeTheme.shouldUseDarkColors ? 'dark' : 'light'),
  'show-notification': showNotification,
  'save-file': saveFile,
  'app-version': () => app.getVersion(),
  'install-update': installUpdate,
};

/**
 * Call it once: ipcMain.handle throws when a channel already has a handler.
 */
export function answerPageRequests() {
  for (const [channel, answer] of Object.entries(ANSWERS)) {
    ipcMain.handle(channel, (event, ...data) => {
      // A frame that is already gone has no address, and is turned away as well.
      if (!isOwnAddress(event.senderFrame?.url)) throw new Error('Only the interface itself may ask this');
      return answer(...data);
    });
  }
}

const DEFAULT_FILTERS = [
  { name: 'PDF', extensions: ['pdf'] },
  { name: 'Tum Dosyalar', extensions: ['*'] },
];

async function saveFile({ defaultName, filters = DEFAULT_FILTERS, data }: FileToSave): Promise<SaveResult> {
  if (!mainWindow) return { success: false };
  const { canceled, filePath } = await dialog.showSaveDialog(mainWindow, {
    defaultPath: defaultName,
    filters,
  });
  // Cancelling is an ordinary result; a write that fails rejects the page's promise instead.
  if (canceled || !filePath) return { success: false };
  await writeFile(filePath, Buffer.from(data, 'base64'));
  return { success: true, path: filePath };
}
