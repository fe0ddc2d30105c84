// What must stand before any of the app's own code is used.
import { provideLatePart } from 'app/platform/latePart';
import { splash } from 'app/platform/splash';
import { configureVelmoriSdk } from './configureVelmoriSdk';
import { connectLayers } from './connectLayers';

splash.keepVisible();
// The app's only `import()`: what two of them shared would be loaded before the first screen.
provideLatePart(() => import('./latePart'));
configureVelmoriSdk();
connectLayers();
