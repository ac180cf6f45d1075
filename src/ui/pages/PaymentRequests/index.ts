export { GoneRequest } from './shared/GoneRequest';
export { useEscrowMakeUpSessionPaymentRequestModifyCancel } from './shared/useEscrowMakeUpSessionPaymentRequestModifyCancel';
export { useEscrowPaymentRequestModifyCancel } from './shared/useEscrowPaymentRequestModifyCancel';
export { readRequest, usePaymentRequestInfo } from './shared/usePaymentRequestInfo';
