import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { buildValue } from '@/platform/build';
import { deviceModel, getDeviceId, getManufacturer } from '@/platform/device';
import { type ITokens, JsonStorage } from '@/platform/localStorage';
import { Body } from '@/ui/base/text';
import { DebugValueRow } from './DebugValueRow';

function Pane({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Body bold>{title}</Body>
      <ScrollView style={styles.pane} nestedScrollEnabled>
        {children}
      </ScrollView>
    </View>
  );
}

/** What the general key-value store holds, as it stands there. */
export function StoragePane() {
  const [entries, setEntries] = useState<readonly (readonly [string, string | null])[]>([]);
  useEffect(() => {
    JsonStorage.dump().then(setEntries, () => {});
  }, []);
  return (
    <Pane title="Storage:">
      {entries.map(([key, text]) => (
        <DebugValueRow key={key} valueKey={key} value={text ?? ''} />
      ))}
    </Pane>
  );
}

/** The minutes left are those at the time when the tokens were read. */
export function TokensPane({ tokens, now }: { tokens?: ITokens; now: number }) {
  return (
    <Pane title="Tokens:">
      {tokens && (
        <>
          <DebugValueRow valueKey="Access token" value={tokens.accessToken} />
          <DebugValueRow valueKey="Refresh token" value={tokens.refreshToken} />
          <DebugValueRow valueKey="Expires in" value={`${Math.round((tokens.expiresAt - now) / 60_000)} minutes`} />
        </>
      )}
    </Pane>
  );
}

const shownSettings = [
  'ENV',
  'API_BASE_URL',
  'BUGSNAG_VERSION',
  'BUGSNAG_RELEASE_STAGE',
  'BUGSNAG_SEND_ERRORS',
  'ANALYTICS_TRACK',
] as const;

export const ConfigPane = () => (
  <Pane title="Config:">
    {shownSettings.map((key) => (
      <DebugValueRow key={key} valueKey={key} value={buildValue(key)} />
    ))}
  </Pane>
);

export interface EsimAnswers {
  support: string;
  hardware: string;
}

export function SystemPane({ esim }: { esim: EsimAnswers }) {
  const [device, setDevice] = useState({ manufacturer: '', id: '' });
  useEffect(() => {
    Promise.all([getManufacturer(), getDeviceId()]).then(
      ([manufacturer, id]) => setDevice({ manufacturer, id }),
      () => {},
    );
  }, []);
  return (
    <Pane title="System info:">
      <DebugValueRow valueKey="Manufacturer" value={device.manufacturer} />
      <DebugValueRow valueKey="Model" value={deviceModel} />
      <DebugValueRow valueKey="DeviceId" value={device.id} />
      <DebugValueRow valueKey="eSIM support" value={esim.support} />
      <DebugValueRow valueKey="eSIM hardware support" value={esim.hardware} />
    </Pane>
  );
}

const styles = StyleSheet.create({ pane: { maxHeight: 200 } });
