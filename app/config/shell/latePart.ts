// Everything that comes after the first screen. Only `provideLatePart`'s one `import()` may reach this file.

export { screens } from 'app/navigation/navigators/lateScreens';
export { modules } from './lateModules';
