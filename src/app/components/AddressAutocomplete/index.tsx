import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { getPickedAddress, type PickedAddress } from '@services/delivery/places';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { strings } from '@translations/app';
import type { Prediction } from '@wire/maps';
import { type ReactNode, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePredictions } from './usePredictions';

interface Props {
  /** The caller holds the text. */
  value: string;
  onChangeText: (text: string) => void;
  onPick: (address: PickedAddress) => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  /** Stands below the field; the suggestions lie over it. */
  children?: ReactNode;
}

/** A field that finds addresses of the country while one types. */
export const AddressAutocomplete = (props: Props) => {
  const { value, onPick, placeholder = strings.ADDRESS_PLACEHOLDER() } = props;
  const [typed, setTyped] = useState('');
  const predictions = usePredictions(typed);
  /** The page makes room for all suggestions, though they lie over what is below. */
  const [listHeight, setListHeight] = useState(0);

  const type = (text: string) => {
    setTyped(text);
    props.onChangeText(text);
  };
  const choose = async (prediction: Prediction) => {
    Keyboard.dismiss();
    const address = await getPickedAddress(prediction);
    if (!address) return;
    setTyped('');
    onPick(address);
  };

  return (
    <View style={[styles.area, props.style]}>
      <CustomTextInput
        value={value}
        onChange={type}
        placeholder={placeholder}
        labelIcon={pictures.ic_localizacion}
        deactivateIconColor
        underline
        showDelete={value !== ''}
        onDelete={() => type('')}
        showErrorMessage={false}
        style={styles.field}
      />
      <View style={[styles.below, predictions.length > 0 && { minHeight: listHeight }]}>
        {props.children}
        {predictions.length > 0 && (
          <View onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)} style={styles.list}>
            {predictions.map(prediction => (
              <Touchable key={prediction.place_id} onPress={() => choose(prediction)} style={styles.row}>
                <PictureView source={pictures.ic_localizacion} style={styles.pin} />
                <View style={styles.texts}>
                  <CustomText primary>{prediction.structured_formatting.main_text}</CustomText>
                  <CustomText secondary>{prediction.structured_formatting.secondary_text}</CustomText>
                </View>
              </Touchable>
            ))}
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, width: '100%' },
  field: { marginBottom: 0 },
  below: { flexGrow: 1 },
  list: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.alto,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.white,
    ...shadow({ y: 3, opacity: 0.2, radius: 4, elevation: 4 }),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.alto,
  },
  pin: { width: 12, height: 16 },
  texts: { flex: 1 },
});
