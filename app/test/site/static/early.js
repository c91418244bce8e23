// What the page's own code finds before anything else has run.
globalThis.early = { bridge: typeof globalThis.keldoDesktop, backend: globalThis.keldoBackend };
globalThis.heard = [];
globalThis.addEventListener('keldo-file-dropped', ({ detail }) => globalThis.heard.push(detail));
globalThis.keldoDesktop?.onUpdateAvailable((version) => globalThis.heard.push(`available ${version}`));
globalThis.keldoDesktop?.onUpdateDownloaded(() => globalThis.heard.push('downloaded'));
globalThis.keldoDesktop?.onNotificationsMuted((muted) => globalThis.heard.push(`muted ${muted}`));
