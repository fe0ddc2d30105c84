/** The action types of a slice: `actionTypes(['RESET'], 'Chat::')` is `{ RESET: 'Chat::RESET' }`. */
export function actionTypes<Name extends string, Prefix extends '' | `${string}::` = ''>(
  names: readonly Name[],
  prefix?: Prefix,
) {
  const entries = names.map((name) => [name, `${prefix ?? ''}${name}`]);
  return Object.fromEntries(entries) as { readonly [Key in Name]: `${Prefix}${Key}` };
}
