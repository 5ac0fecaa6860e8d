// What foam under a satin needs.
import { sectionTexts } from '../localisation'

export const puff = {
  notSatin: 'Not a satin: foam is cut by satin stitches, so fills and lines cannot puff',
  applique: 'An appliqué sews its own sequence and cannot puff',
  imported: 'Imported stitches are sewn as they were made and cannot puff',
  open: 'An open line cannot puff',
  narrow: 'Narrowest part {{lo}} mm: under {{min}} mm the foam tears out from under the satin',
  wideColumn: 'Widest part {{hi}} mm: over {{max}} mm the foam pushes up between the long stitches',
  sharpTurn:
    'Sharp turn ({{worst}}°): the stitches crowd on its inside and cut the foam to crumbs. Round it, or split the column there',
  wideRegion: 'Longest stitch {{longest}} mm: over {{max}} mm the foam pushes up between the stitches',
  sharpPoint_one: '{{count}} sharp point: the foam tears at a point under {{deg}}°. Blunt it',
  sharpPoint_other: '{{count}} sharp points: the foam tears at a point under {{deg}}°. Blunt them',
  smallCounter_one: '{{count}} counter under {{min}} mm across: foam fills it in',
  smallCounter_other: '{{count}} counters under {{min}} mm across: foam fills them in',
  noCaps:
    'A satin area has no column ends to cap: where its stitches end along an edge, foam can show. A satin column caps its ends',
}

export const puffText = sectionTexts('puff', puff)
