import { copyText } from '@platform/clipboard';
import { useAppSelector } from '@state/hooks';
import { strings } from './strings';

/** What a customer invites friends with. The texts wait for the discount, which the server sets. */
export const useInvitation = () => {
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const { settings, settingsLoading, remoteConfigValues } = useAppSelector(state => state.settings);
  const code = user?.invitationCode ?? '';
  const discount = settings.percentageDiscountPerInvitation ?? 0;
  const messageWith = (written: string) => strings.SHARE_MESSAGE(user?.name ?? '', discount, written);
  return {
    code,
    discount,
    pointsPerShare: remoteConfigValues.pointsPerShare,
    usedTimes: Number(user?.usedCode ?? 0),
    isLoading: settingsLoading,
    copyCode: () => copyText(code),
    share: {
      code,
      title: strings.SHARE_TITLE(),
      message: messageWith(code),
      whatsappMessage: messageWith(`*${code}*`),
      appUrl: settings.appUrl,
    },
  };
};
