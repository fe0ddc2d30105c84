import { provideLatePart } from 'app/platform/latePart';
import './hideKnownWarnings';
import './patience';
import './setupDoors';
import 'app/config/translations/lateScopes';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('app/config/remote-config/fetchRemoteValues', () => ({ fetchRemoteValues: async () => ({}) }));

provideLatePart(async () => require('app/shell/latePart'));
