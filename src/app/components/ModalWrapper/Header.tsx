/*
 * Lays out a sheet's title between two optional buttons, back on the left and close on the right.
 * Both buttons share one handler, which prefers the sheet's own callbacks and otherwise uses the
 * navigation of the surrounding screen.
 */
import { DesignSystemText } from '@components/DesignSystemText';
import { Icon } from '@components/Icon';
import { useNavigationHandle } from '@components/NavigationContext';
import { Touchable } from '@components/Touchable';
import type { SheetOptions } from '@state/nav/params';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { StyleSheet, View } from 'react-native';
import { HEADER_HEIGHT } from './modalSizes';

/** A sheet's header, with its title and buttons. */
export const Header = (props: SheetOptions) => {
  // A missing title becomes an empty string, which the layout below treats as no title.
  const { title = '', titleStyle, shouldShowGoBack = false, shouldShowClose = false } = props;
  // Throws outside a NavigationContext, even if neither button is shown.
  const { goBack } = useNavigationHandle();

  // A callback counts only while its button is shown. With just the back button and only onClose
  // given, for example, the press ends in goBack. A callback that runs replaces goBack, so it has
  // to leave the screen itself if that is wanted.
  const leave = () => {
    if (shouldShowGoBack && props.onGoBack) return props.onGoBack();
    if (shouldShowClose && props.onClose) return props.onClose();
    return goBack();
  };
  const button = { onPress: leave, hitSlop: 12, style: styles.button };

  // Without a title, titleComponent takes the title's place in the row; with one, it goes below
  // the row. The slots are rendered even without a button, so that 24 points stay reserved on both
  // sides and the title remains centred.
  return (
    <View style={styles.header}>
      <View style={styles.grabBar} />
      <View style={styles.row}>
        <View style={styles.slot}>
          {shouldShowGoBack && (
            <Touchable {...button} aria-label={strings.BACK()}>
              <Icon name="chevron-back" size={16} color={colors.grey300} />
            </Touchable>
          )}
        </View>
        {title === '' ? (
          <View style={styles.title}>{props.titleComponent}</View>
        ) : (
          <DesignSystemText
            mHeading
            center
            textProps={{ role: 'heading' }}
            style={[styles.title, titleStyle]}
          >
            {title}
          </DesignSystemText>
        )}
        <View style={styles.slot}>
          {shouldShowClose && (
            <Touchable {...button} aria-label={strings.CLOSE()}>
              <Icon name="close" size={16} color={colors.grey300} />
            </Touchable>
          )}
        </View>
      </View>
      {title !== '' && props.titleComponent}
    </View>
  );
};

/**
 * HEADER_HEIGHT is only a minimum here, while modalSizes subtracts exactly that height to get the
 * limit for the content.
 */
const styles = StyleSheet.create({
  header: { minHeight: HEADER_HEIGHT, paddingHorizontal: 16, paddingBottom: 8 },
  grabBar: {
    alignSelf: 'center',
    width: '30%',
    height: 5,
    marginTop: 8,
    borderRadius: 5,
    backgroundColor: colors.boulder,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 8 },
  title: { flex: 1 },
  // The button must be above the title, which would receive its presses otherwise.
  slot: { zIndex: 1, width: 24, height: 24 },
  button: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
