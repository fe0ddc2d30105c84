// Everything that comes after the first screen. Only `provideLatePart`'s one `import()` may reach this file.

import 'app/config/translations/lateScopes';
import { modules } from './lateModules';
import { screens } from './navigators/lateScreens';

export { modules, screens };

declare module 'app/platform/latePart' {
  interface LatePart {
    modules: typeof modules;
    screens: typeof screens;
  }
}
