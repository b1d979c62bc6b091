import { CustomText } from '@components/CustomText';
import { TextField } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { Separator } from '@components/Separator';
import { emailRegex } from '@constants/validation';
import { emptyGiftCard, type GiftCardValues, giftCardOptions } from '@services/cart/giftCards';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { leavingOfScreen } from '@state/nav/closing';
import { colors } from '@theme/colors';
import { strings } from '@translations/giftCards';
import { formatMoneyNoSpace } from '@utils/money';
import { useSchemaForm } from '@utils/useSchemaForm';
import { Controller, FormProvider, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { number, type ObjectSchema, object, string } from 'yup';
import { GiftCardAmountSelector } from './GiftCardAmountSelector';

const MESSAGE_LENGTH = 500;

const required = () =>
  string()
    .trim()
    .required(() => strings.REQUIRED_ERROR());

const schema = object({
  amount: number().required(() => strings.REQUIRED_ERROR()),
  name: required(),
  email: required().matches(emailRegex, () => strings.EMAIL_ERROR()),
  from: required(),
  message: string().max(MESSAGE_LENGTH, () => strings.MESSAGE_LENGTH_ERROR(MESSAGE_LENGTH)),
}) as unknown as ObjectSchema<GiftCardValues>;

/** Shows how many characters are left. It disappears when the field shows an error. */
const CharactersLeft = () => {
  const left = MESSAGE_LENGTH - useWatch<GiftCardValues, 'message'>({ name: 'message' }).length;
  return (
    <CustomText secondary style={styles.charactersLeft}>
      {left < 0 ? '' : strings.LEFT_CHARACTERS(left)}
    </CustomText>
  );
};

/** Saves the gift card in the cart, and returns whether that succeeded. */
type Save = (values: GiftCardValues) => Promise<boolean>;

interface Props {
  /** The values of the gift card that is changed. */
  defaultValues?: GiftCardValues;
  onSave: Save;
  /** Continues after the main button has saved the card. */
  onPrimary: () => void;
  /** The main button's text; by default the price. */
  primaryLabel?: string;
  onSecondary?: () => void;
  /** Scrolls to the amounts if none was chosen. */
  showAmounts?: () => void;
}

/** The form for a gift card's value, receiver and buyer. */
export const GiftCardForm = ({
  defaultValues = emptyGiftCard,
  onSave,
  onPrimary,
  primaryLabel,
  onSecondary,
  showAmounts,
}: Props) => {
  const dispatch = useAppDispatch();
  const form = useSchemaForm<GiftCardValues>(schema, defaultValues);
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const settings = useAppSelector(state => state.settings.settings);
  const amount = form.watch('amount');
  const { isDirty } = form.formState;
  const price = giftCardOptions(settings).find(({ balance }) => balance === amount)?.price;

  const saveAnd = (goOn: () => void) =>
    form.handleSubmit(async values => {
      const hasLeft = dispatch(leavingOfScreen());
      if (isDirty && !(await onSave(values))) return;
      // The form is emptied for the next card. A changed card keeps its values while the sheet closes.
      if (defaultValues === emptyGiftCard) form.reset(emptyGiftCard);
      if (!hasLeft()) goOn();
    });

  return (
    <FormProvider {...form}>
      <View style={styles.form}>
        <Separator text={strings.SELECT_AMOUNT()} />
        <Controller
          name="amount"
          render={({ field, fieldState }) => (
            <GiftCardAmountSelector
              ref={field.ref}
              onFocus={showAmounts}
              amount={field.value}
              onChoose={field.onChange}
              error={fieldState.error?.message}
            />
          )}
        />
        <Separator text={strings.CARD_DETAILS()} />
        <TextField name="name" title={strings.NAME_LABEL()} underline autoCapitalize="words" />
        <TextField
          name="email"
          title={strings.EMAIL_LABEL()}
          underline
          autoCapitalize="none"
          keyboardType="email-address"
        />
        <TextField name="from" title={strings.FROM_LABEL()} underline autoCapitalize="words" />
        <TextField
          name="message"
          title={strings.MESSAGE_LABEL()}
          placeholder={strings.MESSAGE_PLACEHOLDER()}
          multiline
          multilineContainerStyle={styles.message}
          textStyles={styles.messageText}
        />
        <CharactersLeft />
        {onSecondary && (
          <DesignSystemButton
            large
            secondary
            title={strings.ADD_TO_CART()}
            disabled={isBusy}
            onPress={saveAnd(onSecondary)}
          />
        )}
        <DesignSystemButton
          large
          primary
          title={
            primaryLabel ?? [strings.BUY_NOW(), price && formatMoneyNoSpace(price)].filter(Boolean).join('  ')
          }
          disabled={isBusy}
          onPress={saveAnd(onPrimary)}
        />
      </View>
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch', gap: 12 },
  message: { height: 100, marginTop: 6, borderWidth: 1, borderRadius: 4, borderColor: colors.alto },
  charactersLeft: { minHeight: 20 },
  messageText: { height: '100%', padding: 8, textAlignVertical: 'top' },
});
