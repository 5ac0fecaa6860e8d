/*
 * Gathers the building drawings of three sibling modules into one section. Each entry ties an id
 * and a title to a drawing function, which is handed over uncalled, so the drawing itself stays in
 * its module.
 */
import { design, section } from '../../../drawing'
import * as homes from './homes'
import * as old from './old'
import * as town from './town'

/**
 * The entries mix the three modules freely, so their order here is independent of where a drawing
 * lives. A new drawing needs its own line, as exporting it from a module does not add it to the
 * section.
 */
export const shapes = section(
  design('cottage', 'Cottage', homes.cottage),
  design('houseTwoStory', 'House (two-storey)', homes.houseTwoStory),
  design('bungalow', 'Bungalow', homes.bungalow),
  design('apartmentBlock', 'Apartment Block', homes.apartmentBlock),
  design('skyscraper', 'Skyscraper', town.skyscraper),
  design('officeBlock', 'Office Block', town.officeBlock),
  design('shopFront', 'Shop Front', town.shopFront),
  design('barn', 'Barn', town.barn),
  design('shed', 'Shed', homes.shed),
  design('garage', 'Garage', homes.garage),
  design('castle', 'Castle', old.castle),
  design('castleTower', 'Castle Tower', old.castleTower),
  design('church', 'Church', town.church),
  design('lighthouse', 'Lighthouse', old.lighthouse),
  design('windmill', 'Windmill', old.windmill),
  design('waterTower', 'Water Tower', town.waterTower),
  design('factory', 'Factory', town.factory),
  design('warehouse', 'Warehouse', town.warehouse),
  design('school', 'School', town.school),
  design('hospital', 'Hospital', town.hospital),
  design('greenhouse', 'Greenhouse', town.greenhouse),
  design('igloo', 'Igloo', homes.igloo),
  design('teepee', 'Teepee', homes.teepee),
  design('logCabin', 'Log Cabin', homes.logCabin),
)
