export interface BulkEditAction {
  id: string;
  label: string;
  /** True by default. */
  enabled?: boolean;
  /** True by default. */
  requiresSelection?: boolean;
}

export interface IBulkEditSettings {
  actions: readonly BulkEditAction[];
  callback(id: string, selectedItems: readonly unknown[]): unknown;
}
