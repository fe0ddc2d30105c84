/** Holds the place of the modals that the server sends, which is still to come. */
export function DynamicModals() {
  return null;
}
