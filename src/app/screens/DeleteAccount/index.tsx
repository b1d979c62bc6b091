import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { accountDialogs } from '@state/auth/session/dialogs';
import { dialogActions } from '@state/dialog/actions';
import { useAppDispatch } from '@state/hooks';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from './strings';

const losses = [
  strings.WARNING_MESSAGE_FIRST(),
  strings.WARNING_MESSAGE_SECOND(),
  strings.WARNING_MESSAGE_THIRD(),
];

/** Explains what is lost with an account before it is deleted. */
export const DeleteAccount = () => {
  const dispatch = useAppDispatch();
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Card style={styles.card}>
        <CustomText>{strings.WARNING_MESSAGE()}</CustomText>
        {losses.map(loss => (
          <View key={loss} style={styles.row}>
            <PictureView source={pictures.warning_small} style={styles.icon} />
            <CustomText style={styles.loss}>{loss}</CustomText>
          </View>
        ))}
      </Card>
      <Card>
        <DesignSystemButton
          large
          secondary
          borderless
          title={strings.DELETE_ACCOUNT_BUTTON()}
          textStyle={styles.deletion}
          onPress={() => dispatch(dialogActions.showDialog(accountDialogs.deleteAccount()))}
        />
      </Card>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.wildSand },
  content: { gap: 12, padding: margins.card.around },
  card: { gap: 16, padding: margins.card.within },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 20, height: 20 },
  loss: { flex: 1 },
  deletion: { color: colors.thunderbird },
});
