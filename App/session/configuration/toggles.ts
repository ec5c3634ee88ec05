import { type ComponentType, createElement, useEffect, useState } from 'react';
import { ConfigHandler } from './configuration';
import { type ExternalConfig, getDefaultConfig } from './configurationDefaults';

type Key = keyof ExternalConfig;
type Defaults = ReturnType<typeof getDefaultConfig>;
type TextKey = { [K in Key]-?: Defaults[K] extends string ? K : never }[Key];

export type Toggle<K extends Key> = { isPending: true } | { isPending: false; value: ExternalConfig[K] };

export async function isToggleOn(key: Key): Promise<boolean> {
  return Boolean((await ConfigHandler.get())[key]);
}

/** The configuration, kept up to date while the component is shown. Undefined until it has been read. */
export function useConfig(): ExternalConfig | undefined {
  const [config, setConfig] = useState<ExternalConfig>();
  useEffect(() => {
    const read = () => ConfigHandler.get().then(setConfig);
    read();
    return ConfigHandler.addListener(read);
  }, []);
  return config;
}

export function useGetToggle<K extends Key>(key: K): Toggle<K> {
  const config = useConfig();
  return config ? { isPending: false, value: config[key] } : { isPending: true };
}

export function useIsToggleOn(key: Key): boolean {
  const toggle = useGetToggle(key);
  return !toggle.isPending && Boolean(toggle.value);
}

/** The address behind this key, or the built-in one where the configuration names none: a link must lead somewhere. */
export async function getAddress(key: TextKey): Promise<string> {
  return (await ConfigHandler.get())[key] || getDefaultConfig()[key];
}

/** The same for a link on the screen, which has the built-in address until the configuration has been read. */
export function useAddress(key: TextKey): string {
  const toggle = useGetToggle(key);
  return (!toggle.isPending && toggle.value) || getDefaultConfig()[key];
}

// No screen uses the ones below.

/** Renders the component only while the key is on, and hands it the key's value under the key's name. */
export function withBehindToggle<Props extends object, K extends Key>(
  component: ComponentType<Props & { [Name in K]: ExternalConfig[K] }>,
  key: K,
) {
  // biome-ignore lint/correctness/noComponentHookFactories: called once, while a module loads.
  return function WithBehindToggle(props: Props) {
    const toggle = useGetToggle(key);
    if (toggle.isPending || !toggle.value) return null;
    return createElement(component, { ...props, [key]: toggle.value } as Props & { [Name in K]: ExternalConfig[K] });
  };
}
