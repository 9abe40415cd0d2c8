// Prints what a build with the present settings would take from the local back end. A process of its
// own, since it reads the app's tables as they are.
require('tsx/cjs');
require.extensions['.png'] = () => undefined;

const { countries } = require('../app/core/markets/countries.ts');
const { settings } = require('../app/platform/settings.ts');

const isLocal = (value) => /^(local\b|\w+:\/\/127\.0\.0\.1)/i.test(String(value));

function listLocal(values, path = '') {
  return Object.entries(values).flatMap(([name, value]) =>
    typeof value === 'object'
      ? listLocal(value, `${path}${name}.`)
      : isLocal(value)
        ? path + name
        : [],
  );
}

// Only testers use these, and the back end's address itself only builds without Firebase.
const { testEnvironments, backendUrl, ...own } = settings;
const markets = Object.values(countries).map(({ id, env, ...forms }) => [
  id,
  { ...forms, ...env.production, logo: '' },
]);
const service = settings.hasFirebase ? {} : { firebase: backendUrl };
console.log(listLocal({ ...own, ...service, markets: Object.fromEntries(markets) }).join(' '));
