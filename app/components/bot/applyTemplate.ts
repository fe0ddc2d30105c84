import { LoggerService } from 'app/config/logging/LoggerService';
import type { ContextVariables } from 'app/services/context-flow/ContextFlowMessage';
import { formatDate } from 'app/utils/dates';

const PLACEHOLDER = /<%([=-]?)([\s\S]*?)%>|\$\{([^}]*)\}/g;
const NAME_PATH = /^[\w$]+(\.[\w$]+)*$/;
const DATE_FORM = /^moment\(\s*(.*?)\s*\)\.format\(\s*(['"])([^'"]*)\2\s*\)$/;
const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** Fills in a bot's text: variables such as `mood.name`, and one form of date. Other placeholders empty the text. */
export function applyTemplate(text: string | undefined, variables?: ContextVariables | null): string {
  try {
    return (text ?? '').replace(PLACEHOLDER, (_whole, mark?: string, inTags?: string, inBraces?: string) => {
      if (mark === '') throw new Error('A text of the bot holds a code block');
      const filled = evaluate((inTags ?? inBraces ?? '').trim(), variables ?? {});
      return mark === '-' ? filled.replace(/[&<>"']/g, (character) => ESCAPES[character] ?? '') : filled;
    });
  } catch (error) {
    LoggerService.error(error, { scope: 'applyTemplate' });
    return '';
  }
}

function evaluate(expression: string, variables: ContextVariables): string {
  const [, path, , pattern] = expression.match(DATE_FORM) ?? [];
  if (pattern === undefined) return String(valueAt(expression, variables) ?? '');

  const moment = path ? valueAt(path, variables) : new Date();
  return formatDate(moment as string | number | Date | undefined, pattern);
}

function valueAt(path: string, variables: ContextVariables): unknown {
  const names = path.split('.');
  if (!NAME_PATH.test(path) || !Object.hasOwn(variables, names[0] ?? '')) {
    throw new Error('A text of the bot names no variable');
  }
  return names.reduce<unknown>((value, name) => {
    if (value === undefined || value === null) throw new Error('A text of the bot reads from an absent value');
    return Object.hasOwn(Object(value), name) ? Reflect.get(Object(value), name) : undefined;
  }, variables);
}
