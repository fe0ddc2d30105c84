import { escapeHtml } from './escapeHtml';

/** A form that posts to its own page, with what was wrong with the last try. */
export function form(hint: string, field: string, button: string, problem?: string): string {
  const alert = problem ? `<p role="alert">${escapeHtml(problem)}</p>` : '';
  return `<p>${hint}</p>${alert}<form method="post">${field}<button>${button}</button></form>`;
}
