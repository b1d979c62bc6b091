import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Spinner } from '@components/Spinner';
import { SwipeToDeleteList } from '@components/SwipeToDeleteList';
import type { Attachment } from '@services/models/help';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

const AttachmentItem = ({ item }: { item: Attachment }) => (
  <View style={styles.attachment}>
    <PictureView source={pictures.ic_image} style={styles.icon} />
    <CustomText textProps={{ numberOfLines: 1 }} style={styles.name}>
      {item.name}
    </CustomText>
  </View>
);

const Gap = () => <View style={styles.gap} />;

interface Props {
  /** The number of pictures that are being uploaded. */
  uploads: number;
  onAdd: () => unknown;
}

/** Lists the pictures that will be sent with the message. */
export const AttachmentsList = ({ uploads, onAdd }: Props) => {
  const dispatch = useAppDispatch();
  const attachments = useAppSelector(({ help }) => help.attachments);
  return (
    <View style={styles.attachments}>
      <CustomText link onPress={onAdd}>
        {strings.ADD_IMAGE()}
      </CustomText>
      <SwipeToDeleteList
        data={attachments}
        keyExtractor={({ token }) => token}
        nameExtractor={({ name }) => name}
        renderItem={AttachmentItem as never}
        scrollEnabled={false}
        ItemSeparatorComponent={Gap}
        onDeleteItem={async attachment => dispatch(helpActions.removeAttachment(attachment))}
      />
      {uploads > 0 && <Spinner color={colors.basil500} />}
    </View>
  );
};

const styles = StyleSheet.create({
  attachments: { gap: 10 },
  gap: { height: 5 },
  attachment: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    backgroundColor: colors.wildSand,
  },
  icon: { width: 18, height: 18 },
  name: { flex: 1 },
});
