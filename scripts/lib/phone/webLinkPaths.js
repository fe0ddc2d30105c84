const FIXED_PAGES = [
  'auth',
  'auth/login',
  'auth/signup',
  'concierge',
  'email-validation',
  'lumoconference',
  'orlin',
  'profile/sessions',
];
const LISTINGS = [
  'busca',
  'procura',
  'psicologos',
  'coaches',
  'terapeutas',
  'psicanalistas',
  'nutricionistas',
  'psiquiatras',
];

/**
 * The pages of the web site that open the app: those that `UniversalLinksTransformer` knows. Any other page that the
 * app handed to the phone, such as the terms, would come back to the app and open nothing.
 */
module.exports = [
  ...FIXED_PAGES.map((page) => ({ path: `/${page}` })),
  { pathPattern: '/auth/signup/..*/..*' },
  { pathPattern: '/conteudo/..*' },
  // A listing or a profile, also under a city: "/recife/psicologos/joana-reis".
  ...LISTINGS.flatMap((listing) => [
    { path: `/${listing}` },
    { pathPrefix: `/${listing}/` },
    { pathPattern: `/..*/${listing}` },
    { pathPattern: `/..*/${listing}/.*` },
  ]),
];
