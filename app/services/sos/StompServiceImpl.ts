import { StompService } from './StompService';

export class StompServiceImpl extends StompService {}
