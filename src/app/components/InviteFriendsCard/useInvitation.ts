/*
 * Gathers what an invitation card shows from the current user, the settings and the remote
 * configuration. Values are returned during loading too, so the cards use isLoading to hold some
 * back.
 */
import { copyText } from '@platform/clipboard';
import { useAppSelector } from '@state/hooks';
import type { strings } from './strings';

/**
 * Asks for four texts only, so that cards with different strings can share the hook.
 */
type InvitationTexts = Pick<typeof strings, 'SHARE_TITLE' | 'SHARE_MESSAGE' | 'NO_USED_TIMES' | 'USED_TIMES'>;

const getUsedTimesText = (texts: InvitationTexts, count: number) =>
  count === 0 ? texts.NO_USED_TIMES() : texts.USED_TIMES(count);

/** Returns the texts of an invitation. They are absent until the server's discount is known. */
export const useInvitation = (texts: InvitationTexts) => {
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const { settings, settingsLoading, remoteConfigValues } = useAppSelector(state => state.settings);
  const code = user?.invitationCode ?? '';
  const discount = settings.percentageDiscountPerInvitation ?? 0;
  // The code is a parameter because WhatsApp shows text between asterisks in bold: ABC is sent
  // there as *ABC*.
  const messageWith = (written: string) => texts.SHARE_MESSAGE(user?.name ?? '', discount, written);
  return {
    code,
    discount,
    pointsPerShare: remoteConfigValues.pointsPerShare,
    usedTimesText: getUsedTimesText(texts, Number(user?.usedCode ?? 0)),
    isLoading: settingsLoading,
    copyCode: () => copyText(code),
    share: {
      code,
      title: texts.SHARE_TITLE(),
      message: messageWith(code),
      whatsappMessage: messageWith(`*${code}*`),
      appUrl: settings.appUrl,
    },
  };
};
