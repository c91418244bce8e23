/*
 * Builds the object through which the page talks to the main process, and exposes it as a global
 * of the page. Requests go out with invoke and come back as promises, while messages from the main
 * process reach listeners that the page has subscribed. Both take their types from the channel
 * names in the bridge, so a misspelt channel does not compile.
 */
import { contextBridge, ipcRenderer } from 'electron';
import { LOCAL_ORIGIN } from './addresses';
import type { FileToSave, PageMessages, PageRequests } from './bridge';

/**
 * For example, ask('app-version') gives a function without parameters whose promise resolves to a
 * string. An error thrown by the answering side rejects that promise.
 */
const ask =
  <Channel extends keyof PageRequests>(channel: Channel) =>
  (...data: Parameters<PageRequests[Channel]>): Promise<Awaited<ReturnType<PageRequests[Channel]>>> =>
    ipcRenderer.invoke(channel, ...data);

const subscribe =
  <Channel extends keyof PageMessages>(channel: Channel) =>
  (listener: (...data: PageMessages[Channel]) => void): void => {
    // The event object stays on this side; the listener gets the data alone. Each call adds one
    // more listener.
    ipcRenderer.on(channel, (_event, ...data) => listener(...(data as PageMessages[Channel])));
  };

const showNotification = ask('show-notification');
const saveFile = ask('save-file');

const keldoDesktop = {
  platform: process.platform,
  isDesktopShell: true as const,
  windowMinimize: ask('window-minimize'),
  windowMaximize: ask('window-maximize'),
  windowClose: ask('window-close'),
  getSystemTheme: ask('system-theme'),
  showNotification: (title: string, body: string, icon?: string) => showNotification({ title, body, icon }),
  saveFile: (file: FileToSave) => saveFile(file),
  getAppVersion: ask('app-version'),
  onUpdateAvailable: subscribe('update-available'),
  onUpdateDownloaded: subscribe('update-downloaded'),
  installUpdate: ask('install-update'),
  onNotificationsMuted: subscribe('notifications-muted'),
};
export type KeldoDesktop = typeof keldoDesktop;

if (location.origin === LOCAL_ORIGIN) contextBridge.exposeInMainWorld('keldoDesktop', keldoDesktop);
