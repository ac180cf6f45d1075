/**
 * Calls back whenever the device is on the network again, until the returned function is called.
 */
export type OnNetworkReturn = (handler: () => void) => () => void;
