import { DesktopGift } from '../resources/elements/desktop-gift';

export default <DesktopGift name="AddToDesktopIOSPopup" group="desktop_ios" />;
