/*
 * Invites a guest to join, in one of two layouts chosen by the shouldShowLoyalty switch. The
 * switch changes the artwork, the button labels and also which action is the main one. Each way
 * out, including dismissal, runs one callback from the dialog content and then closes the dialog.
 */
import { pictures } from '@assets';
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { PointsLogo } from '@components/PointsLogo';
import { PRICES } from '@constants/loyalty';
import { useAppSelector } from '@state/hooks';
import { shouldShowLoyalty } from '@state/settings/switches';
import { scale } from '@theme/scaling';
import { formatMoneyNoSpace } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import type { DialogProps } from '../../types';
import { CloseIcon } from '../CloseIcon';
import { strings } from './strings';

/** Explains the points programme to customers without an account, and lets them sign in or up. */
export const CrustoPointsGuest = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'crustoPointsGuest'>) => {
  const { onLogIn, onSignIn, goToMenu } = dialogContent;
  const hasLevels = useAppSelector(shouldShowLoyalty);
  // Wraps a callback so that the dialog closes right after it. The result of step isn't awaited,
  // so a promise it returns may still be pending when the dialog closes.
  const closing = (step: () => unknown) => () => {
    step();
    onCloseDialog();
  };
  // Dismissing isn't neutral: it runs goToMenu, whether it comes from the cross or from
  // onRequestClose.
  const close = closing(goToMenu);
  // The two layouts swap the roles. With levels, accepting registers through onSignIn and denying
  // logs in through onLogIn; without them, accepting logs in and denying registers. Labels and
  // handlers sit in one object so that they change together.
  const buttons = hasLevels
    ? {
        acceptTitle: strings.REGISTER_HERE().toUpperCase(),
        onAcceptDialog: closing(onSignIn),
        denyTitle: strings.LOG_IN().toUpperCase(),
        onRejectDialog: closing(onLogIn),
      }
    : {
        acceptTitle: strings.ENTER().toUpperCase(),
        onAcceptDialog: closing(onLogIn),
        denyTitle: strings.SIGN_IN(),
        onRejectDialog: closing(onSignIn),
      };

  // The cross appears only with levels. The sentence about points is split into three texts so
  // that its middle part can be bold, which is why the spaces around that part are added here.
  return (
    <CustomDialog
      visible={visible}
      aria-label={strings.TITLE()}
      background={hasLevels ? undefined : pictures.bg_join_stars}
      closeOnOverlayPress
      onRequestClose={close}
      {...buttons}
    >
      {hasLevels && <CloseIcon onPress={close} />}
      <View style={styles.content}>
        {hasLevels ? (
          <>
            <PictureView source={pictures.levels} style={styles.levels} />
            <PointsLogo style={styles.logo} />
          </>
        ) : (
          <>
            <PictureView source={pictures.ic_join_stars} style={styles.stars} />
            <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
              {strings.TITLE().toUpperCase()}
            </DesignSystemText>
          </>
        )}
        <CustomText center>
          {`${strings.JOIN()} `}
          <CustomText bold>
            {strings.POINTS_FOR_MONEY(formatMoneyNoSpace(PRICES.price), PRICES.points)}
          </CustomText>
          {` ${strings.REDEEM_FOR_PIZZA()}`}
        </CustomText>
      </View>
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  levels: { width: scale(120), height: scale(33) },
  logo: { width: scale(170), height: scale(35) },
  stars: { width: 120, height: 70 },
});
