import { BaseForm } from '@components/BaseForm';
import { TutorialModal } from '@components/TutorialModal';
import type { LinePrice } from '@components/useLinePrice';
import { isIos } from '@constants/device';
import { sizeImage } from '@constants/products';
import type { Picture } from '@services/models/picture';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuilderPriceButton } from './BuilderPriceButton';
import { BuilderStepIndicator, type BuilderSteps } from './BuilderStepIndicator';

/** The parts of a builder that don't depend on the selected options. */
export interface ProductBuilderFrame {
  /** The product's pictures, for the top of the screen. */
  pictures?: readonly Picture[];
  /** Whether to use the picture for a pizza that can be customised. */
  editable?: boolean;
  /** The picture for products that have none. */
  backgroundImage?: number;
  /** The steps, if each one has a screen of its own. */
  steps?: BuilderSteps;
  /** Whether the content starts lower, so that more of the picture is visible. */
  isLow?: boolean;
  buttonLabel: string;
  price: LinePrice;
  /** The number of units to buy. */
  quantity?: number;
  onPress: () => unknown;
}

interface Props extends ProductBuilderFrame {
  /** Whether all required options are selected. */
  isCompleted: boolean;
  /** Whether the product is still loading. */
  isLoading?: boolean;
  /** The options. */
  children: ReactNode;
}

/** The screen on which a customer puts a product together. */
export const ProductBuilder = (props: Props) => {
  const { steps, isCompleted } = props;
  return (
    <View style={styles.screen}>
      {steps && <BuilderStepIndicator {...steps} isCompleted={isCompleted} />}
      {(steps?.position ?? 0) === 0 && <TutorialModal />}
      <BaseForm
        scrollable
        parallax
        gradient={false}
        pictures={props.pictures}
        editable={props.editable}
        defaultImage={props.backgroundImage}
        thumbnail
        sizeImage={sizeImage.MEDIUM}
        bottomFixedComponent={
          <BuilderPriceButton
            title={props.buttonLabel}
            price={props.price}
            quantity={props.quantity}
            disabled={!isCompleted}
            loading={props.isLoading}
            onPress={props.onPress}
          />
        }
      >
        <View style={[styles.card, props.isLow && styles.low]}>{props.children}</View>
      </BaseForm>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  card: {
    gap: 20,
    // On iPhones the shrinking picture takes up space above the form.
    marginTop: verticalScale(isIos ? 55 : 180),
    marginHorizontal: 12,
    marginBottom: 20,
    padding: 16,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  low: { marginTop: verticalScale(isIos ? 80 : 205) },
});
