/** Only Android has such a permission. */
export const hasExactAlarms = async (): Promise<boolean> => true;
