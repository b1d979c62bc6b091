/** Help, and what customers agree to. */
export { ContactForm } from '@screens/ContactForm';
export { HelpArticles } from '@screens/HelpArticles';
export { HelpCategories } from '@screens/HelpCategories';
export { TermsAndConditions } from '@screens/TermsAndConditions';
