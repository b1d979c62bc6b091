import { pictures } from '@assets';
import { openLandingLoyalty } from '@components/LandingLoyalty/open';
import { loyaltyCardVariants } from '@constants/loyalty';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import type { PointsCardVariant } from '../pointsCard';
import { MenuPointsInfoCard } from './MenuPointsInfoCard';
import { MenuPointsRow } from './MenuPointsRow';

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
    guestCrustoPointsV2: 'Comece a acumular Pontos Crusto!',
    guestCrustoPointsDescription:
      'Junte-se e acumule pontos com as suas compras para os trocar por pizzas, acompanhamentos e muito mais.',
    goToKnowMore: 'Saber mais',
    goToCrustoPointsV2: 'Junte-se aqui!',
    freeDelivery: 'Hoje tem entrega grátis!',
    freeDeliveryDescription:
      'Não perca este benefício exclusivo para o seu nível. Seu primeiro pedido hoje tem entrega grátis.',
    moreBenefits: 'Mais benefícios',
  },
);

const programme = { fillColor: colors.oceanGreen, asset: pictures.points_programme };

const levels = [
  programme,
  { fillColor: colors.loyaltyBronze, asset: pictures.level_bronze },
  { fillColor: colors.loyaltySilver, asset: pictures.level_silver },
  { fillColor: colors.loyaltyGold, asset: pictures.level_gold },
];

/** The card about points at the top of the menu. */
export const MenuPointsCard = ({ variant }: { variant: PointsCardVariant }) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const goToKnowMore = () => dispatch(openLandingLoyalty());

  if (variant === loyaltyCardVariants.GUEST_CRUSTO_POINTS)
    return (
      <MenuPointsInfoCard
        {...programme}
        title={strings.GUEST_CRUSTO_POINTS_V2()}
        description={strings.GUEST_CRUSTO_POINTS_DESCRIPTION()}
        leftButton={{ title: strings.GO_TO_KNOW_MORE(), onPress: goToKnowMore }}
        rightButton={{
          title: strings.GO_TO_CRUSTO_POINTS_V2(),
          onPress: () => dispatch(navigate({ routeName: 'SignUp', params: { isGuestUser: true } })),
        }}
      />
    );
  if (variant === loyaltyCardVariants.FREE_DELIVERY)
    return (
      <MenuPointsInfoCard
        {...(levels[user?.loyaltyLevel ?? 0] ?? programme)}
        title={strings.FREE_DELIVERY()}
        description={strings.FREE_DELIVERY_DESCRIPTION()}
        leftButton={{ title: strings.MORE_BENEFITS(), onPress: goToKnowMore }}
      />
    );
  return (
    <MenuPointsRow
      title={strings.CRUSTO_POINTS(user?.totalPoints)}
      onPress={() => dispatch(navigate({ routeName: 'Points' }))}
    />
  );
};
