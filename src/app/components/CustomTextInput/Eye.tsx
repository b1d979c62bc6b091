import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { strings } from '@translations/accessibility';
import { pictureStyles, styles } from './styles';

interface Props {
  /** Whether the password is visible. */
  isOpen: boolean;
  onPress: () => void;
}

export const Eye = ({ isOpen, onPress }: Props) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={isOpen ? strings.HIDE_PASSWORD() : strings.SHOW_PASSWORD()}
    hitSlop={12}
    style={styles.action}
  >
    <PictureView
      source={isOpen ? pictures.ic_visibility : pictures.ic_visibility_off}
      style={pictureStyles.eye}
    />
  </Touchable>
);
