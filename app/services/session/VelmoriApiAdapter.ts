import { ApiAdapter } from './ApiAdapter';

export const VelmoriApiAdapter = new ApiAdapter();
