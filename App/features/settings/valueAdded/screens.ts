import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReplacementMap } from '@/foundation/formatting';
import type { DeviceInsurance, ValueAddedService, VasEnrichmentView } from './valueAddedService';

/** The screens around value-added services, with what each is told. */
export type ValueAddedScreens = {
  /** Links name the service, the feed hands it over. */
  VasDetailScreen: { vas?: ValueAddedService; service?: string } | undefined;
  VasOverviewScreen: { services: ValueAddedService[] };
  OrderVasConfirmScreen: {
    vas: ValueAddedService;
    sanityItems?: VasEnrichmentView['orderConfirm'];
    replacementMap: ReplacementMap;
    /** Called after the user has closed the sheet of an accepted order. */
    onGoBack: () => void;
  };
  ContactHelpScreen: undefined;
  PolicyContractScreen: { valueAddedServiceId: string };
  ZivedovuradadorReportDamageScreen: { insuredDevice: DeviceInsurance };
  ZivedovuradadorTerminateInsuranceScreen: {
    insuredDevice: DeviceInsurance;
    enrichment: VasEnrichmentView;
    replacementMap: ReplacementMap;
    onTerminateSuccess: () => void;
    onTerminateError: (error: unknown) => void;
  };
};

export type ValueAddedScreenProps<Name extends keyof ValueAddedScreens> = NativeStackScreenProps<
  ValueAddedScreens,
  Name
>;
