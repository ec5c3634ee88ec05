/** Undefined when the kit can't be loaded: the app then goes on without it. */
export function loadOptional<Kit>(load: () => Kit): Kit | undefined {
  try {
    return load();
  } catch {
    return undefined;
  }
}
