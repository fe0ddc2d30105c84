import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import type { LibraryFilter } from 'app/services/content/LibraryHome';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { is } from 'app/store/persistence/is';

const areFilters = (value: unknown): value is LibraryFilter[] => is.listOf(is.record({ key: is.id }))(value);

export async function putFiltersOnLocalStorage(filters: LibraryFilter[]): Promise<void> {
  try {
    await storage.set(AsyncStorageKeys.Filters, JSON.stringify(filters));
  } catch (error) {
    LoggerService.error(error, { scope: 'putFiltersOnLocalStorage' });
  }
}

export async function getFiltersOnLocalStorage(): Promise<LibraryFilter[]> {
  try {
    const filters: unknown = JSON.parse((await storage.get(AsyncStorageKeys.Filters)) ?? '[]');
    if (!areFilters(filters)) throw new TypeError('The stored filters of the library are not a list of filters.');
    return filters;
  } catch (error) {
    LoggerService.error(error, { scope: 'getFiltersOnLocalStorage' });
    return [];
  }
}
