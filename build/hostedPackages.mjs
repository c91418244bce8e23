// Has the hosted project install the very packages that the tests ran with, those that other packages need included.
import { readFile, writeFile } from 'node:fs/promises';

const { lockfileVersion, packages } = JSON.parse(await readFile('package-lock.json', 'utf8'));
const { functions: own } = packages;
const locked = { '': own };

/** Where a package finds another one: in its own folder, else in one above. */
function placeOf(name, user) {
  const place = `${user}${user && '/'}node_modules/${name}`;
  if (packages[place]) return place;
  return user ? placeOf(name, user.slice(0, Math.max(0, user.lastIndexOf('/node_modules/')))) : null;
}

function lock(user, { dependencies, optionalDependencies, peerDependencies, peerDependenciesMeta = {} }) {
  const peers = Object.keys(peerDependencies ?? {}).filter((name) => !peerDependenciesMeta[name]?.optional);
  for (const name of [...Object.keys({ ...dependencies, ...optionalDependencies }), ...peers]) {
    const place = placeOf(name, user);
    if (!place || locked[place]) continue;
    locked[place] = packages[place];
    lock(place, packages[place]);
  }
}
lock('', own);

const file = { name: own.name, lockfileVersion, requires: true, packages: locked };
await writeFile('functions/package-lock.json', JSON.stringify(file, null, 2));
