/*
 * Gathers the machines of three modules into one exported section. Each `design` ties an id to a
 * title and a drawing function, handed over uncalled; no search words are given here. The order of
 * the entries is that of this list and mixes the modules, so a machine's place does not tell where
 * it is drawn.
 */
import { design, section } from '../../../drawing'
import * as site from './building-site'
import * as earth from './earth'
import * as farm from './farm'

/**
 * Ids carry no prefix and match the names of their functions, while titles may differ:
 * `miningTruck` is titled Mining Dump Truck.
 */
export const shapes = section(
  design('tractor', 'Tractor', farm.tractor),
  design('tractorTrailer', 'Tractor + Trailer', farm.tractorTrailer),
  design('excavator', 'Excavator', earth.excavator),
  design('miniDigger', 'Mini Digger', earth.miniDigger),
  design('backhoeLoader', 'Backhoe Loader', earth.backhoeLoader),
  design('bulldozer', 'Bulldozer', earth.bulldozer),
  design('dumpTruck', 'Dump Truck', earth.dumpTruck),
  design('miningTruck', 'Mining Dump Truck', earth.miningTruck),
  design('combineHarvester', 'Combine Harvester', farm.combineHarvester),
  design('forklift', 'Forklift', earth.forklift),
  design('towerCrane', 'Tower Crane', site.towerCrane),
  design('mobileCrane', 'Mobile Crane', site.mobileCrane),
  design('cementMixer', 'Cement Mixer Truck', site.cementMixer),
  design('roadRoller', 'Road Roller', site.roadRoller),
  design('grader', 'Grader', earth.grader),
  design('skidSteer', 'Skid-Steer Loader', earth.skidSteer),
  design('telehandler', 'Telehandler', earth.telehandler),
  design('cherryPicker', 'Cherry Picker', site.cherryPicker),
  design('wheelLoader', 'Wheel Loader', earth.wheelLoader),
  design('snowPlough', 'Snow Plough', farm.snowPlough),
  design('baler', 'Round Baler', farm.baler),
  design('drillRig', 'Drill Rig', site.drillRig),
  design('craneHook', 'Crane Hook', site.craneHook),
  design('jackhammer', 'Jackhammer', site.jackhammer),
)
