import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { fieldsValidation } from '@components/formRules';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { PasswordField } from '@components/PasswordField';
import { PictureView } from '@components/PictureView';
import { useKeyboardShown } from '@components/useKeyboardShown';
import { GUEST_PASSWORD_INPUT } from '@constants/formFields';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { resetToTab } from '@state/nav/resets';
import { colors } from '@theme/colors';
import { formatCrustoPoints } from '@translations/points';
import { useSchemaForm } from '@utils/useSchemaForm';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

const { PASSWORD } = GUEST_PASSWORD_INPUT;

const schema = fieldsValidation<{ password: string }>([PASSWORD]);

/** Lets a guest create an account after ordering, by choosing a password, to keep the order's points. */
export const GuestPasswordInput = ({ navigation }: ScreenProps<'GuestPasswordInput'>) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const loading = useAppSelector(({ auth }) => auth.registeredUserLoading);
  const isTyping = useKeyboardShown();
  const points = navigation.getParam('points', 0);
  const form = useSchemaForm(schema, { password: '' });
  const submit = form.handleSubmit(({ password }) => {
    if (!user) return;
    const { name, phone, email } = user;
    dispatch(authActions.signUp({ name, phone: phone ?? undefined, email, password }, true));
  });

  return (
    <View style={styles.screen}>
      <PictureView source={pictures.bg_join_stars} contentFit="cover" style={StyleSheet.absoluteFill} />
      <KeyboardAwareScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {!isTyping && <PictureView source={pictures.ic_join_stars} style={styles.stars} />}
        <CustomText title center textProps={{ role: 'heading' }}>
          {strings.TITLE()}
        </CustomText>
        <CustomText center>
          {strings.ACCUMULATE()}
          <CustomText bold oceanGreenColor>{` ★ ${strings.CRUSTO_POINTS()}`}</CustomText>
          {strings.REDEEM_FOR_FOOD()}
        </CustomText>
        <FormProvider {...form}>
          <PasswordField
            name={PASSWORD}
            placeholder={strings.PASSWORD()}
            returnKeyType="go"
            onTextSubmitEditing={submit}
          />
        </FormProvider>
        {points > 0 && (
          <View>
            <CustomText subtitle center>
              {strings.DESCRIPTION()}
            </CustomText>
            <CustomText greenNoLink bold center>
              {formatCrustoPoints(points)}
            </CustomText>
          </View>
        )}
        <DesignSystemButton
          large
          primary
          title={strings.CONFIRM()}
          disabled={form.watch(PASSWORD) === ''}
          loading={loading}
          onPress={submit}
        />
        <CustomText link center onPress={() => dispatch(resetToTab('ActiveOrders'))}>
          {strings.GO_TO_ORDERS()}
        </CustomText>
      </KeyboardAwareScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.basil50 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 20, padding: 24 },
  stars: { alignSelf: 'center', width: 180, height: 105 },
});
