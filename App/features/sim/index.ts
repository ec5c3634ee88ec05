export { EsimPendingCard } from './EsimPendingCard';
