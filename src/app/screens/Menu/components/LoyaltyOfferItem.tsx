import { useAppSelector } from '@state/hooks';
import { CardFrame, type CardFrameProps } from './CardFrame';
import { LevelBadge } from './LevelBadge';

interface Props extends Omit<CardFrameProps, 'obstacle' | 'disabled'> {
  level: number;
}

/** An offer for customers of a level, and of those above it. */
export const LoyaltyOfferItem = (props: Props) => {
  const { level } = props;
  const ownLevel = useAppSelector(({ auth }) => auth.currentUser?.loyaltyLevel ?? 0);
  const isLocked = level > ownLevel;
  return <CardFrame {...props} obstacle={isLocked && <LevelBadge level={level} />} disabled={isLocked} />;
};
