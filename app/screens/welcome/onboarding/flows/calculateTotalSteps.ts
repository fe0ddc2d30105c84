import { activeFlows } from './activeFlows';
import type { WelcomeFlows } from './WelcomeFlow';

export const calculateTotalSteps = (flows: WelcomeFlows) =>
  activeFlows(flows).reduce((sum, { total }) => sum + total, 0);
