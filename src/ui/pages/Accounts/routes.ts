/** From the login to the withdrawal. */
export const accountRoutes = {};
