import { DesignSystemButton } from '@components/DesignSystemButton';
import type { Thunk } from '@state/core/actions';
import { dialogActions } from '@state/dialog/actions';
import type { DialogDescriptor } from '@state/dialog/types';
import { useAppDispatch } from '@state/hooks';

/** Creates an example that opens a dialog. `prepare` first puts the necessary data into the store. */
export const opening = (make: () => DialogDescriptor, prepare?: Thunk<unknown>) => () => {
  const dispatch = useAppDispatch();
  const open = async () => {
    if (prepare) await dispatch(prepare);
    dispatch(dialogActions.showDialog(make()));
  };
  return <DesignSystemButton small secondary title="Abrir" onPress={open} />;
};
