export { hasActiveDataRoamingPackage } from './quota/roamingPackages';
export { TotalCostsCard } from './totalCosts/TotalCostsCard';
