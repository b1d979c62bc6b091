import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { inputText } from '@theme/inputText';
import { strings as accessibility } from '@translations/accessibility';
import { formatMoneyNoSpace } from '@utils/money';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { inLines, optionStyles } from './optionStyles';
import { strings } from './strings';

const MAX_INPUT_LENGTH = 6;

const wholeNumberOf = (text: string) => Math.abs(Number.parseInt(text, 10)) || 0;

/** The option for an amount that the customer types, in whole units. */
export const AnotherAmountOption = ({ isSelected }: { isSelected: boolean }) => {
  const dispatch = useAppDispatch();
  const tip = useAppSelector(({ cart }) => cart.tip);
  const field = useRef<TextInput>(null);
  /** The text as the customer types it. If it were converted at once, "2,50" would become 250. */
  const [typed, setTyped] = useState<string | null>(null);
  const isTyping = typed !== null;

  const select = () => {
    dispatch(cartActions.setTipValue(null));
    dispatch(cartActions.setTip(0));
    setTyped('');
  };
  const change = (text: string) => {
    setTyped(text);
    dispatch(cartActions.setTip(wholeNumberOf(text)));
  };
  useEffect(() => {
    if (isTyping) field.current?.focus();
  }, [isTyping]);

  if (!isSelected) {
    return (
      <Touchable role="radio" aria-checked={false} onPress={select} style={optionStyles.option}>
        <CustomText style={optionStyles.words}>{inLines(strings.ANOTHER_AMOUNT())}</CustomText>
      </Touchable>
    );
  }
  return (
    <View style={[optionStyles.option, optionStyles.selected]}>
      <TextInput
        ref={field}
        value={typed ?? formatMoneyNoSpace(tip)}
        onChangeText={change}
        onFocus={() => setTyped(tip === 0 ? '' : String(tip))}
        onBlur={() => setTyped(null)}
        keyboardType="phone-pad"
        returnKeyType="done"
        inputAccessoryViewButtonLabel={accessibility.DONE_KEY()}
        maxLength={isTyping ? MAX_INPUT_LENGTH : undefined}
        aria-label={strings.ANOTHER_AMOUNT()}
        style={styles.input}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  input: { ...inputText, width: 56, height: '100%', textAlign: 'center', color: colors.seaGreen },
});
