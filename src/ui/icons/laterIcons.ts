import type { IconNode } from 'lucide';
import Apple from 'lucide/dist/esm/icons/apple.mjs';
import ArrowUpRight from 'lucide/dist/esm/icons/arrow-up-right.mjs';
import Bell from 'lucide/dist/esm/icons/bell.mjs';
import BriefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs';
import Camera from 'lucide/dist/esm/icons/camera.mjs';
import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs';
import Circle from 'lucide/dist/esm/icons/circle.mjs';
import CircleDot from 'lucide/dist/esm/icons/circle-dot.mjs';
import CircleExclamationPoint from 'lucide/dist/esm/icons/circle-exclamation-point.mjs';
import CircleQuestionMark from 'lucide/dist/esm/icons/circle-question-mark.mjs';
import ClipboardList from 'lucide/dist/esm/icons/clipboard-list.mjs';
import Clock from 'lucide/dist/esm/icons/clock.mjs';
import Cloud from 'lucide/dist/esm/icons/cloud.mjs';
import CloudCheck from 'lucide/dist/esm/icons/cloud-check.mjs';
import CloudDrizzle from 'lucide/dist/esm/icons/cloud-drizzle.mjs';
import CloudExclamationPoint from 'lucide/dist/esm/icons/cloud-exclamation-point.mjs';
import CloudFog from 'lucide/dist/esm/icons/cloud-fog.mjs';
import CloudLightning from 'lucide/dist/esm/icons/cloud-lightning.mjs';
import CloudRain from 'lucide/dist/esm/icons/cloud-rain.mjs';
import CloudSnow from 'lucide/dist/esm/icons/cloud-snow.mjs';
import CloudSun from 'lucide/dist/esm/icons/cloud-sun.mjs';
import Coffee from 'lucide/dist/esm/icons/coffee.mjs';
import Copy from 'lucide/dist/esm/icons/copy.mjs';
import Dumbbell from 'lucide/dist/esm/icons/dumbbell.mjs';
import Eye from 'lucide/dist/esm/icons/eye.mjs';
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs';
import FaceSlightlyFrowning from 'lucide/dist/esm/icons/face-slightly-frowning.mjs';
import FileText from 'lucide/dist/esm/icons/file-text.mjs';
import Files from 'lucide/dist/esm/icons/files.mjs';
import Flower2 from 'lucide/dist/esm/icons/flower-2.mjs';
import Gem from 'lucide/dist/esm/icons/gem.mjs';
import Gift from 'lucide/dist/esm/icons/gift.mjs';
import Glasses from 'lucide/dist/esm/icons/glasses.mjs';
import Globe from 'lucide/dist/esm/icons/globe.mjs';
import Heart from 'lucide/dist/esm/icons/heart.mjs';
import Image from 'lucide/dist/esm/icons/image.mjs';
import Images from 'lucide/dist/esm/icons/images.mjs';
import Inbox from 'lucide/dist/esm/icons/inbox.mjs';
import Info from 'lucide/dist/esm/icons/info.mjs';
import Languages from 'lucide/dist/esm/icons/languages.mjs';
import LayoutGrid from 'lucide/dist/esm/icons/layout-grid.mjs';
import Leaf from 'lucide/dist/esm/icons/leaf.mjs';
import Link from 'lucide/dist/esm/icons/link.mjs';
import Lock from 'lucide/dist/esm/icons/lock.mjs';
import LogOut from 'lucide/dist/esm/icons/log-out.mjs';
import Luggage from 'lucide/dist/esm/icons/luggage.mjs';
import Mail from 'lucide/dist/esm/icons/mail.mjs';
import Menu from 'lucide/dist/esm/icons/menu.mjs';
import MessageCircle from 'lucide/dist/esm/icons/message-circle.mjs';
import Minus from 'lucide/dist/esm/icons/minus.mjs';
import PartyPopper from 'lucide/dist/esm/icons/party-popper.mjs';
import Pencil from 'lucide/dist/esm/icons/pencil.mjs';
import PerfumeBottle from 'lucide/dist/esm/icons/perfume-bottle.mjs';
import PersonHeight from 'lucide/dist/esm/icons/person-height.mjs';
import Pointer from 'lucide/dist/esm/icons/pointer.mjs';
import RefreshCcw from 'lucide/dist/esm/icons/refresh-ccw.mjs';
import RefreshCw from 'lucide/dist/esm/icons/refresh-cw.mjs';
import Ruler from 'lucide/dist/esm/icons/ruler.mjs';
import Search from 'lucide/dist/esm/icons/search.mjs';
import SendHorizontal from 'lucide/dist/esm/icons/send-horizontal.mjs';
import Settings from 'lucide/dist/esm/icons/settings.mjs';
import Share from 'lucide/dist/esm/icons/share.mjs';
import ShieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import Shirt from 'lucide/dist/esm/icons/shirt.mjs';
import SlidersHorizontal from 'lucide/dist/esm/icons/sliders-horizontal.mjs';
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs';
import Snowflake from 'lucide/dist/esm/icons/snowflake.mjs';
import SportShoe from 'lucide/dist/esm/icons/sport-shoe.mjs';
import Square from 'lucide/dist/esm/icons/square.mjs';
import SquareCheck from 'lucide/dist/esm/icons/square-check.mjs';
import Star from 'lucide/dist/esm/icons/star.mjs';
import Sun from 'lucide/dist/esm/icons/sun.mjs';
import SwatchBook from 'lucide/dist/esm/icons/swatch-book.mjs';
import Tag from 'lucide/dist/esm/icons/tag.mjs';
import ThumbsDown from 'lucide/dist/esm/icons/thumbs-down.mjs';
import ThumbsUp from 'lucide/dist/esm/icons/thumbs-up.mjs';
import TicketPercent from 'lucide/dist/esm/icons/ticket-percent.mjs';
import Trash from 'lucide/dist/esm/icons/trash.mjs';
import TrendingUp from 'lucide/dist/esm/icons/trending-up.mjs';
import TriangleExclamationPoint from 'lucide/dist/esm/icons/triangle-exclamation-point.mjs';
import { ownIcon } from './ownIcon';

const smallHanger = ['M11 7.6V6.8A1.9 1.9 0 1 0 9 4.9', 'M13.5 17.5H4.2a1.6 1.6 0 0 1-1-2.9L11 8.6l6.4 4.9'];

/** The icons that only later screens show. They are in a file of their own, which loads after the start. */
export const laterIcons = {
  down: ChevronDown,
  arrowUpRight: ArrowUpRight,
  minus: Minus,
  menu: Menu,
  settings: Settings,
  search: Search,
  filter: SlidersHorizontal,
  grid: LayoutGrid,
  pointer: Pointer,
  link: Link,
  share: Share,
  copy: Copy,
  edit: Pencil,
  bin: Trash,
  retake: RefreshCcw,
  checked: SquareCheck,
  unchecked: Square,
  radioOn: CircleDot,
  radioOff: Circle,
  warning: TriangleExclamationPoint,
  notice: CircleExclamationPoint,
  info: Info,
  help: CircleQuestionMark,
  lock: Lock,
  clock: Clock,
  syncing: RefreshCw,
  synced: CloudCheck,
  syncFailed: CloudExclamationPoint,
  trend: TrendingUp,
  webShop: Globe,
  camera: Camera,
  gallery: Images,
  media: Image,
  badSelfie: FaceSlightlyFrowning,
  phone: Smartphone,
  papers: Files,
  heart: Heart,
  dislike: ThumbsDown,
  like: ThumbsUp,
  star: Star,
  everyday: Shirt,
  cafe: Coffee,
  work: BriefcaseBusiness,
  party: PartyPopper,
  sport: Dumbbell,
  vacation: Luggage,
  sunny: Sun,
  fair: CloudSun,
  cloudy: Cloud,
  showers: CloudDrizzle,
  rain: CloudRain,
  snow: CloudSnow,
  storm: CloudLightning,
  fog: CloudFog,
  spring: Flower2,
  summer: Sun,
  autumn: Leaf,
  winter: Snowflake,
  tee: Shirt,
  sneakers: SportShoe,
  glasses: Glasses,
  jewelry: Gem,
  cosmetics: PerfumeBottle,
  palette: SwatchBook,
  measure: Ruler,
  height: PersonHeight,
  chat: MessageCircle,
  send: SendHorizontal,
  bell: Bell,
  email: Mail,
  inbox: Inbox,
  apple: Apple,
  eyeOpen: Eye,
  eyeShut: EyeOff,
  language: Languages,
  signOut: LogOut,
  terms: FileText,
  privacy: ShieldCheck,
  coupon: TicketPercent,
  price: Tag,
  gift: Gift,
  quiz: ClipboardList,
  match: ownIcon(...smallHanger, 'm15.8 18.8 2 2 4-4.2'),
  noMatch: ownIcon(...smallHanger, 'm17 16.6 4.4 4.4M21.4 16.6 17 21'),
  addToWardrobe: ownIcon(...smallHanger, 'M19 15.6v6M16 18.6h6'),
  generateOutfits: ownIcon(
    ...smallHanger,
    'M18.6 14.8c.4 2.4 1.3 3.3 3.6 3.7-2.3.4-3.2 1.3-3.6 3.7-.4-2.4-1.3-3.3-3.6-3.7 2.3-.4 3.2-1.3 3.6-3.7Z',
  ),
  rail: ownIcon('M3 21.5V3.5h18v18', 'M12 3.5v3.7L5.8 12a.8.8 0 0 0 .5 1.4h11.4a.8.8 0 0 0 .5-1.4L12 7.2'),
  dress: ownIcon(
    'M9 2.5v3L7.8 9 9 12 5 20.6c2.1.9 4.5 1.4 7 1.4s4.9-.5 7-1.4L15 12l1.2-3L15 5.5v-3',
    'M9 5.5c1.5 1.7 4.5 1.7 6 0',
    'M9 12h6',
  ),
  skirt: ownIcon(
    'M8 3h8v3.4H8Z',
    'M8 6.4 4.4 19.6c2.3 1 4.9 1.4 7.6 1.4s5.3-.4 7.6-1.4L16 6.4',
    'm10.4 10-1.2 7M13.6 10l1.2 7',
  ),
  trousers: ownIcon('M7 2.5h10l2 19h-5L12 9.5l-2 12H5Z', 'M6.7 6h10.6'),
  blouse: ownIcon(
    'M9 3 5.4 4.4 2.6 13.2l3 1L7 10.6V21h10V10.6l1.4 3.6 3-1-2.8-8.8L15 3',
    'M9 3c.2 2 1.3 3.8 3 5 1.7-1.2 2.8-3 3-5',
    'M12 8v13',
  ),
  coat: ownIcon(
    'M8.6 2.5 5 4 3.5 15l2.7.5V22h11.6v-6.5l2.7-.5L19 4l-3.6-1.5',
    'm8.6 2.5 3.4 7 3.4-7',
    'M12 9.5V22',
    'M8.6 16h1M14.4 16h1',
  ),
  blazer: ownIcon(
    'M8.6 3 4.8 4.7 3.2 16.4l2.8.5V21h12v-4.1l2.8-.5L19.2 4.7 15.4 3',
    'M8.6 3 7.2 7.6l2 1-.9 1.9 3.7 5 3.7-5-.9-1.9 2-1L15.4 3',
    'M12 15.5V21',
  ),
  heels: ownIcon(
    'M3 17.3c0-1.9 1.1-3.1 3-3.2 5-.2 8.3-3.1 10.8-8.6 1.7.6 3.1 1.8 3.7 3.5.7 2 .5 4.6.5 10h-1.7c0-3-.3-4.8-1.3-5.9-2 3.2-4.4 5.9-7.8 5.9H4.6A1.6 1.6 0 0 1 3 17.3Z',
  ),
  boots: ownIcon('M7 2.5h7.5V13l4.4 1.7a3.2 3.2 0 0 1 2.1 3v3.8H7Z', 'M7 6h7.5', 'M7 18h14'),
  lipstick: ownIcon(
    'M9.3 10.3V5.8L14 2.6v7.7',
    'M8 10.3h7.3v4H8Z',
    'M6.6 14.3h10.1V21a1 1 0 0 1-1 1H7.6a1 1 0 0 1-1-1Z',
  ),
  necklace: ownIcon('M4 2.5C4 10.4 7.4 14.4 12 14.4s8-4 8-11.9', 'M12 14.4v1.7', 'm12 16.1 2.3 2.7L12 22l-2.3-3.2Z'),
  styleFormula: ownIcon(
    'M10.8 10.8H4a6.8 6.8 0 0 1 6.8-6.8Z',
    'M13.2 10.8V4a6.8 6.8 0 0 1 6.8 6.8Z',
    'M13.2 13.2H20a6.8 6.8 0 0 1-6.8 6.8Z',
    'M10.8 13.2V20A6.8 6.8 0 0 1 4 13.2Z',
  ),
  colorWheel: ownIcon(
    'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18Z',
    'M12 8.6a3.4 3.4 0 1 0 0 6.8 3.4 3.4 0 0 0 0-6.8Z',
    'M12 3v5.6M12 15.4V21M3 12h5.6M15.4 12H21',
  ),
  tiltPhone: ownIcon(
    'M9.5 5h5A1.5 1.5 0 0 1 16 6.5v11a1.5 1.5 0 0 1-1.5 1.5h-5A1.5 1.5 0 0 1 8 17.5v-11A1.5 1.5 0 0 1 9.5 5Z',
    'M11.9 16.4h.2',
    'M4.5 15.5c-1.6-2.2-1.6-4.8 0-7',
    'M2.4 8.7l2.1-.2.3 2.1',
    'M19.5 8.5c1.6 2.2 1.6 4.8 0 7',
    'M21.6 15.3l-2.1.2-.3-2.1',
  ),
  google: ownIcon('M20.4 12.2H12', 'M20.4 12.2a8.4 8.4 0 1 1-2.5-6.1'),
} satisfies Record<string, IconNode>;
