// The build puts both texts into the main program: desktop.css, and chrome.ts with what it imports.
declare const DESKTOP_CSS: string;
declare const INJECT_HTML: string;
