import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { StyleSheet } from 'react-native';

/** What a row shows of an option. */
export interface DropdownOption {
  title: string;
  /** The help centre's section to which an article belongs. */
  sectionName?: string;
}

interface Props<Option extends DropdownOption> {
  item: Option;
  onPress: (item: Option) => unknown;
  loading: boolean;
  /** Whether to show an icon of a note before the text. */
  showIcon: boolean;
}

export const CustomDropdownItem = <Option extends DropdownOption>(props: Props<Option>) => {
  const { item, onPress, loading, showIcon } = props;
  return (
    <Touchable disabled={loading} onPress={() => onPress(item)} style={styles.row}>
      {showIcon && <PictureView source={pictures.ic_note} style={styles.icon} />}
      <CustomText left style={styles.text}>
        {item.title}
        {Boolean(item.sectionName) && <CustomText secondary>{` - ${item.sectionName}`}</CustomText>}
      </CustomText>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 15 },
  icon: { width: 15, height: 15 },
  text: { flex: 1 },
});
