/*
 * Date patterns from the translations, looked up once, when the module loads.
 */
import { I18n } from 'app/config/translations/I18n';

export const dateFormats = {
  headerFormat: I18n.t('CALENDAR.HEADER'),
  daysFormat: I18n.t('CALENDAR.DAYS'),
  cellsFormat: I18n.t('CALENDAR.CELLS'),
  cellsFormatKey: I18n.t('CALENDAR.CELLS_KEY'),
};
