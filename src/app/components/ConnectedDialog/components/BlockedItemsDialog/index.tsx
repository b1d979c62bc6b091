/*
 * Lists the missing items and offers one main action, which removes them and closes the dialog.
 * The cross closes it without removing anything. The number of missing items picks the singular or
 * plural form of the title, description and button together.
 */
import { pictures } from '@assets';
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { IS_SMALL_DEVICE, WINDOW_HEIGHT } from '@constants/device';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { strings as accessibility } from '@translations/accessibility';
import { StyleSheet } from 'react-native';
import type { DialogProps } from '../../types';
import { OrderItems } from '../OrderItems';
import { strings } from './strings';

/** Shows the lines of the cart that have sold out, and offers to remove them. */
export const BlockedItemsDialog = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'blockedItems'>) => {
  const { missingItems, onRemove } = dialogContent;
  // Counts entries in the list: one entry gives the singular texts, two give the plural ones. An
  // empty list would also get the singular.
  const several = missingItems.length > 1;
  const title = several ? strings.TITLE_PLURAL() : strings.TITLE_SINGULAR();

  // onRemove comes first, so if it throws, the dialog stays open and the items remain in view.
  const remove = () => {
    onRemove();
    onCloseDialog();
  };

  // The dialog's own scrolling is off because OrderItems gets a height limit, 200 on small devices
  // and 300 on others; the title and button then stay in place while the list takes the limited
  // space.
  return (
    <CustomDialog
      visible={visible}
      aria-label={title}
      singleAction
      acceptTitle={several ? strings.REMOVE_PRODUCTS() : strings.REMOVE_PRODUCT()}
      onAcceptDialog={remove}
      scrollable={false}
      style={styles.card}
      buttonContainer={styles.footer}
      acceptButtonStyles={styles.remove}
    >
      <Touchable aria-label={accessibility.CLOSE()} hitSlop={10} onPress={onCloseDialog} style={styles.close}>
        <PictureView source={pictures.close} style={styles.cross} />
      </Touchable>
      <CustomText title center textProps={{ role: 'heading' }}>
        {title}
      </CustomText>
      <CustomText secondary center>
        {several ? strings.DESCRIPTION_PLURAL() : strings.DESCRIPTION_SINGULAR()}
      </CustomText>
      <OrderItems items={missingItems} maxHeight={IS_SMALL_DEVICE ? 200 : 300} />
    </CustomDialog>
  );
};

/**
 * The card takes at most 70% of the window, so 560 points of an 800-point window. The footer's
 * shadow has a negative y to fall upwards, over the content above the button.
 */
const styles = StyleSheet.create({
  card: { maxHeight: WINDOW_HEIGHT * 0.7 },
  close: { alignSelf: 'flex-end' },
  cross: { width: 25, height: 25 },
  footer: {
    paddingTop: 20,
    backgroundColor: colors.alto,
    ...shadow({ y: -2, opacity: 0.2, radius: 4, elevation: 4 }),
  },
  remove: { borderRadius: 4, backgroundColor: colors.thunderbird, borderColor: colors.thunderbird },
});
