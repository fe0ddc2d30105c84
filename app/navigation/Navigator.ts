import { InjectionToken } from 'app/config/injection/InjectionToken';
import type { NavigationService } from './NavigationService';

/** Stands for `NavigationService` in the injection container. */
export const Navigator = new InjectionToken<typeof NavigationService>('Navigator');
