import { recorded } from 'app/platform/recorder';

/** The parameters of each analytics event of that name that this test has sent, oldest first. */
export function tracked(name: string): unknown[] {
  return recorded('productAnalytics').flatMap(({ args: [event, params] }) => (event === name ? [params] : []));
}
