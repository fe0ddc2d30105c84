import { LoggerService } from 'app/config/logging/LoggerService';

export function capitalizeFirstLetter(text: string | undefined): string {
  if (text) return text.charAt(0).toUpperCase() + text.slice(1);
  LoggerService.error(new Error('Empty string input in capitalizeFirstLetter. This should not happen.'));
  return '';
}
