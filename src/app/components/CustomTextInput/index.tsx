import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { PictureView, type SourceModel } from '@components/PictureView';
import { useFieldError } from '@components/useFieldError';
import { type InputProps, withFormField } from '@components/withFormField';
import { IS_XIAOMI } from '@constants/device';
import { strings } from '@translations/accessibility';
import type { ImageStyle } from 'expo-image';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { DeleteButton } from './DeleteButton';
import { Eye } from './Eye';
import { ERROR_LINE, PLACEHOLDER_COLOR, pictureStyles, styles } from './styles';
import { useCursorAfterCode } from './useCursorAfterCode';

export { PLACEHOLDER_COLOR } from './styles';

type PlatformProps = Omit<TextInputProps, keyof InputProps<string> | 'onChangeText' | 'onFocus' | 'style'>;

/** All properties that aren't listed here are passed to React Native's text field. */
interface CustomTextInputProps extends InputProps<string>, PlatformProps {
  onFocus?: () => void;
  /** Runs when the keyboard's return key is pressed. */
  onTextSubmitEditing?: () => void;
  onDelete?: () => unknown;
  /** The title above the field, which is also its name for screen readers. */
  title?: string;
  titleStyles?: StyleProp<TextStyle>;
  labelIcon?: SourceModel;
  labelIconStyles?: StyleProp<ImageStyle>;
  /** Whether a button can make a hidden text visible. Use it with `secureTextEntry`. */
  showEye?: boolean;
  showDelete?: boolean;
  /** Whether the delete button shows a spinner. Use it with `showDelete`. */
  loading?: boolean;
  underline?: boolean;
  /** Whether the line and the icon keep their colour when the field has the focus or an error. */
  deactivateIconColor?: boolean;
  showErrorMessage?: boolean;
  /** Whether to show how many characters are left of `maxLength`. */
  avalaibleCharacters?: boolean;
  /** The row's style if the field is `multiline`, in place of the default one. */
  multilineContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  /** A ref with which the caller can focus the field. */
  textRef?: Ref<TextInput>;
}

/** In browsers a press on the field would also press the element around it. */
const keepPress = (event: { stopPropagation: () => void }) => event.stopPropagation();

/** The app's text field. Forms use `TextField`. */
export const CustomTextInput = ({
  value,
  onChange,
  onFocus,
  onBlur,
  onTextSubmitEditing,
  onDelete,
  title,
  titleStyles,
  labelIcon,
  labelIconStyles,
  secureTextEntry = false,
  showEye = false,
  showDelete = false,
  loading = false,
  underline = false,
  deactivateIconColor = false,
  invalid = false,
  error,
  showErrorMessage = true,
  avalaibleCharacters = false,
  maxLength,
  multiline = false,
  multilineContainerStyle,
  style,
  textStyles,
  textRef,
  formRef,
  placeholder = '',
  autoComplete,
  ...platformProps
}: CustomTextInputProps) => {
  const [passwordVisible, setPasswordVisible] = useState(false);
  const [focused, setFocused] = useState(false);
  const [errorHeight, setErrorHeight] = useState(0);
  const active = focused && !deactivateIconColor;
  const field = useRef<TextInput>(null);
  const tied = useFieldError(invalid ? error : undefined);
  const cursor = useCursorAfterCode(value);
  useImperativeHandle(textRef, () => field.current as TextInput);
  useEffect(() => formRef?.(field.current), [formRef]);

  return (
    <View style={{ paddingBottom: Math.max(0, errorHeight - ERROR_LINE) }}>
      {Boolean(title) && <CustomText style={[styles.title, titleStyles]}>{title}</CustomText>}
      <View
        style={[
          multiline ? multilineContainerStyle : [styles.row, Boolean(title) && styles.titledRow],
          underline && styles.underline,
          underline && active && styles.underlineActive,
          underline && invalid && !deactivateIconColor && styles.underlineInvalid,
          style,
        ]}
      >
        {labelIcon !== undefined && (
          <PictureView
            source={labelIcon}
            style={[
              pictureStyles.label,
              active && pictureStyles.labelActive,
              invalid && pictureStyles.labelInvalid,
              labelIconStyles,
            ]}
          />
        )}
        <TextInput
          aria-label={title || placeholder}
          placeholderTextColor={PLACEHOLDER_COLOR}
          autoCapitalize="sentences"
          autoCorrect={false}
          keyboardType="default"
          returnKeyType="done"
          inputAccessoryViewButtonLabel={
            platformProps.returnKeyType === 'next' ? strings.NEXT_KEY() : strings.DONE_KEY()
          }
          clearButtonMode="never"
          blurOnSubmit={false}
          {...tied.field}
          {...cursor}
          {...platformProps}
          {...(Platform.OS === 'web' && { onClick: keepPress })}
          ref={field}
          value={value}
          placeholder={placeholder}
          maxLength={maxLength}
          multiline={multiline}
          secureTextEntry={secureTextEntry && !passwordVisible}
          autoComplete={secureTextEntry ? 'off' : autoComplete}
          allowFontScaling={false}
          caretHidden={IS_XIAOMI}
          onChangeText={onChange}
          onSubmitEditing={onTextSubmitEditing}
          onFocus={() => {
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setFocused(false);
            onBlur?.();
          }}
          style={[styles.text, textStyles]}
        />
        {secureTextEntry && showEye && (
          <Eye isOpen={passwordVisible} onPress={() => setPasswordVisible(!passwordVisible)} />
        )}
        {showDelete && <DeleteButton loading={loading} onPress={onDelete} />}
        {showErrorMessage && (
          <LiveRegion
            id={tied.id}
            onLayout={({ nativeEvent }) => setErrorHeight(nativeEvent.layout.height)}
            style={styles.error}
          >
            {invalid && <CustomText error>{error}</CustomText>}
          </LiveRegion>
        )}
      </View>
      {avalaibleCharacters && maxLength !== undefined && (
        <CustomText style={styles.counter}>{`${maxLength - (value ?? '').length}/${maxLength}`}</CustomText>
      )}
    </View>
  );
};

/** The text field for forms. */
export const TextField = withFormField<string, CustomTextInputProps>(CustomTextInput);
