import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { openLandingLoyalty } from '@components/LandingLoyalty/open';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { pointsLogo } from '@theme/pointsLogo';
import { shadow } from '@theme/shadows';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';
import { heights } from '../heights';
import type { PointsCardVariant } from '../pointsCard';

const strings = ownTexts(
  {
    crustoPoints: 'Canjear mis {{0}} Crusto Puntos',
    guestCrustoPointsV2: '¡Empieza a acumular Crusto Puntos!',
    guestCrustoPointsDescription:
      'Únete y acumula puntos con tus compras para canjearlos por pizzas, acompañamientos y más.',
    goToKnowMore: 'Saber más',
    goToCrustoPointsV2: '¡Únete aquí!',
    freeDelivery: '¡Hoy tienes Delivery gratis!',
    freeDeliveryDescription:
      'No pierdas este beneficio exclusivo para tu nivel. Tu primer pedido hoy tiene delivery gratis.',
    moreBenefits: 'Más beneficios',
  },
  {
    crustoPoints: 'Trocar meus {{0}} Crusto Pontos',
    guestCrustoPointsV2: 'Comece a recolher Pontos Crusto!',
    guestCrustoPointsDescription:
      'Junte-se e recolha pontos com as suas compras para resgatar por pizzas, lados e muito mais.',
    goToKnowMore: 'Saber mais',
    goToCrustoPointsV2: 'Junte-se aqui!',
    freeDelivery: 'Hoje tem entrega grátis!',
    freeDeliveryDescription:
      'Não perca este benefício exclusivo para o seu nível. Seu primeiro pedido hoje tem entrega grátis.',
    moreBenefits: 'Mais benefícios',
  },
);

const guestLook = { color: colors.oceanGreen, picture: pictures.points_programme };

const levelLooks = [
  guestLook,
  { color: colors.loyaltyBronze, picture: pictures.level_bronze },
  { color: colors.loyaltySilver, picture: pictures.level_silver },
  { color: colors.loyaltyGold, picture: pictures.level_gold },
];

/** What points are good for, at the head of the menu. */
export const MenuPointsCard = ({ variant }: { variant: PointsCardVariant }) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const knowMore = () => dispatch(openLandingLoyalty());

  if (variant === 'points')
    return (
      <Touchable
        onPress={() => dispatch(navigate({ routeName: 'Points' }))}
        style={[styles.card, styles.row]}
      >
        <PictureView source={pointsLogo} style={styles.logo} />
        <DesignSystemText xsBodyBold textProps={{ numberOfLines: 1 }} style={styles.points}>
          {strings.CRUSTO_POINTS(user?.totalPoints)}
        </DesignSystemText>
      </Touchable>
    );

  const isGuest = variant === 'guest';
  const { color, picture } = levelLooks[user?.loyaltyLevel ?? 0] ?? guestLook;
  return (
    <View style={[styles.card, styles.info]}>
      <View style={[styles.band, { backgroundColor: color }]} />
      <PictureView source={picture} style={styles.picture} />
      <CustomText bold center textProps={{ numberOfLines: 1 }}>
        {isGuest ? strings.GUEST_CRUSTO_POINTS_V2() : strings.FREE_DELIVERY()}
      </CustomText>
      <DesignSystemText xxsBody center textProps={{ numberOfLines: 3 }}>
        {isGuest ? strings.GUEST_CRUSTO_POINTS_DESCRIPTION() : strings.FREE_DELIVERY_DESCRIPTION()}
      </DesignSystemText>
      <View style={styles.buttons}>
        <DesignSystemButton
          secondary
          title={isGuest ? strings.GO_TO_KNOW_MORE() : strings.MORE_BENEFITS()}
          onPress={knowMore}
        />
        {isGuest && (
          <DesignSystemButton
            primary
            title={strings.GO_TO_CRUSTO_POINTS_V2()}
            onPress={() => dispatch(navigate({ routeName: 'SignUp', params: { isGuestUser: true } }))}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginBottom: heights.gap,
    borderRadius: 6,
    ...shadow({ y: 2, opacity: 0.1, radius: 3, elevation: 2 }),
  },
  row: {
    height: heights.pointsRow,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    backgroundColor: colors.oceanGreenSoft,
  },
  logo: { width: 60, height: 12 },
  points: { flex: 1, color: colors.seaGreen },
  info: {
    height: heights.pointsInfo,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  band: { alignSelf: 'stretch', height: 8, marginHorizontal: -16 },
  picture: { width: 60, height: 60 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', alignSelf: 'stretch' },
});
