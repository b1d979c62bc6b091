/*
 * Invites the customer to share a code, and shows the reward for both sides and how often the code
 * was used. It uses the same useInvitation hook as InviteFriendsCard, but with the strings of this
 * folder and another layout. Both the copy button and the share buttons run the copy function,
 * which reports through the parent's toast.
 */
import { pictures } from '@assets';
import { CustomButton } from '@components/CustomButton';
import { CustomText } from '@components/CustomText';
import { useInvitation } from '@components/InviteFriendsCard/useInvitation';
import { PictureView } from '@components/PictureView';
import { SHARING_OPTIONS, ShareButtonList } from '@components/ShareButtons';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/**
 * The parent only displays the toast, and its text comes from this card.
 */
interface Props {
  showToast: (text: string) => void;
}

/** Lets the customer invite friends, who receive a discount while the customer receives points. */
export const InviteAndWinCard = ({ showToast }: Props) => {
  const { code, discount, pointsPerShare, usedTimesText, isLoading, copyCode, share } =
    useInvitation(strings);

  const copy = () => {
    copyCode();
    showToast(strings.CLIPBOARD_TOAST());
  };

  // The share buttons wait for the settings because their message contains the discount. Sharing
  // by email is left out here. The code is selectable, so it can also be copied by hand. The space
  // before the points separates them from the sentence they continue.
  return (
    <View style={styles.card}>
      <PictureView source={pictures.gifts} style={styles.gifts} />
      <CustomText center style={fonts.dialogTitleFont}>
        {strings.INVITE_AND_WIN()}
      </CustomText>
      <CustomText center emperor>
        {strings.SHARE_CODE(discount)}
        <CustomText bold style={styles.points}>
          {` ${strings.CRUSTO_POINTS_TO_WIN(pointsPerShare)}`}
        </CustomText>
      </CustomText>
      <View style={styles.row}>
        <PictureView source={pictures.points_balance} style={styles.stars} />
        <CustomText style={fonts.ingredientsInfoTitle}>{strings.YOUR_CRUSTO_CODE()}</CustomText>
      </View>
      <View style={styles.row}>
        <CustomText textProps={{ selectable: true }} style={styles.code}>
          {code}
        </CustomText>
        <CustomButton primaryBtn title={strings.COPY_CODE()} onPress={copy} style={styles.copy} />
      </View>
      <CustomText center emperor>
        {strings.SEND_YOUR_CODE()}
      </CustomText>
      {!isLoading && (
        <ShareButtonList {...share} exclude={SHARING_OPTIONS.EMAIL} outlined onSharePress={copy} />
      )}
      <CustomText center secondary emperor>
        {usedTimesText}
      </CustomText>
    </View>
  );
};

/** The distance by which the picture extends above the card. */
const RISE = 80;

/**
 * The card starts 80 lower to make room for the picture. The picture's margin of -96 first cancels
 * the padding of 16 and then lifts it 80 above the card's edge, so its top meets the top of that
 * room.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'stretch',
    gap: 16,
    marginTop: RISE,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.oceanGreenSoft,
  },
  gifts: { alignSelf: 'center', width: scale(260), height: scale(207), marginTop: -RISE - 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  points: { color: colors.basil500 },
  stars: { width: 16, height: 16 },
  code: {
    flex: 1,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.alto,
    backgroundColor: colors.white,
  },
  copy: { width: 100 },
});
