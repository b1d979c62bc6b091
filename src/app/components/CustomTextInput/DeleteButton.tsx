import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Spinner } from '@components/Spinner';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { pictureStyles, styles } from './styles';

interface Props {
  loading: boolean;
  onPress?: () => unknown;
}

export const DeleteButton = ({ loading, onPress }: Props) =>
  loading ? (
    <Spinner size="small" color={colors.boulder} />
  ) : (
    <Touchable onPress={onPress} accessibilityLabel={strings.CLEAR_TEXT()} hitSlop={12} style={styles.action}>
      <PictureView source={pictures.ic_delete} style={pictureStyles.delete} />
    </Touchable>
  );
