import { pictures } from '@assets';
import { CustomTextInput } from '@components/CustomTextInput';
import { PictureView, type SourceModel } from '@components/PictureView';
import { StyleSheet, View } from 'react-native';

interface Props {
  icon: SourceModel;
  label: string;
  value: string;
}

/** A field that customers can't change by themselves. */
export const LockedField = ({ icon, label, value }: Props) => (
  <View style={styles.row}>
    <View style={styles.field}>
      <CustomTextInput
        editable={false}
        showErrorMessage={false}
        labelIcon={icon}
        placeholder={label}
        value={value}
        style={styles.text}
      />
    </View>
    <PictureView source={pictures.lock_small} style={styles.lock} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1 },
  /** This field has no error message, so it needs no space for one. */
  text: { marginBottom: 0 },
  lock: { width: 12, height: 12 },
});
