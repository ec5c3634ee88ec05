export { Place } from './places';
export { DataUsageBar } from './usage/bars';
export { LabelWithIconComponent, Tag, type TagProps } from './usage/labels';
export { OvrinUsageButton } from './usage/productRows';
export { UnlimitedUsage } from './usage/UnlimitedUsage';
