export { ContactChatOrPhone, type ContactChatOrPhoneProps } from './contact/ContactChatOrPhone';
export { ContactSupportCard, type ContactSupportCardProps } from './contact/ContactSupportCard';
export { trackContactHelpByPhone } from './contact/tracking';
export { FaqQuestionList, type FaqQuestionListProps } from './faq/FaqQuestionList';
export { useFaqCustomerType } from './faq/useFaqCustomerType';
export { UpgradeIosForVolteSteps, VolteSetupDescriptionSteps } from './guides/steps';
