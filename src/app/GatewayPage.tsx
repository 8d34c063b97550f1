/** On phones the payment gateway's kit brings its own pages. */
export const GatewayPage = () => null;
