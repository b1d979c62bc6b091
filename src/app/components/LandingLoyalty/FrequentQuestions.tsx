/*
 * Lists the questions of the loyalty programme, each with an answer that unfolds on a press. The
 * entries come from frequentQuestionsList in their given order, and one index in the state decides
 * which answer is open. The question serves as the key, so it must be unique in the list.
 */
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

/** Questions about the programme. Only one answer is open at a time. */
export const FrequentQuestions = () => {
  // The first answer is open at the start, and null means that all are closed.
  const [open, setOpen] = useState<number | null>(0);
  return (
    <View style={styles.section}>
      <CustomText center style={fonts.dialogTitleFont} textProps={{ role: 'heading' }}>
        {strings.FREQUENT_QUESTIONS()}
      </CustomText>
      {frequentQuestionsList.map(({ question, answer }, index) => {
        // With entry 0 open, a press on entry 2 stores 2, which also closes entry 0. Another press
        // on entry 2 stores null.
        const isOpen = index === open;
        return (
          <View key={question} style={styles.entry}>
            <Touchable
              aria-expanded={isOpen}
              onPress={() => setOpen(isOpen ? null : index)}
              style={styles.question}
            >
              <CustomText style={[fonts.orderBuilderFooterPrice, styles.text]}>{question}</CustomText>
              <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={colors.grey500} />
            </Touchable>
            <Collapsible collapsed={!isOpen}>
              <CustomText style={styles.answer}>{answer}</CustomText>
            </Collapsible>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 10 },
  entry: { borderWidth: 1, borderRadius: 4, borderColor: colors.alto },
  question: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, padding: 12 },
  text: { flex: 1 },
  answer: { paddingHorizontal: 12, paddingBottom: 12 },
});
