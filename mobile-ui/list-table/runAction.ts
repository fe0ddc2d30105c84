import { LoggerService } from 'app/config/logging/LoggerService';
import type { EditableAction } from './EditableAction';
import type { SwipeOption } from './SwipeOption';

/** Whether the action succeeded. One that throws has failed, like one that answers false. */
export async function runAction(
  { action, type, id }: EditableAction,
  data: unknown,
  option?: SwipeOption,
): Promise<boolean> {
  if (option) LoggerService.debug('option', { id });
  try {
    return Boolean(await (option ? action(type, id, data, option) : action(type, id, data)));
  } catch (error) {
    LoggerService.error(error, { scope: 'ListTable.action', id });
    return false;
  }
}
