// Features whose dialogs lead back to their own thunks; each registers its dialogs by being loaded.
import './auth/dialogs';
import './cart/dialogs';
import './order/dialogs';
import './payment/dialogs';
