/** A kit that fails as it loads is as good as none. */
export function loadOptional<Kit>(load: () => Kit): Kit | undefined {
  try {
    return load();
  } catch {
    return undefined;
  }
}
