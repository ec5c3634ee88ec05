import { useState } from 'react';
import { View } from 'react-native';
import { Body } from '../../App/ui/base/text';
import { IconScale } from '../../App/ui/icons/Icon';
import { Badge, type BadgeTheme, colorMap, StatusBadge } from '../../App/ui/rows/Badge';
import { ExpandableRow, ExpandableTextRow } from '../../App/ui/rows/expandable';
import { ListRow } from '../../App/ui/rows/ListRow';
import { LinkButtonList, TapNavigationButton } from '../../App/ui/rows/navigationRow';
import { ServiceStatusIndicator } from '../../App/ui/rows/ServiceStatusIndicator';
import { Section } from '../../App/ui/rows/sections';

const noop = () => {};
const longText = 'En etikett som er altfor lang til å få plass på én linje på en vanlig telefon';
const link = (_key: string, no: string, en: string) => ({
  _key,
  label: { no, en },
  url: { no: 'https://example.com' },
});

/** Unavailable, and tells why when it is pressed. */
function DisabledRow() {
  const [pressed, setPressed] = useState(false);
  return (
    <TapNavigationButton label="Sperret, med forklaring" disabled onDisabledPress={() => setPressed(true)}>
      {pressed && <Body>Bare eieren kan endre dette</Body>}
    </TapNavigationButton>
  );
}

export const NavigationRowsSection = () => (
  <Section>
    <TapNavigationButton label="Fakturaer" onPress={noop} hideBorder />
    <TapNavigationButton label={longText} leftIcon="SimCard" onPress={noop} />
    <TapNavigationButton
      label="Aktiv pakke"
      leftIcon="VoiceRoamingPackage"
      iconScale={IconScale.Small}
      showLeftIconOutline
      onPress={noop}
    >
      <Body dimmed>Med innhold under</Body>
    </TapNavigationButton>
    <TapNavigationButton label="Uten pil" showIcon={false} onPress={noop} />
    <TapNavigationButton label="Med eget ikon" rightIcon="Copy" onPress={noop} />
    <DisabledRow />
    <TapNavigationButton label="Sperret" leftIcon="Lock" disabled />
    <TapNavigationButton
      label="Åpen"
      rotation={90}
      onPress={noop}
      spacingBottom={16}
      footerComponent={<Body style={{ marginLeft: 24 }}>{longText}</Body>}
      showBottomBorder
    />
    <LinkButtonList buttons={[link('a', 'Kundeservice', 'Support'), { _key: 'b' }, link('c', 'Dekning', 'Coverage')]} />
  </Section>
);

export const BadgesSection = () => (
  <View style={{ gap: 8, alignItems: 'flex-start' }}>
    {(Object.keys(colorMap) as BadgeTheme[]).map((theme) => (
      <Badge key={theme} theme={theme} label={theme} />
    ))}
    <Badge customBackgroundColor="#1C548C" customTextColor="#FFFFFF" label={longText} />
    <StatusBadge isActive text="Aktiv" />
    <StatusBadge text="Ikke aktiv" bold icon="Lock" />
    <StatusBadge isActive text="Liten" small icon="Done" />
    <ServiceStatusIndicator isOn />
    <ServiceStatusIndicator />
    <ServiceStatusIndicator isPending />
  </View>
);

export const ListRowsSection = () => (
  <Section style={{ padding: 16 }}>
    <ListRow label="Beløp" value="449,00 kr" />
    <ListRow label="KID-nummer" value="0123456789" onPressValue={noop} />
    <ListRow label="Eier av abonnementet" value="Kari Nordmann-Solbergsen fra Fredrikstad" />
    <ListRow label="Kontonummer" value="1234 56 78901" showValueBelow />
    <ListRow label="PUK-kode" value="12345678" showValueBelow onPressValue={noop} />
    <ListRow label="Kodene kan ikke vises her" onPressValue={noop} />
  </Section>
);

const answer = () => (
  <View style={{ paddingVertical: 8 }}>
    <Body>{longText}</Body>
  </View>
);

export const ExpandableRowsSection = () => (
  <Section style={{ padding: 16 }}>
    <ExpandableRow rowContent={() => <Body highlight>Hva koster det?</Body>} expandableContent={answer} />
    <ExpandableRow
      condensed
      rowContent={() => <Body>Vis detaljer</Body>}
      expandableContent={answer}
      expandableContentColor="#E9F8FF33"
    />
    <ExpandableRow buttonStyle rowContent={() => <Body>Eldre ordrer</Body>} expandableContent={answer} />
    <ExpandableTextRow rowContent={() => <Body highlight>{longText}</Body>} expandableContent={answer} />
  </Section>
);
