import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { useFieldError } from '@components/useFieldError';
import { apiConstants } from '@constants/apiErrors';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { withoutOutline } from '@theme/withoutOutline';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { strings } from './strings';

const LENGTH = 6;

export const isCodeMismatch = (error: string | undefined) => error === apiConstants.CodeMismatchException;

interface Props {
  /** Runs with the code each time it is complete. */
  onFulfill: (code: string) => unknown;
  /** The user directory's error name for the last code. */
  error?: string;
}

/**
 * The six boxes for a code. A single invisible field covers them, so that a code can be pasted or filled in from a
 * message.
 */
export const CodeInput = ({ onFulfill, error }: Props) => {
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);

  const message = error && (isCodeMismatch(error) ? strings.INVALID_CODE() : strings.DEFAULT_ERROR());
  const tied = useFieldError(message || undefined);

  /** What is typed behind a complete code begins the next one. */
  const change = (text: string) => {
    const typed = text.replace(/\D/g, '');
    const next = code.length === LENGTH && typed.startsWith(code) ? typed.slice(LENGTH) : '';
    const digits = (next || typed).slice(0, LENGTH);
    setCode(digits);
    if (digits.length === LENGTH && digits !== code) onFulfill(digits);
  };

  return (
    <View>
      <View style={styles.cells}>
        {Array.from({ length: LENGTH }, (_, index) => index).map(index => (
          <View
            key={index}
            style={[
              styles.cell,
              isFocused && index === Math.min(code.length, LENGTH - 1) && styles.current,
              Boolean(error) && styles.wrong,
            ]}
          >
            <CustomText primary style={Boolean(error) && styles.wrongDigit}>
              {code[index] ?? ''}
            </CustomText>
          </View>
        ))}
        <TextInput
          {...tied.field}
          aria-label={strings.CODE()}
          value={code}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          caretHidden
          style={[StyleSheet.absoluteFill, styles.field, withoutOutline]}
        />
      </View>
      <LiveRegion id={tied.id}>
        {Boolean(message) && (
          <CustomText error center style={styles.error}>
            {message}
          </CustomText>
        )}
      </LiveRegion>
    </View>
  );
};

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', justifyContent: 'space-between' },
  cell: {
    width: 45,
    height: 47,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.silver,
  },
  current: { borderColor: colors.basil500 },
  wrong: { borderColor: colors.red },
  wrongDigit: { color: colors.thunderbird },
  // The field's own digits lie beside the boxes, so that a press on any box sets the cursor behind them.
  field: { left: -120, ...fonts.primaryTextAndInputFont, color: colors.transparent, opacity: 0.02 },
  error: { marginTop: 15 },
});
