// Packages the built program (app/build) for the system that this runs on.
const feed = process.env.KELDO_RELEASE_FEED;
if (!feed) {
  console.error(
    'Nothing was packaged: KELDO_RELEASE_FEED has to name the address where programs look for updates.',
  );
  process.exit(1);
}

module.exports = {
  appId: 'com.keldo.desktop',
  productName: 'Keldo',
  executableName: 'keldo',
  electronVersion: require('electron/package.json').version,
  // A folder with the runtime, where it is not to be fetched.
  ...(process.env.ELECTRON_DIST && { electronDist: process.env.ELECTRON_DIST }),
  directories: { output: 'dist' },
  files: ['build/**', 'package.json', '!node_modules'],
  // Written into the package, which asks this address for newer versions.
  publish: {
    provider: 'generic',
    url: feed,
  },
  linux: { target: ['AppImage'], category: 'Office', icon: 'build/assets/icon.png' },
  win: { target: ['nsis'], icon: 'build/assets/icon.ico' },
  nsis: { oneClick: true, perMachine: false },
  mac: {
    target: ['dmg', 'zip'],
    icon: 'build/assets/icon.icns',
    category: 'public.app-category.business',
  },
};
