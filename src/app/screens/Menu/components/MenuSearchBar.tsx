import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { inputText } from '@theme/inputText';
import { strings as accessibility } from '@translations/accessibility';
import { useEffect, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { strings } from '../strings';

/** The pause after the last key, in milliseconds. */
const DELAY = 200;

interface Props {
  phrase: string;
  onChange: (phrase: string) => void;
}

/** The menu's search field. */
export const MenuSearchBar = ({ phrase, onChange }: Props) => {
  const [text, setText] = useState(phrase);
  const [isFocused, setIsFocused] = useState(false);
  const [lastPhrase, setLastPhrase] = useState(phrase);

  // The search was ended from outside.
  if (phrase !== lastPhrase) {
    setLastPhrase(phrase);
    if (phrase === '') setText('');
  }

  useEffect(() => {
    if (text === phrase) return;
    const timer = setTimeout(() => onChange(text), DELAY);
    return () => clearTimeout(timer);
  }, [text, phrase, onChange]);

  const clear = () => {
    setText('');
    onChange('');
  };

  return (
    <View style={[styles.bar, isFocused && styles.focused]}>
      <Icon name="search" size={20} color={colors.doveGray} />
      <TextInput
        value={text}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        placeholder={isFocused ? undefined : strings.SEARCH()}
        placeholderTextColor={colors.doveGray}
        aria-label={strings.SEARCH()}
        returnKeyType="search"
        autoCorrect={false}
        style={styles.text}
      />
      {(isFocused || text !== '') && (
        <Touchable
          aria-label={accessibility.CLEAR_TEXT()}
          onPress={clear}
          hitSlop={12}
          // The button of an empty field goes with the field's focus, so the keyboard must pass it by.
          tabIndex={text === '' ? -1 : 0}
        >
          <Icon name="close" size={20} color={colors.doveGray} />
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    marginVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 23,
    backgroundColor: colors.white,
  },
  focused: { borderColor: colors.oceanGreen },
  text: { ...inputText, flex: 1, alignSelf: 'stretch' },
});
