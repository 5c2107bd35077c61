import {
  mdiAccountCircleOutline,
  mdiArrowDown,
  mdiArrowUp,
  mdiCog,
  mdiContactlessPayment,
  mdiDragHorizontalVariant,
  mdiInformationOutline,
  mdiPencil,
  mdiPlus,
  mdiTicketConfirmationOutline,
  mdiTrashCanOutline,
  mdiWifi,
  mdiWifiOff,
} from './homeGlyphs';
import { createIcon } from './icons/createIcon';
import { blue, green, grey, ink, inkTinted, plain, red } from './icons/tints';
import { colors } from './theme';

// Icons for the home screen's first render, besides those in `icons`.

export const Add = ink(mdiPlus);
export const AddBlack = plain(mdiPlus, colors.darkBlue);
export const Connected = plain(mdiWifi, green);
export const DigitalTravel = ink(mdiContactlessPayment);
export const Drag = ink(mdiDragHorizontalVariant);
export const DragDown = ink(mdiArrowDown);
export const DragUp = ink(mdiArrowUp);
export const Info = plain(mdiInformationOutline, grey);
export const InfoBlueCircle = plain(mdiInformationOutline, blue);
export const NoConnection = plain(mdiWifiOff, red);
export const Pencil = ink(mdiPencil);
export const Settings = inkTinted(mdiCog, 'neutral250');
export const Ticket = ink(mdiTicketConfirmationOutline);
export const TrashRed = createIcon([{ path: mdiTrashCanOutline, color: red }], 'error300');
export const User = plain(mdiAccountCircleOutline, grey);
