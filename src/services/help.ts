import type { PickedImage } from '@platform/imagePicker';
import type * as wire from '@wire/help';
import { contactFormApi, helpCenterApi, uploadApi } from './http/clients';
import { mapData, withBody } from './http/response';

/** What a customer writes to the help desk. */
export interface ContactFormValues {
  name?: string;
  email: string;
  phone?: string;
  receiptNumber?: string;
  /** The store's name at the help desk. */
  store?: string;
  description: string;
  /** One of the help desk's own labels. */
  contactMotive?: string | null;
  /** What has been uploaded before. */
  attachments: readonly { token: string }[];
}

/** The help desk knows its fields by numbers. */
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

/** The help centre has one address for all languages. */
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
