import type { IWebPageProps } from 'app/platform/web-page/IWebPageProps';
import { createElement, useImperativeHandle } from 'react';

/** What the app asked of its pages, oldest first. */
export const fakeWebPage = {
  scripts: [] as string[],
  cacheClearings: 0,
  reset() {
    Object.assign(fakeWebPage, { scripts: [], cacheClearings: 0 });
  },
};

/** A plain element with the door's props, on which a test fires `loadStart`, `load`, `loadEnd`, `error` and `message`. */
export function WebPage({ ref, ...props }: IWebPageProps) {
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => fakeWebPage.scripts.push(script),
    clearCache: () => fakeWebPage.cacheClearings++,
  }));
  return createElement('WebPage', props);
}
