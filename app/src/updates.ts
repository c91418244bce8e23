/*
 * Looks for a newer version once after the start, downloads it and offers to restart. The
 * updater's events drive this: they put the progress into the tray's tooltip, inform the page and
 * finally open the dialog. Both the dialog and the page end in installUpdate, which acts only
 * after a finished download. If the installation then reports an error, the preparations for
 * quitting are taken back.
 */
import { app, dialog } from 'electron';
import { autoUpdater, type UpdateDownloadedEvent } from 'electron-updater';
import { setQuitting } from './quitting';
import { setTrayTooltip } from './tray';
import { mainWindow, mayEnd, sendToPage } from './window';

const FIRST_CHECK = 30_000;
/**
 * This and LATER are positions in the dialog's list of buttons, which is what the dialog answers
 * with; their order must match.
 */
const RESTART_NOW = 0;
const LATER = 1;

let isDownloaded = false;
let isInstalling = false;

export function setupAutoUpdater() {
  autoUpdater.logger = null;
  autoUpdater.autoDownload = true;
  // This is what keeps the promise behind "Daha sonra": the downloaded version is installed when
  // the program quits in the ordinary way.
  autoUpdater.autoInstallOnAppQuit = true;
  autoUpdater.disableDifferentialDownload = false;

  autoUpdater.on('error', (error) => {
    setTrayTooltip('Keldo — güncelleme alınamadı');
    console.error('[autoUpdater]', error.message);
    // By now installUpdate has set the quitting flag and given up the lock, so a program that goes
    // on running needs both back.
    if (isInstalling) stayOpen();
  });
  autoUpdater.on('update-available', ({ version }) => {
    setTrayTooltip('Keldo — güncelleme indiriliyor…');
    sendToPage('update-available', version);
  });
  autoUpdater.on('download-progress', ({ percent }) => {
    // A percentage that is no finite number leaves the tooltip as it was; 41.6 is shown as %42.
    if (Number.isFinite(percent)) setTrayTooltip(`Keldo — güncelleme indiriliyor %${Math.round(percent)}`);
  });
  autoUpdater.on('update-downloaded', (update) => {
    // Set before the page hears of the download, since it may answer at once with a request to
    // install.
    isDownloaded = true;
    setTrayTooltip('Keldo — güncelleme hazır, yeniden başlatınca kurulacak');
    sendToPage('update-downloaded');
    offerRestart(update).catch((error: Error) => console.error('[autoUpdater] dialog', error.message));
  });

  setTimeout(() => checkForUpdates().catch(() => {}), FIRST_CHECK); // the event "error" tells of failures
}

async function checkForUpdates() {
  const found = await autoUpdater.checkForUpdates();
  // Waiting for the download too lets its failure reach the caller's catch instead of becoming an
  // unhandled rejection.
  await found?.downloadPromise;
}

async function offerRestart({ version }: UpdateDownloadedEvent) {
  const options = {
    type: 'info' as const,
    title: 'Güncelleme hazır',
    message: version ? `Keldo ${version} indirildi.` : 'Yeni sürüm indirildi.',
    detail: [
      'Kurulum arka planda yapılır, kurulum penceresi açılmaz.',
      'Keldo kendiliğinden kapanıp güncellenmiş halde geri açılır.',
      '',
      '"Daha sonra" dersen Keldo’yu kapattığında sessizce kurulur.',
    ].join('\n'),
    buttons: ['Şimdi yeniden başlat', 'Daha sonra'],
    defaultId: RESTART_NOW,
    cancelId: LATER,
    noLink: true,
  };
  const { response } = await (mainWindow
    ? dialog.showMessageBox(mainWindow, options)
    : dialog.showMessageBox(options));
  if (response === RESTART_NOW) await installUpdate();
}

/** Ends the program, installs the downloaded update without a window of its own and starts the new version. */
export async function installUpdate() {
  // The page can ask at any time, so a request before the download is complete does nothing, as
  // does one where the user chooses to stay.
  if (!isDownloaded || !(await mayEnd())) return;
  isInstalling = true;
  // Has to come before quitAndInstall: while the flag is false, the window's close handler cancels
  // the closing and only hides it.
  setQuitting(true);
  // The new version may start before this process has ended, and would give way to it.
  app.releaseSingleInstanceLock();
  autoUpdater.quitAndInstall(true, true);
}

/**
 * Reverses installUpdate: closing the window hides it again, and a second start is once more
 * handed to this process.
 */
function stayOpen() {
  isInstalling = false;
  setQuitting(false);
  app.requestSingleInstanceLock();
}
