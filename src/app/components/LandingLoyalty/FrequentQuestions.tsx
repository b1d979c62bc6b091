import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { frequentQuestionsList } from './frequentQuestions';
import { strings } from './strings';

/** At most one answer shows at a time. */
export const FrequentQuestions = () => {
  const [open, setOpen] = useState<number | null>(0);
  return (
    <View style={styles.section}>
      <CustomText center style={fonts.dialogTitleFont} textProps={{ role: 'heading' }}>
        {strings.FREQUENT_QUESTIONS()}
      </CustomText>
      {frequentQuestionsList.map(({ question, answer }, index) => {
        const isOpen = index === open;
        return (
          <Touchable
            key={question}
            accessibilityLabel={question}
            aria-expanded={isOpen}
            onPress={() => setOpen(isOpen ? null : index)}
            style={styles.entry}
          >
            <View style={styles.texts}>
              <CustomText style={fonts.orderBuilderFooterPrice}>{question}</CustomText>
              <Collapsible collapsed={!isOpen}>
                <CustomText style={styles.answer}>{answer}</CustomText>
              </Collapsible>
            </View>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={colors.grey500} />
          </Touchable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 10 },
  entry: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.alto,
  },
  texts: { flex: 1 },
  answer: { paddingTop: 8 },
});
