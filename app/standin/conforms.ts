// Lets the compiler compare the stand-in with the real runtime's types. Overloaded members are left out.
import type * as Real from 'electron';
import type * as Standin from './index';

type Conforms<RealType, Used extends keyof RealType, _StandinType extends Pick<RealType, Used>> = true;

/**
 * Only the names listed here are compared, so a newly used member has to be added to its list.
 * Nothing of this exists at run time.
 */
export type Checks = [
  Conforms<
    Real.App,
    | 'getAppPath'
    | 'getName'
    | 'getVersion'
    | 'isPackaged'
    | 'quit'
    | 'releaseSingleInstanceLock'
    | 'requestSingleInstanceLock'
    | 'whenReady',
    typeof Standin.app
  >,
  Conforms<
    Real.BrowserWindow,
    | 'focus'
    | 'hide'
    | 'isMaximized'
    | 'isMinimized'
    | 'isVisible'
    | 'loadURL'
    | 'maximize'
    | 'minimize'
    | 'restore'
    | 'show'
    | 'unmaximize',
    Standin.BrowserWindow
  >,
  Conforms<
    Real.WebContents,
    'executeJavaScript' | 'insertCSS' | 'send',
    Standin.BrowserWindow['webContents']
  >,
  Conforms<
    Real.Session,
    'setPermissionCheckHandler' | 'setPermissionRequestHandler',
    Standin.BrowserWindow['webContents']['session']
  >,
  Conforms<Real.Dialog, 'showErrorBox', typeof Standin.dialog>,
  Conforms<Real.GlobalShortcut, 'register' | 'unregisterAll', typeof Standin.globalShortcut>,
  Conforms<Real.Shell, 'openExternal', typeof Standin.shell>,
];
