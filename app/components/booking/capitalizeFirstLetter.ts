import { LoggerService } from 'app/config/logging/LoggerService';
import { upperFirst } from 'app/utils/letterCase';

export function capitalizeFirstLetter(text: string | undefined): string {
  if (text) return upperFirst(text);
  LoggerService.error(new Error('Empty string input in capitalizeFirstLetter. This should not happen.'));
  return '';
}
