/** An object that holds each of the names under itself. */
export const toRouteNames = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };
