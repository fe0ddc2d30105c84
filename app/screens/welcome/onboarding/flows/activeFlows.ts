import type { WelcomeFlow, WelcomeFlows } from './WelcomeFlow';

export const activeFlows = (flows: WelcomeFlows): WelcomeFlow[] => Object.values(flows).filter((flow) => flow.active);
