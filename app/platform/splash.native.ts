import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './splash';

export const splash: Splash = { keepVisible: preventAutoHideAsync, hide };
