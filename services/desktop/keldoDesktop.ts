/** What the desktop program offers the page. Every member can be called, none replaced. */
export interface KeldoDesktop {
  readonly platform: string;
  readonly isDesktopShell: true;
  windowMinimize(): Promise<void>;
  windowMaximize(): Promise<void>;
  windowClose(): Promise<void>;
  getSystemTheme(): Promise<'dark' | 'light'>;
  /** False when the system shows no notifications. */
  showNotification(title: string, body: string, icon?: string): Promise<boolean>;
  saveFile(file: FileToSave): Promise<{ success: true; path: string } | { success: false }>;
  getAppVersion(): Promise<string>;
  installUpdate(): Promise<void>;
  /** Subscriptions last as long as the page; none can be removed. */
  onUpdateAvailable(listener: (version: string) => void): void;
  onUpdateDownloaded(listener: () => void): void;
  onNotificationsMuted(listener: (muted: boolean) => void): void;
}

export interface FileToSave {
  defaultName?: string;
  filters?: { name: string; extensions: string[] }[];
  /** The file's content in Base64. */
  data: string;
}

/** Detail of the window event "keldo-file-dropped", raised once for each file dropped on the desktop window. */
export interface DroppedFile {
  name: string;
  size: number;
  type: string;
  path: string;
  base64: string;
}

declare global {
  /** None in a browser and while pages are rendered ahead. */
  var keldoDesktop: KeldoDesktop | undefined;
  interface WindowEventMap {
    'keldo-file-dropped': CustomEvent<DroppedFile>;
  }
}

export const isDesktopShell = () => globalThis.keldoDesktop?.isDesktopShell === true;
