import { EnvironmentsNames } from './EnvironmentsNames';

/** Colours from outside the palette on purpose: the bar must not pass for a part of the app. */
export const EnvironmentIndicatorColor: Record<string, string> = {
  [EnvironmentsNames.Development]: 'seagreen',
  [EnvironmentsNames.Staging]: 'darkorange',
};
