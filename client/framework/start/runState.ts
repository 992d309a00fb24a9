/** Flags of this run that several parts of start-up share. */
export const runState = {
  /** The pipe shows an alert after which the client reloads: nobody else adds one. */
  reloadAlertShown: false,
  /** Session id, which also travels with uploads. */
  J_ID: '',
  /** The server's id of this device. */
  DEVICE_ID: '',
};
