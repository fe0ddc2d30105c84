// In place of the parts of the navigation kit that the app has its own versions of. Whoever meets one is told so.
const notBundled = (part: string, advice: string) => (): never => {
  throw new Error(`${part} is not bundled for the browser: ${advice}.`);
};

export const Header = notBundled("The navigators' header", 'start from stackScreenOptions and draw a NavBar');
export const BottomTabItem = notBundled("The tab navigator's bar", 'give it a `tabBar`');

const linking = notBundled("The container's linking", 'links go through app/navigation/deep-links');
export const getActionFromState = linking;
export const getStateFromPath = linking;
export const validatePathConfig = linking;
