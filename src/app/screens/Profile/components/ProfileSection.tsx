import { Separator } from '@components/Separator';
import type { RouteName } from '@constants/routes';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Section } from '../sections';
import { ProfileSectionItem } from './ProfileSectionItem';

interface Props extends Section {
  onGoToSectionScreen: (route: RouteName) => void;
}

/** A section of the profile's menu. */
export const ProfileSection = ({ title, items, onGoToSectionScreen }: Props) => (
  <View>
    <Separator text={title} style={styles.title} />
    {items.map((item, index) => (
      <Fragment key={item.title}>
        {index > 0 && <Separator />}
        <ProfileSectionItem {...item} onGoToSectionScreen={onGoToSectionScreen} />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({ title: { marginTop: 16, marginBottom: 4 } });
