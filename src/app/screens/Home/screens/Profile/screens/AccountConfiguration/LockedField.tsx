/*
 * Puts what customers can't change into a row with a lock at its end. Locked takes any children,
 * while LockedField fills it with a text input that can't be edited.
 */
import { pictures } from '@assets';
import { CustomTextInput } from '@components/CustomTextInput';
import { PictureView, type SourceModel } from '@components/PictureView';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Uses styles from the end of the file, which works because it runs only when rendered, after the
 * module has loaded.
 */
const Lock = () => <PictureView source={pictures.lock_small} style={styles.lock} />;

/** Fields that are only read need no room for an error. */
export const lockedRow = { marginBottom: 0 };

/** Marks what customers can't change by themselves. */
export const Locked = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.field}>{children}</View>
    <Lock />
  </View>
);

interface Props {
  icon: SourceModel;
  label: string;
  value: string;
}

export const LockedField = ({ icon, label, value }: Props) => (
  <Locked>
    <CustomTextInput
      editable={false}
      showErrorMessage={false}
      labelIcon={icon}
      placeholder={label}
      value={value}
      style={lockedRow}
    />
  </Locked>
);

/**
 * The field takes the width that the lock leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1 },
  lock: { width: 12, height: 12 },
});
