export { putKycOff } from './forcedFlows';
export { Place } from './places';
export { SubscriptionInfoListRows } from './subscription/SubscriptionInfoListRows';
export { DataUsageBar, UsageBar, UsageFooter } from './usage/bars';
export { LabelWithIconComponent, Tag, type TagProps } from './usage/labels';
export { OvrinUsageButton } from './usage/productRows';
export { UnlimitedUsage } from './usage/UnlimitedUsage';
