import { pictures } from '@assets';
import { BaseForm } from '@components/BaseForm';
import { PictureView } from '@components/PictureView';
import { useKeyboardShown } from '@components/useKeyboardShown';
import { IS_SMALL_DEVICE, WINDOW_HEIGHT, WINDOW_WIDTH } from '@constants/device';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** The screen's title for screen readers. Others see the logo in its place. */
  title: string;
  children: ReactNode;
  /** The title of the button at the bottom. */
  buttonTitle: string;
  onSubmit: () => unknown;
  hideButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of the area around the logo. */
  logoStyle?: StyleProp<ViewStyle>;
  /** Whether the form is long, so that it would cover the pictures of food. */
  isLong?: boolean;
}

/** The layout of the screens for signing in and up: the logo, pictures of food, and a form. */
export const AuthLayout = ({
  title,
  children,
  buttonTitle,
  onSubmit,
  hideButton = false,
  containerStyle,
  logoStyle,
  isLong = false,
}: Props) => {
  const isTyping = useKeyboardShown();
  return (
    <BaseForm
      scrollable
      keyboardShouldPersistTaps="handled"
      customStyle={styles.content}
      showButton={!hideButton}
      buttonTitle={buttonTitle}
      onSubmit={onSubmit}
      buttonStyle={styles.button}
      textStyle={styles.buttonText}
    >
      <PictureView
        source={pictures.bg_login_food}
        contentFit="cover"
        style={[styles.background, isTyping && styles.raised, isLong && styles.aboveLogo]}
      />
      <View style={[styles.area, hideButton && styles.withoutButton, containerStyle]}>
        <View
          accessible
          role="heading"
          aria-label={title}
          style={[styles.logoArea, isTyping && styles.withoutLogo, logoStyle]}
        >
          {!isTyping && (
            <Image
              source={pictures.logo_horizontal_color_green}
              contentFit="contain"
              accessibilityLabel="Crustova"
              style={styles.logo}
            />
          )}
        </View>
        {children}
      </View>
    </BaseForm>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  background: { position: 'absolute', top: 0, left: 0, width: WINDOW_WIDTH, height: WINDOW_HEIGHT },
  raised: { top: -85 },
  aboveLogo: { top: -0.2 * WINDOW_HEIGHT },
  area: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 24 },
  withoutButton: { paddingBottom: 90 },
  logoArea: {
    height: WINDOW_HEIGHT * (IS_SMALL_DEVICE ? 0.3 : 0.4),
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  withoutLogo: { height: 'auto', marginBottom: 50 },
  logo: { width: scale(200), height: scale(40) },
  button: { marginTop: 0 },
  buttonText: { ...fonts.baseFormFooterText, textTransform: 'uppercase', textDecorationLine: 'underline' },
});
