import { pictures } from '@assets';
import { CustomDropdownList, type DropdownOption } from '@components/CustomDropdownList';
import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { type InputProps, withFormField } from '@components/withFormField';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props<Option extends DropdownOption> extends Omit<InputProps<Option>, 'value'> {
  /** The title above the field. */
  title?: string;
  /** The text that is shown while nothing is selected. */
  placeholder?: string;
  /** The text of the selected option. */
  selected?: string;
  /** Whether the options are visible. */
  showList?: boolean;
  items?: readonly Option[];
  /** Opens or closes the list of options. */
  onPress: () => unknown;
  /** Runs after `onChange`, and closes the list. */
  onOptionPress: (item: Option) => unknown;
  /** The style of the field's row. */
  customStyles?: StyleProp<ViewStyle>;
}

/** A field with a list of options. The caller opens and closes the list. */
export const CustomDropdown = <Option extends DropdownOption>(props: Props<Option>) => {
  const { title, placeholder, selected, showList = false, items, onChange, onOptionPress, invalid } = props;
  const text = selected || placeholder;

  const choose = (item: Option) => {
    onChange?.(item);
    return onOptionPress(item);
  };

  return (
    <View style={showList && styles.overOthers}>
      {Boolean(title) && (
        <CustomText bold style={styles.title}>
          {title}
        </CustomText>
      )}
      <View style={showList && styles.overOthers}>
        <Touchable
          ref={props.formRef}
          aria-label={[title, text, invalid && props.error].filter(Boolean).join(', ')}
          aria-expanded={showList}
          onPress={props.onPress}
          style={[styles.row, props.customStyles]}
        >
          <CustomText selector borderless style={[styles.text, Boolean(selected) && fonts.xsBody]}>
            {text}
          </CustomText>
          <PictureView source={showList ? pictures.arrow_up : pictures.arrow_down} style={styles.arrow} />
        </Touchable>
        {showList && <CustomDropdownList items={items} onPress={choose} customStyle={styles.list} />}
      </View>
      <LiveRegion>{invalid && <CustomText error>{props.error}</CustomText>}</LiveRegion>
    </View>
  );
};

/** The dropdown for forms. The field's value is the whole option. */
export const DropdownField = withFormField<DropdownOption, Props<DropdownOption>>(CustomDropdown);

const styles = StyleSheet.create({
  overOthers: { zIndex: 1 },
  title: { marginTop: 5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 40,
    marginBottom: 5,
    borderBottomWidth: 1,
    borderBottomColor: colors.alto,
  },
  text: { flex: 1 },
  arrow: { width: 15, height: 15 },
  list: { top: '100%' },
});
