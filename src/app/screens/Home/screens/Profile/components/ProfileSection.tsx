/*
 * Draws one section of the profile menu: a title and a button for each item, with a line between
 * them. The items tell where a press leads. A url is opened outside the app from here, while a
 * route is handed to the parent through onGoToSectionScreen.
 */
import { pictures } from '@assets';
import { CustomButton } from '@components/CustomButton';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import type { RouteName } from '@constants/routes';
import { openOutside } from '@platform/links/openOutside';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Section } from '../sections';

interface Props extends Section {
  onGoToSectionScreen: (route: RouteName) => void;
}

/** Part of the profile's menu, under its title. */
export const ProfileSection = ({ title, items, onGoToSectionScreen }: Props) => (
  <View>
    <Separator text={title} style={styles.title} />
    {items.map((item, index) => (
      <Fragment key={item.title}>
        {index > 0 && <Separator />}
        <CustomButton
          title={item.title}
          left
          leftComponent={<PictureView source={item.icon} style={styles.icon} />}
          leftComponentStyle={styles.side}
          rightComponent={<PictureView source={pictures.ic_angle_right_grey} style={styles.icon} />}
          rightComponentStyle={styles.side}
          innerStyle={styles.label}
          onPress={() => {
            // The two targets are tested separately: an item with both opens both, and one with
            // neither does nothing.
            if (item.url) openOutside(item.url);
            if (item.route) onGoToSectionScreen(item.route);
          }}
        />
      </Fragment>
    ))}
  </View>
);

/**
 * The label takes the width that the icons leave, because the sides don't grow.
 */
const styles = StyleSheet.create({
  title: { marginTop: 16, marginBottom: 4 },
  icon: { width: 14, height: 14 },
  side: { flex: 0 },
  label: { flex: 1, justifyContent: 'flex-start', marginLeft: 12 },
});
