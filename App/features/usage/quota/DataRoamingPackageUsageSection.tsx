import { differenceInHours } from 'date-fns/differenceInHours';
import { StyleSheet, View } from 'react-native';
import { DataUsageBar, LabelWithIconComponent } from '@/features/feed';
import { toDate } from '@/foundation/dates';
import { openRoute } from '@/foundation/navigation';
import { useNow } from '@/foundation/useNow';
import { useStrings } from '@/localization';
import type { DataRoamingPackageQuota } from '@/session/queries/generated/subscriptions';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { IconScale } from '@/ui/icons/Icon';
import { StatusBadge } from '@/ui/rows/Badge';
import { Section, SectionContent } from '@/ui/rows/sections';
import { isPackageInUse } from './roamingPackages';

type Props = { subscriptionId: number; dataRoamingPackage: DataRoamingPackageQuota; showBuyButton: boolean };

/** What is left of one package for use outside the EU, and for how long. */
export function DataRoamingPackageUsageSection({ subscriptionId, dataRoamingPackage, showBuyButton }: Props) {
  const texts = useStrings().DataRoamingPackageUsage;
  const { name, activeTo, isEmpty, isSoonExpiring, ...data } = dataRoamingPackage;
  const { initialRoamingPackageData: total, remainingRoamingPackageData: remaining } = data;
  const isInUse = isPackageInUse(dataRoamingPackage);
  const now = useNow(toDate(activeTo).getTime());
  const lasts = isInUse && !isSoonExpiring && differenceInHours(toDate(activeTo), now) >= 1;
  const quota = {
    totalInitialData: total,
    totalRemainingData: remaining,
    totalRemainingDataPercentage: total > 0 ? (remaining / total) * 100 : 0,
  };
  return (
    <Section>
      <SectionContent style={styles.content}>
        <View style={styles.firstLine}>
          <LabelWithIconComponent
            label={name}
            iconType="DataRoamingPackage"
            iconScale={IconScale.Tiny}
            active={isInUse}
            style={styles.name}
          />
          <StatusBadge small isActive={lasts} text={isEmpty ? texts.dataEmpty : texts.timeLeft(activeTo, now)} />
        </View>
        <DataUsageBar dataQuota={quota} isMbb={false} pale={!isInUse} />
        {showBuyButton && (
          <Button
            type={ButtonType.Tertiary}
            fullWidth
            label={texts.buyMoreDataButton}
            leftIcon="DataRoamingPackage"
            iconScale={IconScale.Small}
            onPress={() => openRoute('Subscription.Details.DataRoamingPackages', { subscriptionId })}
            style={{ marginTop: paddingAndMargin.md }}
          />
        )}
      </SectionContent>
    </Section>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg },
  firstLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: sm, marginBottom: md },
  name: { flexGrow: 1, flexShrink: 1 },
});
