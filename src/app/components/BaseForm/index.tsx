/*
 * Builds the content once, with picture, children and button, and then puts it into one of three
 * containers: a scroll view under a collapsing header, a plain scroll view, or a pressable area
 * that closes the keyboard. The picture is part of the content unless the collapsing header draws
 * it. A fixed bar, if given, comes after the container and so doesn't scroll with it. The ref, the
 * keyboard's tap setting and the properties about the end of the content only matter in the two
 * scrolling containers.
 */
import { DesignSystemButton, type DesignSystemButtonProps } from '@components/DesignSystemButton';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import type { ImageSourceProps } from '@components/LoadableImage';
import { IS_SMALL_DEVICE, isIos } from '@constants/device';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { strings } from '@translations/app';
import type { ReactElement, ReactNode, Ref } from 'react';
import {
  Keyboard,
  Pressable,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CollapsingHeader } from './CollapsingHeader';
import { type EndOfContentProps, reportEnd } from './endOfContent';
import { HeaderImage, type HeaderImageProps } from './HeaderImage';

/** All properties that aren't listed here are passed to the submit button. */
interface Props
  extends ImageSourceProps,
    Omit<HeaderImageProps, 'source'>,
    EndOfContentProps,
    Omit<DesignSystemButtonProps, 'children' | 'style' | 'onPress' | 'title'> {
  /** The form's scroll view, if it has one. */
  ref?: Ref<ScrollView>;
  children?: ReactNode;
  scrollable?: boolean;
  /** Whether the header's picture shrinks while the form is scrolled, on iPhones only. */
  parallax?: boolean;
  /** The style of the content's container. */
  style?: StyleProp<ViewStyle>;
  /** The style of the content. */
  customStyle?: StyleProp<ViewStyle>;
  showButton?: boolean;
  primaryBtn?: boolean;
  buttonTitle?: string;
  buttonDisabled?: boolean;
  /** Runs when the button is pressed. If it returns a promise, the button is disabled until that has ended. */
  onSubmit?: () => unknown;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonRightComponent?: string | ReactElement;
  /** An element that stays at the bottom of the screen. */
  bottomFixedComponent?: ReactNode;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
}

/**
 * Read once, when the module loads, and not on each render.
 */
const DEFAULT_BUTTON_TITLE = strings.CONFIRM_NAVIGATION();

/** The frame of a form's screen: its container, header picture, submit button and fixed bar. */
export const BaseForm = ({
  ref,
  children,
  scrollable = false,
  parallax = false,
  style,
  customStyle,
  showButton = false,
  primaryBtn = false,
  buttonTitle = DEFAULT_BUTTON_TITLE,
  buttonDisabled,
  onSubmit,
  buttonStyle,
  buttonRightComponent,
  bottomFixedComponent,
  uri,
  pictures,
  thumbnail,
  sizeImage,
  defaultImage,
  priority,
  icon,
  editable,
  backgroundColor,
  gradient,
  onBottomReached,
  bottomReached,
  paddingToBottom,
  keyboardShouldPersistTaps,
  ...buttonProps
}: Props) => {
  // An unset `gradient` stays undefined here. The collapsing header compares it with false, so
  // undefined still means that the picture fades.
  const imageProps = {
    ...{ uri, pictures, thumbnail, sizeImage, defaultImage, priority, icon, editable },
    ...{ backgroundColor, gradient },
  };
  const endProps = { onBottomReached, bottomReached, paddingToBottom };
  // This is checked before `scrollable`, so with `parallax` an iPhone's form scrolls even if
  // `scrollable` is false. Elsewhere `parallax` changes nothing.
  const hasCollapsingHeader = parallax && isIos;
  // The caller's `style` comes last and can override the padding, which is only added around a
  // visible primary button.
  const containerStyle = [styles.container, primaryBtn && showButton && styles.aroundButton, style];

  // In a plain scroll view the container's style belongs to `contentContainerStyle`, so this view
  // takes it only if the form isn't scrollable. Applying it in both places would double the
  // padding. On the button, `buttonProps` are spread last: a caller's `disabled` therefore beats
  // `buttonDisabled`.
  const content = (
    <View style={[!scrollable && containerStyle, customStyle]}>
      {!hasCollapsingHeader && <HeaderImage {...imageProps} />}
      {children}
      {showButton && (
        <DesignSystemButton
          large
          primary={primaryBtn}
          disabled={buttonDisabled}
          onPress={onSubmit}
          title={buttonTitle}
          style={[styles.button, !primaryBtn && styles.plainButton, buttonStyle]}
          rightContent={buttonRightComponent}
          {...buttonProps}
        />
      )}
    </View>
  );

  // The order of the checks matters, as a form can be both `parallax` and `scrollable`, and the
  // collapsing header has to win.
  const container = () => {
    if (hasCollapsingHeader) {
      const props = { ref, imageProps, keyboardShouldPersistTaps, ...endProps };
      return <CollapsingHeader {...props}>{content}</CollapsingHeader>;
    }
    if (scrollable) {
      return (
        <KeyboardAwareScrollView
          ref={ref}
          bounces={false}
          overScrollMode="never"
          scrollEventThrottle={16}
          onScroll={event => reportEnd(event, endProps)}
          keyboardShouldPersistTaps={keyboardShouldPersistTaps}
          contentContainerStyle={containerStyle}
        >
          {content}
        </KeyboardAwareScrollView>
      );
    }
    // A press beside the fields closes the keyboard. The area is neither accessible nor in the tab
    // order, so that screen readers and the Tab key go to the elements inside it instead of
    // stopping at the whole form.
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.touchArea}>
        {content}
      </Pressable>
    );
  };

  // `Boolean` keeps an empty string or a 0 from being rendered as bare text outside a text
  // element, which React Native rejects.
  return (
    <SafeAreaView edges={['bottom']} style={styles.frame}>
      {container()}
      {Boolean(bottomFixedComponent) && <View style={styles.bottomBar}>{bottomFixedComponent}</View>}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.white },
  touchArea: { flex: 1 },
  container: { flexGrow: 1, justifyContent: 'space-between' },
  aroundButton: { paddingHorizontal: 15, paddingTop: IS_SMALL_DEVICE ? 0 : 15, paddingBottom: 15 },
  button: { marginTop: 20, width: '100%' },
  plainButton: { backgroundColor: colors.transparent },
  bottomBar: {
    width: '100%',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderTopColor: colors.alto,
    ...shadow({ color: colors.alto, y: -5, opacity: 0.3, elevation: 4 }),
  },
});
