/*
 * Shows the customer's invitation code with its discount, points and number of uses, and lets the
 * customer copy or share it. The values come from useInvitation, which words its texts with this
 * card's strings. The code and the share buttons get the same copy function, and the parent shows
 * the toast.
 */
import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { ShareButtonList } from '@components/ShareButtons';
import { Spinner } from '@components/Spinner';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from './strings';
import { useInvitation } from './useInvitation';

interface Props {
  /** Shows that the code has been copied. */
  triggerToast: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows the code that gives friends a discount, with buttons to share it. */
export const InviteFriendsCard = ({ triggerToast, style }: Props) => {
  const { code, discount, pointsPerShare, usedTimesText, isLoading, copyCode, share } =
    useInvitation(strings);

  // Also handed to the share buttons, so that the code is copied when the customer shares it.
  const copy = () => {
    copyCode();
    triggerToast();
  };

  // The discount is 0 as long as the settings have none. The spinner keeps a message with "0%" off
  // the screen during loading, and the share buttons wait too because their message contains the
  // same number.
  return (
    <Card style={[styles.card, style]}>
      <Separator text={strings.TITLE()} />
      <View style={styles.row}>
        <PictureView source={pictures.share} style={styles.picture} />
        <View style={styles.texts}>
          <Touchable accessibilityLabel={`${strings.SUBTITLE()} ${code}`} onPress={copy} style={styles.code}>
            <CustomText bold>{strings.SUBTITLE()}</CustomText>
            <CustomText bold oceanGreenColor style={styles.codeText}>
              {code}
            </CustomText>
          </Touchable>
          {isLoading ? (
            <Spinner color={colors.oceanGreen} />
          ) : (
            <CustomText>{strings.MESSAGE(discount, pointsPerShare)}</CustomText>
          )}
          <CustomText>{usedTimesText}</CustomText>
          <CustomText bold>{strings.NOT_APPLICABLE()}</CustomText>
        </View>
      </View>
      {!isLoading && <ShareButtonList {...share} onSharePress={copy} />}
    </Card>
  );
};

/**
 * The row with the code wraps, so a long code moves below its label instead of being squeezed
 * beside it.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 70, height: 70 },
  texts: { flex: 1, gap: 8 },
  code: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    borderColor: colors.oceanGreen,
  },
  codeText: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.oceanGreen,
  },
});
