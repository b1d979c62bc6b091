/** The screens for help and legal documents. */
export { ContactForm } from '@screens/ContactForm';
export { HelpArticles } from '@screens/HelpArticles';
export { HelpCategories } from '@screens/HelpCategories';
export { TermsAndConditions } from '@screens/TermsAndConditions';
