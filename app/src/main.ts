import { existsSync } from 'node:fs';
import type { Server } from 'node:http';
import { app, dialog, globalShortcut, Menu } from 'electron';
import { IS_DEV, WEB_BUILD_DIR } from './config';
import { isQuitting, setQuitting } from './quitting';
import { answerPageRequests } from './requests';
import { isPortBusy, startLocalServer } from './server';
import { createTray, registerShortcuts } from './tray';
import { setupAutoUpdater } from './updates';
import { createWindow, showMainWindow } from './window';

const PORT_BUSY = {
  title: 'Keldo Zaten Calisiyor',
  text: [
    'Keldo zaten calisiyor gorunuyor.',
    '',
    'Sistem tepsisindeki (saatin yanindaki) Keldo simgesine tiklayarak pencereyi acabilirsiniz.',
    "Sorun surerse Keldo'yu tamamen kapatip yeniden baslatin.",
  ].join('\n'),
};

let localServer: Server | null = null;

/** Before our own server listens, another program may be answering at the window's address. */
function showWhenServed() {
  if (localServer) showMainWindow();
}

async function serveAndShow() {
  try {
    localServer = await startLocalServer();
    createWindow();
    createTray();
    registerShortcuts();
  } catch (error) {
    if (isPortBusy(error)) dialog.showErrorBox(PORT_BUSY.title, PORT_BUSY.text);
    console.error('[Keldo] Sunucu baslatilamadi:', (error as Error).message);
    setQuitting(true); // a window that is open already would only hide, and nothing would bring it back
    app.quit();
  }
}

/** Frees the port before the process is gone, so that the version an update has installed can take it. */
function releaseSystem() {
  globalShortcut.unregisterAll();
  localServer?.close();
  localServer = null;
}

async function run() {
  // Another program could answer on ::1, and would get the page bridge and the stored sign-in.
  app.commandLine.appendSwitch('host-resolver-rules', 'MAP localhost 127.0.0.1');
  app.setAppUserModelId('com.keldo.desktop'); // Windows shows notices only under the installed program's id
  app.on('second-instance', showWhenServed);
  app.on('window-all-closed', () => {
    if (isQuitting && process.platform !== 'darwin') app.quit();
  });
  app.on('will-quit', releaseSystem);
  answerPageRequests();

  await app.whenReady();
  if (!IS_DEV && !existsSync(WEB_BUILD_DIR)) {
    console.error('[Keldo] web-build/ bulunamadi.');
    app.quit();
    return;
  }
  // Without a menu of its own macOS knows no keys for copying and pasting.
  Menu.setApplicationMenu(
    process.platform === 'darwin' ? Menu.buildFromTemplate([{ role: 'editMenu' }]) : null,
  );
  void serveAndShow();
  app.on('activate', showWhenServed);
  if (!IS_DEV) setupAutoUpdater();
}

if (app.requestSingleInstanceLock()) void run();
else app.quit();
