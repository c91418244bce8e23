/**
 * The client library talks to its popup through `gapi.iframes`, which it would fetch from the internet. When
 * `gapi.iframes.Iframe` already exists it does not. This replacement has no frame: the popup posts its answer
 * straight to the window that opened it.
 */
export const POPUP_BRIDGE = `(() => {
  if (window.gapi?.iframes?.Iframe) return;
  const handlers = new Map();
  const frame = {
    restyle: async () => {},
    ping: async (done) => done?.(),
    register: (name, handler) => handlers.set(name, handler),
    unregister: (name) => handlers.delete(name),
    send: (name, message, done) => {
      try { done?.([{ webStorageSupport: true }]); } catch { /* the library's callback throws after a good answer */ }
    },
  };
  const backend = new URL(document.currentScript.src).origin;
  addEventListener('message', (event) => {
    if (event.origin === backend && event.data?.authEvent) handlers.get('authEvent')?.(event.data);
  });
  const getContext = () => ({ open: (_options, ready) => Promise.resolve(ready(frame)).then(() => frame) });
  window.gapi = { ...window.gapi, iframes: { Iframe: function () {}, CROSS_ORIGIN_IFRAMES_FILTER: () => true, getContext } };
})();`;
