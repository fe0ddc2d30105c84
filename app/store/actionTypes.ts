/** A slice's table of action types: each name stands for itself, behind the prefix if there is one. */
export function actionTypes<Name extends string, Prefix extends '' | `${string}::` = ''>(
  names: readonly Name[],
  prefix?: Prefix,
) {
  const entries = names.map((name) => [name, `${prefix ?? ''}${name}`]);
  return Object.fromEntries(entries) as { readonly [Key in Name]: `${Prefix}${Key}` };
}
