import { pictures } from '@assets';
import { CustomButton } from '@components/CustomButton';
import { PictureView } from '@components/PictureView';
import type { RouteName } from '@constants/routes';
import { openOutside } from '@platform/links/openOutside';
import { StyleSheet } from 'react-native';
import type { SectionItem } from '../sections';

interface Props extends SectionItem {
  onGoToSectionScreen: (route: RouteName) => void;
}

/** An entry of the profile's menu. It opens a screen, or a page outside the app. */
export const ProfileSectionItem = ({ title, icon, route, url, onGoToSectionScreen }: Props) => (
  <CustomButton
    title={title}
    left
    leftComponent={<PictureView source={icon} style={styles.icon} />}
    leftComponentStyle={styles.side}
    rightComponent={<PictureView source={pictures.ic_angle_right_grey} style={styles.icon} />}
    rightComponentStyle={styles.side}
    innerStyle={styles.label}
    onPress={() => {
      if (url) openOutside(url);
      if (route) onGoToSectionScreen(route);
    }}
  />
);

const styles = StyleSheet.create({
  icon: { width: 14, height: 14 },
  side: { flex: 0 },
  label: { flex: 1, justifyContent: 'flex-start', marginLeft: 12 },
});
