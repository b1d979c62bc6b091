import type { PickedImage } from '@platform/imagePicker';
import type * as wire from '@wire/help';
import { contactFormApi, helpCenterApi, uploadApi } from './http/clients';
import { mapData, withBody } from './http/response';

/** A customer's message to the help desk. */
export interface ContactFormValues {
  name?: string;
  email: string;
  phone?: string;
  receiptNumber?: string;
  /** The store's name in the help desk's system. */
  store?: string;
  description: string;
  /** A label from the help desk's system. */
  contactMotive?: string | null;
  /** The pictures that were already uploaded. */
  attachments: readonly { token: string }[];
}

/** Converts the form to the help desk's format, in which fields have numbers. */
const formatContactForm = (form: ContactFormValues) => {
  const { name, email, phone, receiptNumber, store, description, contactMotive, attachments } = form;
  return {
    request: {
      requester: { name, email },
      custom_fields: [
        { id: 114098725674, value: phone },
        { id: 360007435214, value: store },
        { id: 114098697193, value: receiptNumber },
        { id: 114096562673, value: description },
        { id: 360001637513, value: email },
        { id: 114098725514, value: name },
        { id: 360006507473, value: contactMotive },
      ],
      subject: description,
      comment: { type: 'Comment', body: description, uploads: attachments.map(({ token }) => token) },
      email_ccs: [{ user_name: name, user_email: email, action: 'put' }],
    },
  };
};

/** The help centre's path, which is the same for all languages. */
const CENTER = 'help_center/es';

export const helpService = {
  getSections: () => helpCenterApi.get<{ sections: wire.HelpSection[] }>(`${CENTER}/sections.json`),
  getCategories: () => helpCenterApi.get<{ categories: wire.HelpCategory[] }>(`${CENTER}/categories.json`),
  getArticles: (categoryId: number) =>
    helpCenterApi.get<{ articles: wire.HelpArticle[] }>(`${CENTER}/categories/${categoryId}/articles.json`),
  search: (query: string) =>
    helpCenterApi.get<{ results: wire.HelpSearchResult[] }>('help_center/articles/search.json', { query }),
  sendAttachment: async ({ bytes, name }: PickedImage) => {
    const path = `uploads.json?filename=${encodeURIComponent(name)}`;
    const options = { headers: { 'Content-Type': 'application/octet' } };
    return withBody(mapData(await uploadApi.post<wire.Upload>(path, bytes, options), ({ upload }) => upload));
  },
  submitContactForm: (form: ContactFormValues) =>
    contactFormApi.post('/requests.json', formatContactForm(form), { answer: 'unread' }),
};
