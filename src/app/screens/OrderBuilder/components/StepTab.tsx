import { pictures } from '@assets';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { type OfferStep, stepKind, stepLabel } from '@services/offer/steps';
import { colors } from '@theme/colors';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { getStepCategoryImage } from './getStepCategoryImage';

interface Props {
  step: OfferStep;
  isSelected: boolean;
  /** Whether the step can be opened. */
  isActive: boolean;
  isComplete: boolean;
  /** Whether the step is complete and can't be opened, because another one lacks its product. */
  isLocked: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

export const StepTab = ({ step, isSelected, isActive, isComplete, isLocked, onPress, onLayout }: Props) => (
  <Touchable
    role="tab"
    aria-selected={isSelected}
    disabled={!isActive || isLocked}
    onPress={onPress}
    onLayout={onLayout}
    style={[
      styles.tab,
      (isComplete || isSelected) && styles.complete,
      isSelected && styles.selected,
      isLocked && styles.locked,
    ]}
  >
    <PictureView source={getStepCategoryImage(stepKind(step), isActive)} style={styles.drawing} />
    <DesignSystemText xsLabel style={[!isActive && styles.later, isSelected && styles.selectedLabel]}>
      {stepLabel(step)}
    </DesignSystemText>
    {isComplete && <PictureView source={pictures.step_check} style={styles.check} />}
  </Touchable>
);

const styles = StyleSheet.create({
  tab: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 48,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 8,
  },
  complete: { borderColor: colors.success500 },
  selected: { backgroundColor: colors.success50 },
  locked: { opacity: 0.4 },
  drawing: { width: 24, height: 24 },
  later: { color: colors.silver },
  selectedLabel: { color: colors.success700 },
  check: { position: 'absolute', top: -8, right: -8, width: 16, height: 16 },
});
