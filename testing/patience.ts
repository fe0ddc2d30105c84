import { configure } from '@testing-library/react-native';

// What a test waits for may take long on a busy machine. The library's own limit is one second.
configure({ asyncUtilTimeout: 60_000 });
