import { CustomText } from '@components/CustomText';
import { TIP_CONFIG_BY_COUNTRY } from '@constants/tips';
import { chosenTipIndex } from '@state/cart/tips';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnotherAmountOption } from './AnotherAmountOption';
import { TIP_SELECTOR_WIDTH } from './optionStyles';
import { SmileFace } from './SmileFace';
import { strings } from './strings';
import { TipOption } from './TipOption';

const { tipRanges } = TIP_CONFIG_BY_COUNTRY;

/** Lets the customer thank the courier. */
export const AddTip = () => {
  const chosen = useAppSelector(chosenTipIndex);
  const list = useRef<ScrollView>(null);

  useEffect(() => {
    list.current?.scrollTo({ x: (chosen * TIP_SELECTOR_WIDTH) / tipRanges.length });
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
        style={styles.list}
        contentContainerStyle={styles.options}
      >
        {tipRanges.map((option, index) =>
          'input' in option ? (
            <AnotherAmountOption key="input" isSelected={index === chosen} />
          ) : (
            <TipOption key={option.percentage} option={option} isSelected={index === chosen} />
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
  // The chosen one needs room for its shadow, beside the column.
  list: { marginHorizontal: -3 },
  options: { flexGrow: 1, gap: 4, padding: 3 },
});
