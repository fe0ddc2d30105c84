// In place of the stack navigator's file of this name, whose `import *` brings all of react-native-web.
import { InteractionManager as BrowserInteractionManager } from 'react-native';

export const InteractionManager = BrowserInteractionManager;
