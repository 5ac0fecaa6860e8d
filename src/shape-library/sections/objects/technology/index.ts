/*
 * Gathers the technology drawings into one section. The device, gaming, machine and network
 * modules supply the drawing functions, and this list gives each an id, a display name and search
 * words separated by commas. At the end come line art and badges, which have no drawing function
 * of their own: they name an earlier entry by its id and are derived from that. The ids therefore
 * link entries to each other, besides naming them.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as devices from './devices'
import * as gaming from './gaming'
import * as machines from './machines'
import * as network from './network'

/**
 * `lineArt` and `badge` take the id of their source as a plain string, so the compiler may not
 * notice a slip: renaming `tecFloppy`, `tecGamepad` or `tecCloudUpload` means changing the derived
 * entries below as well. Those sources are listed before the entries that use them. The scale of a
 * badge sets how large the drawing is within its frame, 0.7 for the game pad and 0.64 for the
 * floppy disk in its square one. Entries with `Geo` in their id also carry `geometric` in both
 * name and search words; a new one should follow suit to be found with the rest.
 */
export const shapes = section(
  design(
    'tecGamepad',
    'Game pad with twin grips',
    'game pad, controller, gaming, video game, console',
    gaming.gamepad,
  ),
  design(
    'tecWebcamClip',
    'Webcam on its folding clip',
    'webcam, web camera, video call, monitor, technology',
    devices.webcam,
  ),
  design(
    'tecJoystick',
    'Joystick on its base with a fire button',
    'joystick, retro gaming, arcade, controller, video game',
    gaming.joystick,
  ),
  design(
    'tecHeadset',
    'Gaming headset with its boom mic',
    'headset, gaming headset, microphone, headphones, gamer',
    gaming.headset,
  ),
  design(
    'tecArcadeCabinet',
    'Arcade cabinet with its control deck',
    'arcade cabinet, arcade machine, retro gaming, video game, joystick',
    gaming.arcadeCabinet,
  ),
  design(
    'tecSmartphone',
    'Smartphone with a plain screen',
    'smartphone, mobile phone, cell phone, phone, technology',
    devices.smartphone,
  ),
  design(
    'tecTablet',
    'Tablet with its stylus',
    'tablet, touch screen, stylus, device, technology',
    devices.tablet,
  ),
  design(
    'tecRetroComputer',
    'Retro computer with its monitor and keyboard',
    'retro computer, home computer, monitor, keyboard, vintage tech',
    machines.retroComputer,
  ),
  design(
    'tecKeyboard',
    'Computer keyboard on its cable',
    'keyboard, computer keyboard, typing, keys, technology',
    machines.keyboard,
  ),
  design(
    'tecPrinter',
    'Desktop printer printing a page',
    'printer, printing, office printer, page, technology',
    machines.printer,
  ),
  design(
    'tecRouter',
    'Wireless router with three aerials',
    'router, wireless, internet, network, aerials',
    network.router,
  ),
  design(
    'tecSatelliteDish',
    'Satellite dish on its wall bracket',
    'satellite dish, antenna, broadcast, signal, television',
    network.satelliteDish,
  ),
  design(
    'tecRobotArm',
    'Industrial robot arm with its gripper',
    'robot arm, robotics, automation, industrial robot, gripper',
    machines.robotArm,
  ),
  design(
    'tecVrHeadset',
    'VR headset with its strap',
    'vr headset, virtual reality, goggles, gaming, technology',
    devices.vrHeadset,
  ),
  design(
    'tecSmartwatch',
    'Smartwatch with its strap',
    'smartwatch, wearable, watch, fitness tracker, technology',
    devices.smartwatch,
  ),
  design(
    'tecUsbStick',
    'Memory stick with its cap off',
    'memory stick, flash drive, thumb drive, storage, technology',
    devices.memoryStick,
  ),
  design('tecFloppy', 'Floppy disk', 'floppy disk, diskette, save, retro, storage', devices.floppy),
  design(
    'tecCloudUpload',
    'Cloud with an upload arrow',
    'cloud, upload, cloud storage, internet, arrow',
    network.cloudUpload,
  ),
  design(
    'tecCircuit',
    'Circuit traces with round pads',
    'circuit, circuit board, traces, electronics, technology',
    network.circuit,
  ),
  design(
    'tecGeoSignal',
    'Signal arcs (geometric)',
    'signal, wireless, broadcast, connection, geometric',
    network.signal,
  ),
  design(
    'tecGeoBattery',
    'Battery with charge bars (geometric)',
    'battery, charge, power, energy, geometric',
    machines.battery,
  ),
  design(
    'tecGeoD20',
    'Twenty-sided game die (geometric)',
    'twenty sided die, d20, dice, tabletop game, geometric',
    gaming.d20,
  ),
  design(
    'tecGeoPixelHeart',
    'Pixel heart (geometric)',
    'pixel heart, pixel art, retro gaming, heart, geometric',
    gaming.pixelHeart,
  ),
  design(
    'tecGeoPower',
    'Power symbol (geometric)',
    'power symbol, power button, on off, standby, geometric',
    machines.power,
  ),
  design(
    'tecGeoMonitor',
    'Monitor on its stand (geometric)',
    'monitor, computer screen, display, desktop, geometric',
    machines.monitor,
  ),
  lineArt('tecFloppyLine', 'Floppy disk (line art)', 'tecFloppy'),
  lineArt('tecGamepadLine', 'Game pad with twin grips (line art)', 'tecGamepad'),
  lineArt('tecCloudUploadLine', 'Cloud with an upload arrow (line art)', 'tecCloudUpload'),
  badge('tecGamepadBadge', 'Game pad circle badge', 'tecGamepad', { scale: 0.7 }),
  badge('tecFloppyBadge', 'Floppy disk square badge', 'tecFloppy', { frame: 'square', scale: 0.64 }),
)
