import { activeFlows } from './activeFlows';
import type { WelcomeFlows } from './WelcomeFlow';

export const calculateTotalFlows = (flows: WelcomeFlows) => activeFlows(flows).length;
