import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { useAppDispatch } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { StyleSheet } from 'react-native';
import type { DialogProps } from '../../types';
import { getExternalErrorMessages } from './getExternalErrorMessages';
import { strings } from './strings';

/** Tells why a payment was refused, and leads back to the cart. */
export const PaymentErrorDialog = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'paymentError'>) => {
  const dispatch = useAppDispatch();
  const { title, description, icon } = getExternalErrorMessages(dialogContent.responseError);

  const retry = () => {
    onCloseDialog();
    dispatch(navigate({ routeName: 'Cart' }));
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={title}
      singleAction
      acceptTitle={strings.RETRY_BUTTON()}
      onAcceptDialog={retry}
    >
      <PictureView source={icon} style={styles.icon} />
      <CustomText title center style={styles.title} textProps={{ role: 'heading' }}>
        {title}
      </CustomText>
      <CustomText center>{description}</CustomText>
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', width: scale(80), height: scale(80) },
  title: { color: colors.thunderbird },
});
