import { pictures } from '@assets';
import type { StoreOptions } from '@constants/device';
import { copyText } from '@platform/clipboard';
import { links } from '@platform/links';
import { getAppUrl } from '@utils/appStores';
import { writeQuery } from '@utils/urls';

export interface Share {
  /** The code to copy. */
  code: string;
  title: string;
  message: string;
  /** The address of the app's page in the store. */
  appUrl?: string;
}

interface Target {
  picture: number;
  /** The icon for buttons with a border. */
  sign: number;
  label: string;
  run: (share: Share) => unknown;
}

const withLink = ({ message, appUrl }: Share) => (appUrl ? `${message}\n${appUrl}` : message);

/** Shares through an app, or opens its page in the store if the phone doesn't have it. */
const through =
  (scheme: string, storeOptions: StoreOptions, addressOf: (share: Share) => string) =>
  async (share: Share) => {
    await links.open((await links.canOpen(scheme)) ? addressOf(share) : getAppUrl(storeOptions));
  };

const onFacebook = ({ appUrl = '', message }: Share) =>
  `https://www.facebook.com/sharer/sharer.php?${writeQuery({ u: appUrl, quote: message })}`;

export const SHARING_OPTIONS = {
  EMAIL: 'email',
  FACEBOOK: 'facebook',
  WHATSAPP: 'whatsapp',
  CLIPBOARD: 'clipboard',
} as const;

export type SharingOption = (typeof SHARING_OPTIONS)[keyof typeof SHARING_OPTIONS];

/** The ways to share, in the order of their buttons. */
export const shareTargets: Record<SharingOption, Target> = {
  email: {
    picture: pictures.ic_mail_circle,
    sign: pictures.ic_mail,
    label: 'Email',
    run: share => links.open(`mailto:?${writeQuery({ subject: share.title, body: withLink(share) })}`),
  },
  facebook: {
    picture: pictures.ic_face_circle,
    sign: pictures.share_with_people,
    label: 'Facebook',
    run: through('fb://', { appId: '284882215', googlePackageName: 'com.facebook.katana' }, onFacebook),
  },
  whatsapp: {
    picture: pictures.ic_whatsapp_circle,
    sign: pictures.share_in_chat,
    label: 'WhatsApp',
    run: through(
      'whatsapp://send',
      { appId: '310633997', googlePackageName: 'com.whatsapp' },
      share => `https://wa.me/?${writeQuery({ text: withLink(share) })}`,
    ),
  },
  clipboard: {
    picture: pictures.ic_copy_circle,
    sign: pictures.share_copy,
    label: 'Copiar',
    run: ({ code }) => copyText(code),
  },
};
