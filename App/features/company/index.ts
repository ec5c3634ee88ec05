export { type CompanyLink, LinksCard } from './LinksCard';
