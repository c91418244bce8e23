// What the page and the main process say to each other, by channel.

export interface Notice {
  title: string;
  body: string;
  icon?: string;
}

export interface FileToSave {
  defaultName?: string;
  filters?: { name: string; extensions: string[] }[];
  /** The file's content in Base64. */
  data: string;
}

export type SaveResult = { success: true; path: string } | { success: false };

export interface PageRequests {
  'window-minimize': () => void;
  'window-maximize': () => void;
  'window-close': () => void;
  'system-theme': () => 'dark' | 'light';
  'show-notification': (notice: Notice) => boolean | Promise<boolean>;
  'save-file': (file: FileToSave) => Promise<SaveResult>;
  'app-version': () => string;
  'install-update': () => Promise<void>;
}

export interface PageMessages {
  'update-available': [version: string];
  'update-downloaded': [];
  'notifications-muted': [muted: boolean];
}
