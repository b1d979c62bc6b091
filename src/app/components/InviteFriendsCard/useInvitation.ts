import { copyText } from '@platform/clipboard';
import { useAppSelector } from '@state/hooks';
import type { strings } from './strings';

type InvitationTexts = Pick<typeof strings, 'SHARE_TITLE' | 'SHARE_MESSAGE'>;

/** What a customer invites friends with. The texts wait for the discount, which the server sets. */
export const useInvitation = ({ SHARE_TITLE, SHARE_MESSAGE }: InvitationTexts) => {
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const { settings, settingsLoading, remoteConfigValues } = useAppSelector(state => state.settings);
  const code = user?.invitationCode ?? '';
  const discount = settings.percentageDiscountPerInvitation ?? 0;
  const messageWith = (written: string) => SHARE_MESSAGE(user?.name ?? '', discount, written);
  return {
    code,
    discount,
    pointsPerShare: remoteConfigValues.pointsPerShare,
    usedTimes: Number(user?.usedCode ?? 0),
    isLoading: settingsLoading,
    copyCode: () => copyText(code),
    share: {
      code,
      title: SHARE_TITLE(),
      message: messageWith(code),
      whatsappMessage: messageWith(`*${code}*`),
      appUrl: settings.appUrl,
    },
  };
};
