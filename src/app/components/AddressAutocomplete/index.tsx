import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { LiveRegion } from '@components/LiveRegion';
import { useFieldError } from '@components/useFieldError';
import { type AutocompleteRow, getPickedAddress, type PickedAddress } from '@services/delivery/places';
import { choosing } from '@state/delivery/choosing';
import { messageOf, showFailure } from '@state/dialog/failures';
import { useAppDispatch } from '@state/hooks';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { shadow } from '@theme/shadows';
import { strings } from '@translations/app';
import { strings as home } from '@translations/home';
import { ownTexts } from '@translations/tables';
import { type ReactNode, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SuggestionRow } from './SuggestionRow';
import { usePredictions } from './usePredictions';

const own = ownTexts(
  {
    address: 'Dirección',
    chooseFromList: 'Elige una dirección de la lista',
    noResults: 'No hay resultados para {{0}}',
  },
  {
    address: 'Morada',
    chooseFromList: 'Escolhe uma morada da lista',
    noResults: 'Não há resultados para {{0}}',
  },
);

interface Props {
  /** The field's text, which the caller stores. */
  value: string;
  /** The text of the selected address. Any other text has no position. */
  picked: string | undefined;
  /** What the selected address lacks. */
  error?: string;
  onChangeText: (text: string) => void;
  onPick: (address: PickedAddress) => void;
  placeholder?: string;
  /** Whether the line below the field remains grey while the customer types. */
  deactivateColor?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Elements below the field. The suggestions cover them, and screen readers read those first. */
  children?: ReactNode;
}

/** A text field that suggests addresses in this country. */
export const AddressAutocomplete = (props: Props) => {
  const {
    value,
    picked,
    onPick,
    placeholder = strings.ADDRESS_PLACEHOLDER(),
    deactivateColor = false,
  } = props;
  const [isFocused, setIsFocused] = useState(false);
  const [typed, setTyped] = useState('');
  const dispatch = useAppDispatch();
  // The caller may have changed the text since.
  const sought = typed === value ? typed : '';
  const { answer, retry } = usePredictions(sought);
  const [chosen, setChosen] = useState<AutocompleteRow | null>(null);
  /** The height of the suggestions, for which the page makes space although they cover what is below. */
  const [listHeight, setListHeight] = useState(0);

  const type = (text: string) => {
    // The address of another choice may still be on its way.
    dispatch(choosing());
    setTyped(text);
    props.onChangeText(text);
  };
  const choose = async (row: AutocompleteRow) => {
    Keyboard.dismiss();
    setChosen(row);
    const isOutdated = dispatch(choosing());
    const place = await getPickedAddress(row);
    setChosen(current => (current === row ? null : current));
    if (isOutdated()) return;
    if (!place.ok) {
      dispatch(showFailure(messageOf(place)));
      return;
    }
    setTyped('');
    onPick(place.data);
  };
  const foundNothing = answer?.ok && answer.data.length === 0;
  const hasList = answer !== null && !foundNothing;
  const isUnplaced = sought.trim() !== '' && sought !== picked;
  const advice = foundNothing ? own.NO_RESULTS(sought) : own.CHOOSE_FROM_LIST();

  const tied = useFieldError(props.error);

  return (
    <View style={[styles.area, props.style]}>
      <CustomTextInput
        value={value}
        onChange={type}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        placeholder={placeholder}
        // The placeholder may be an example, which a screen reader would read like a typed text.
        aria-label={own.ADDRESS()}
        {...tied.field}
        labelIcon={pictures.ic_localizacion}
        labelIconStyles={styles.pin}
        deactivateIconColor
        underline
        showDelete={value !== ''}
        onDelete={() => type('')}
        showErrorMessage={false}
        style={[styles.field, isFocused && !deactivateColor && styles.focused]}
      />
      <View style={[styles.below, hasList && { minHeight: listHeight }]}>
        {hasList && (
          <View onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)} style={styles.list}>
            {answer.ok ? (
              answer.data.map(row => (
                <SuggestionRow
                  key={row.placeId}
                  {...row}
                  loading={row === chosen}
                  // Returning the promise would lock the row, which may be chosen again after another one.
                  onPress={() => void choose(row)}
                />
              ))
            ) : (
              <SuggestionRow
                picture={pictures.warning_small}
                // Only the first line is shown, because the second may ask the customer to try again.
                mainText={messageOf(answer).split('\n')[0]}
                secondaryText={home.TRY_AGAIN()}
                onPress={retry}
              />
            )}
          </View>
        )}
        <LiveRegion id={tied.id} style={styles.error}>
          <CustomText error style={!props.error && isFocused && styles.advice}>
            {props.error ?? (isUnplaced ? advice : '')}
          </CustomText>
        </LiveRegion>
        {props.children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, width: '100%' },
  field: { marginBottom: 0 },
  focused: { borderBottomColor: colors.oceanGreen },
  below: { flexGrow: 1 },
  error: { minHeight: fonts.textFieldErrorFont.lineHeight },
  /** While the customer types, the message isn't an error yet. */
  advice: { color: colors.doveGray },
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
  /** In line with the wider pictures of the fields below. */
  pin: { left: 3, width: 12, height: 16, marginRight: 18 },
});
