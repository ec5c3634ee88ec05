import { useEffect, useState } from 'react';
import { ConfigHandler } from './configuration';
import type { ExternalConfig } from './configurationDefaults';

type Key = keyof ExternalConfig;

export type Toggle<K extends Key> = { isPending: true } | { isPending: false; value: ExternalConfig[K] };

export async function isToggleOn(key: Key): Promise<boolean> {
  return Boolean((await ConfigHandler.get())[key]);
}

/** One key of the configuration, followed for as long as the component is shown. */
export function useGetToggle<K extends Key>(key: K): Toggle<K> {
  const [read, setRead] = useState<{ key: Key; value: ExternalConfig[K] }>();

  useEffect(() => {
    let isCurrent = true;
    let hasChanged = false;
    const removeListener = ConfigHandler.addListener((changes) => {
      if (!(key in changes)) return;
      hasChanged = true;
      setRead({ key, value: changes[key] });
    });
    ConfigHandler.get().then((config) => {
      if (isCurrent && !hasChanged) setRead({ key, value: config[key] });
    });
    return () => {
      isCurrent = false;
      removeListener();
    };
  }, [key]);

  return read?.key === key ? { isPending: false, value: read.value } : { isPending: true };
}

export function useIsToggleOn(key: Key): boolean {
  const toggle = useGetToggle(key);
  return !toggle.isPending && Boolean(toggle.value);
}
