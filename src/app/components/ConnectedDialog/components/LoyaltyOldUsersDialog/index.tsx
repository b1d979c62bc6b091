/*
 * Presents the points programme in a dialog with two ways out, one to the programme's landing page
 * and one to the menu. Both handlers dispatch their action first and then call `onCloseDialog`, so
 * the dialog doesn't stay open over the new screen. The close icon shares the handler of the deny
 * button, which means that dismissing the dialog also takes the customer to the menu.
 */
import { pictures } from '@assets';
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { openLandingLoyalty } from '@components/LandingLoyalty/open';
import { PictureView } from '@components/PictureView';
import { PointsLogo } from '@components/PointsLogo';
import { useAppDispatch } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';
import type { DialogProps } from '../../types';
import { CloseIcon } from '../CloseIcon';

/**
 * The first table is Spanish and the second Portuguese, with the same keys in both. The component
 * reads a key in upper snake case, so `headerTitle` becomes `HEADER_TITLE()`.
 */
const strings = ownTexts(
  {
    knowMore: 'Quiero saber más',
    goShopping: 'Ir a comprar',
    headerTitle: 'Nuevo programa Crusto Puntos',
    title: '¡Este es el comienzo de una gran relación!',
    textInfo:
      'El primer mordisco a nuestras pizzas nunca se olvida. Bienvenid@ a esta nueva gran aventura llena de sorpresas y beneficios.',
  },
  {
    knowMore: 'Quero saber mais',
    goShopping: 'Ir às compras',
    headerTitle: 'Novo programa Crusto Pontos',
    title: 'Este é o começo de uma grande relação!',
    textInfo:
      'A primeira dentada nas nossas pizzas nunca se esquece. Damos-te as boas-vindas a esta nova e grande aventura, cheia de surpresas e benefícios.',
  },
);

/** Announces the programme's levels to existing customers. */
export const LoyaltyOldUsersDialog = ({ visible, onCloseDialog }: DialogProps<'loyaltyOldUsers'>) => {
  const dispatch = useAppDispatch();

  // Runs for the accept button alone; the landing page is opened through the store, not by a route
  // name.
  const knowMore = () => {
    dispatch(openLandingLoyalty());
    onCloseDialog();
  };
  // Serves the deny button and the close icon, so a change here affects both.
  const goShopping = () => {
    dispatch(navigate({ routeName: 'Menu' }));
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={strings.HEADER_TITLE()}
      acceptTitle={strings.KNOW_MORE().toUpperCase()}
      denyTitle={strings.GO_SHOPPING().toUpperCase()}
      onAcceptDialog={knowMore}
      onRejectDialog={goShopping}
      buttonContainer={styles.buttons}
      acceptButtonStyles={styles.button}
      denyButtonStyles={styles.button}
    >
      <CloseIcon onPress={goShopping} />
      <View style={styles.content}>
        <PictureView source={pictures.levels} style={styles.levels} />
        <PointsLogo style={styles.logo} />
        <CustomText bold center style={fonts.dialogHeaderTitleFont}>
          {strings.HEADER_TITLE()}
        </CustomText>
        <CustomText center style={fonts.dialogTitleFont}>
          {strings.TITLE()}
        </CustomText>
        <CustomText center>{strings.TEXT_INFO()}</CustomText>
      </View>
    </CustomDialog>
  );
};

/**
 * `row-reverse` swaps the order in which the dialog lays out its two buttons, and the grow and
 * shrink factors of 1 let them share the row's width.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  levels: { width: scale(124), height: scale(34) },
  logo: { width: scale(193), height: scale(39) },
  buttons: { flexDirection: 'row-reverse' },
  button: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 8 },
});
