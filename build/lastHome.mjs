/**
 * The seafarer's home as this device saw it last stands in the first picture, before any script of the interface has
 * come. Only these two addresses show it: index.html answers others too.
 */
const ADDRESSES = ['/', '/(app)'];

/**
 * For the page's head. The picture needs the whole style sheet; written this way every browser waits for it before it
 * draws, and it has been on the device since the last visit.
 */
export const readLastHome = (styleSheet) => `<script>
      var lastHome = ''
      var hasSignedIn = false
      try {
        hasSignedIn = Object.keys(localStorage).some((key) => key.startsWith('firebase:authUser:'))
        const { uid, html } = JSON.parse(localStorage['keldo:home:picture'])
        const account = JSON.parse(localStorage['@keldo_user_data_cache'])
        if (hasSignedIn && account.uid === uid && ${JSON.stringify(ADDRESSES)}.includes(location.pathname)) lastHome = html
      } catch {
        // There is none.
      }
      if (lastHome) document.write('<link rel="stylesheet" crossorigin href="${styleSheet}">')
    </script>`;

/** For the end of the page's markup; components/home/HomeSkeleton.tsx keeps the place. */
export const SHOW_LAST_HOME = `
      if (lastHome) {
        document.getElementById('last-home')?.insertAdjacentHTML('beforeend', lastHome)
        document.documentElement.toggleAttribute('data-last-home-shown', true)
      }
    `;
