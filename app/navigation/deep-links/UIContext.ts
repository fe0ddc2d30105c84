/** How the link handler speaks to the user. */
export interface UIContext {
  toastDialog: {
    present(toast: { status: 'success' | 'danger'; title: string; dismissible: boolean }): void;
  };
}

/** Filled by `useDeeplink`. It lives apart from the handler, which only comes with the late part. */
export const uiContext: { current?: UIContext } = {};
