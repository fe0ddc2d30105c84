import { SOSService } from './SOSService';

export class SOSServiceImpl extends SOSService {}
