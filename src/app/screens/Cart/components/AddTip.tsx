import { useCountingPrice } from '@components/AnimatedPriceButton/useCountingPrice';
import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { TIP_CONFIG_BY_COUNTRY, type TipOption } from '@constants/tips';
import { cartActions } from '@state/cart/actions';
import { chosenTipIndex, isFixedTip, tipOf } from '@state/cart/tips';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { withoutOutline } from '@theme/withoutOutline';
import { ownTexts } from '@translations/tables';
import { formatMoneyNoSpace, formatPercentage } from '@utils/money';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { SmileFace } from './SmileFace';

const strings = ownTexts(
  {
    tipDescription: 'Sin los repartidores, tu pedido no llegaría a ti. ¡Agradéceles con una propina!',
    notNow: 'No ahora',
    anotherAmount: 'Otro monto',
  },
  {
    tipDescription: 'Sem os entregadores, seu pedido não chegaria até você. Agradeça-os com uma gorjeta!',
    notNow: 'Não agora',
    anotherAmount: 'Outra quantia',
  },
);

const MAX_INPUT_LENGTH = 6;
const OPTION_WIDTH = scale(50);

interface OptionProps {
  option: TipOption;
  isSelected: boolean;
}

const FixedOption = ({ option, isSelected }: OptionProps) => {
  const dispatch = useAppDispatch();
  const subtotal = useAppSelector(({ cart }) => cart.prices.subtotal ?? 0);
  const { percentage = 0 } = option;
  const { price } = useCountingPrice(tipOf(option, subtotal));
  const look = isSelected && styles.selectedText;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={() => dispatch(cartActions.setTipValue(percentage))}
      style={[styles.option, isSelected && styles.selected]}
    >
      {percentage === 0 ? (
        <CustomText style={[styles.amount, look]}>{strings.NOT_NOW()}</CustomText>
      ) : (
        <>
          {!isFixedTip(option, subtotal) && (
            <CustomText bold style={look}>
              {formatPercentage(percentage)}
            </CustomText>
          )}
          <CustomText textProps={{ numberOfLines: 1 }} style={[styles.amount, look]}>
            {price.replace(/\s/g, '')}
          </CustomText>
        </>
      )}
    </Touchable>
  );
};

/** An amount of the customer's own, in whole units. */
const AnotherAmount = ({ isSelected }: Pick<OptionProps, 'isSelected'>) => {
  const dispatch = useAppDispatch();
  const tip = useAppSelector(({ cart }) => cart.tip);
  const field = useRef<TextInput>(null);
  const [isTyping, setIsTyping] = useState(false);

  const select = () => {
    dispatch(cartActions.setTipValue(null));
    dispatch(cartActions.setTip(0));
    setIsTyping(true);
  };
  useEffect(() => {
    if (isTyping) field.current?.focus();
  }, [isTyping]);

  if (!isSelected) {
    return (
      <Touchable role="radio" aria-checked={false} onPress={select} style={styles.option}>
        <CustomText style={styles.amount}>{strings.ANOTHER_AMOUNT()}</CustomText>
      </Touchable>
    );
  }
  const shown = isTyping ? (tip === 0 ? '' : String(tip)) : formatMoneyNoSpace(tip);
  return (
    <View style={[styles.option, styles.selected]}>
      <TextInput
        ref={field}
        value={shown}
        onChangeText={text => dispatch(cartActions.setTip(Number(text.replace(/\D/g, ''))))}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
        keyboardType="phone-pad"
        returnKeyType="done"
        maxLength={isTyping ? MAX_INPUT_LENGTH : undefined}
        aria-label={strings.ANOTHER_AMOUNT()}
        style={styles.input}
      />
    </View>
  );
};

/** Lets the customer thank the courier. */
export const AddTip = () => {
  const chosen = useAppSelector(chosenTipIndex);
  const list = useRef<ScrollView>(null);

  useEffect(() => {
    list.current?.scrollTo({ x: (chosen * OPTION_WIDTH) / TIP_CONFIG_BY_COUNTRY.tipRanges.length });
  }, [chosen]);

  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <SmileFace position={chosen} />
        <CustomText bold style={styles.description}>
          {strings.TIP_DESCRIPTION()}
        </CustomText>
      </View>
      <ScrollView
        ref={list}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        role="radiogroup"
        contentContainerStyle={styles.options}
      >
        {TIP_CONFIG_BY_COUNTRY.tipRanges.map((option, index) =>
          'input' in option ? (
            <AnotherAmount key="input" isSelected={index === chosen} />
          ) : (
            <FixedOption key={option.percentage} option={option} isSelected={index === chosen} />
          ),
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 12, borderTopWidth: 1, borderTopColor: colors.separator },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  description: { flex: 1, fontSize: 14, lineHeight: 19, color: colors.seaGreen },
  options: { flexGrow: 1, justifyContent: 'center', gap: 4 },
  option: {
    minWidth: OPTION_WIDTH,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.seaGreen, backgroundColor: colors.oceanGreenLight },
  selectedText: { color: colors.seaGreen },
  amount: { fontSize: 13, lineHeight: 18 },
  input: { width: 70, height: '100%', textAlign: 'center', color: colors.seaGreen, ...withoutOutline },
});
