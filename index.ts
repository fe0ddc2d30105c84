// The order of these lines is the order of start-up.
import 'app/platform/installRandomValues';
import 'app/platform/installGestures';
import 'app/notifications/notificationInbox';
import 'app/shell/prepare';
import { RootComponent } from 'app/shell/RootComponent';
import { registerServices } from 'app/shell/registerServices';
import { installTextEncoder } from 'app/platform/installTextEncoder';
import { orientation } from 'app/platform/orientation';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

registerServices();
installTextEncoder();
orientation.lockPortrait();

AppRegistry.registerComponent('mobileapp', () => RootComponent);
// As "main", the name that the generated phone projects and the browser page start.
registerRootComponent(RootComponent);
