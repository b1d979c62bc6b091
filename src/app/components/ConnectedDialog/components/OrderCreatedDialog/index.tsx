import { pictures } from '@assets';
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { crustoPointsEnabled } from '@constants/settings';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { useAppSelector } from '@state/hooks';
import { formatCrustoPoints } from '@translations/points';
import { StyleSheet } from 'react-native';
import type { DialogProps } from '../../types';
import { strings } from './strings';

/** Confirms an order and tells the points that it earns; guests get them along with an account. */
export const OrderCreatedDialog = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'orderCreated'>) => {
  const isLogged = useAppSelector(isLoggedUserSelector);
  const { points } = dialogContent;

  const accept = () => {
    dialogContent.onAccept?.();
    onCloseDialog();
  };

  const joinForPoints = () => {
    dialogContent.onJoin?.();
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={strings.SUCCESSFUL_ORDER()}
      singleAction
      acceptTitle={dialogContent.leadsToOrders ? strings.GO_TO_ORDER() : strings.CONFIRM()}
      onAcceptDialog={accept}
    >
      <PictureView source={pictures.img_success_pizzaInBox} style={styles.picture} />
      <CustomText title center textProps={{ role: 'heading' }}>
        {strings.SUCCESSFUL_ORDER()}
      </CustomText>
      <CustomText center>{strings.ENJOY_YOUR_ORDER()}</CustomText>
      {crustoPointsEnabled && points !== 0 && (
        <CustomText
          greenNoLink={isLogged}
          link={!isLogged}
          bold
          center
          onPress={isLogged ? undefined : joinForPoints}
        >
          {`${strings.YOU_GOT()} ${formatCrustoPoints(points)}`}
        </CustomText>
      )}
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 150, height: 120 },
});
