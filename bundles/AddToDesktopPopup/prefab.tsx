import { DesktopGift } from '../resources/elements/desktop-gift';

export default <DesktopGift name="AddToDesktopPopup" group="desktop" />;
