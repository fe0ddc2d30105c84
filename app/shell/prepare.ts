// What must be set up before any other code of the app runs.

// Loading this module switches advertiser tracking off, which must not wait for its first use.
import 'app/config/tracking/ConformAppTrackingTransparency';
import { SSLPinningFactory } from 'app/config/pinning/SSLPinningFactory';
import { provideLatePart } from 'app/platform/latePart';
import { splash } from 'app/platform/splash';
import { configureVelmoriSdk } from './configureVelmoriSdk';
import { connectLayers } from './connectLayers';

splash.keepVisible();
// The app's only `import()`: code that two of them share would load before the first screen.
provideLatePart(() => import('./latePart'));
configureVelmoriSdk();
SSLPinningFactory.create();
connectLayers();
