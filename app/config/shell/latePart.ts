// Everything that comes after the first screen. Only `provideLatePart`'s one `import()` may reach this file.

import 'app/config/translations/lateScopes';

export { screens } from 'app/navigation/navigators/lateScreens';
export { modules } from './lateModules';
