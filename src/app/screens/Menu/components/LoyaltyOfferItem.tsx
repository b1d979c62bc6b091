import { useAppSelector } from '@state/hooks';
import { CardFrame, type CardFrameProps } from './CardFrame';
import { LevelBadge } from './LevelBadge';

interface Props extends Omit<CardFrameProps, 'obstacle' | 'disabled'> {
  level: number;
}

/** The card of an offer for customers of a certain level or a higher one. */
export const LoyaltyOfferItem = (props: Props) => {
  const { level } = props;
  const ownLevel = useAppSelector(({ auth }) => auth.currentUser?.loyaltyLevel ?? 0);
  const isLocked = level > ownLevel;
  return <CardFrame {...props} obstacle={isLocked && <LevelBadge level={level} />} disabled={isLocked} />;
};
