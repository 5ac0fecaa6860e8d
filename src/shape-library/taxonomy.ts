// How the library is laid out: its groups and their sections, in the order of the panel.

interface Group {
  readonly id: string
  readonly label: string
  /** Open until the user closes it. */
  readonly isOpen?: true
  readonly sections: Readonly<Record<string, string>>
}

export const GROUPS = [
  {
    id: 'geometry',
    label: 'Geometry',
    isOpen: true,
    sections: {
      basics: 'Basics',
      stars: 'Stars & Bursts',
      angular: 'Angular & Geometric',
      ornaments: 'Ornaments',
    },
  },
  {
    id: 'framesBadges',
    label: 'Frames & Badges',
    sections: {
      frames: 'Frames & Borders',
      badges: 'Badges & Seals',
      banners: 'Banners & Ribbons',
      laurels: 'Laurels & Wreaths',
      callouts: 'Callouts',
      monograms: 'Monograms & Plates',
      logoTemplates: 'Logo Templates',
      emblems: 'Emblems & Crests',
      logoMarks: 'Abstract Logo Marks',
    },
  },
  {
    id: 'bordersPatterns',
    label: 'Borders & Patterns',
    sections: {
      cornerFlourishes: 'Corner Flourishes & Scrolls',
      borderStrips: 'Border Strips',
      dividers: 'Dividers & Flourishes',
      lace: 'Lace & Doilies',
      repeatMotifs: 'Repeat Motifs',
    },
  },
  {
    id: 'animals',
    label: 'Animals',
    sections: {
      pets: 'Pets',
      dogs: 'Dogs',
      cats: 'Cats',
      horses: 'Horses & Equestrian',
      farm: 'Farm Animals',
      woodland: 'Woodland Animals',
      zoo: 'Zoo & Safari',
      polar: 'Polar & Mountain',
      australia: 'Australia & Rainforest',
      reptiles: 'Reptiles & Amphibians',
      dinosaurs: 'Dinosaurs & Prehistoric',
      pawPrints: 'Paw Prints & Tracks',
    },
  },
  {
    id: 'birdsBugs',
    label: 'Birds & Bugs',
    sections: {
      birds: 'Birds',
      birdsOfPrey: 'Birds of Prey & Owls',
      waterBirds: 'Water & Sea Birds',
      tropicalBirds: 'Tropical & Exotic Birds',
      insects: 'Insects',
      butterflies: 'Butterflies & Moths',
      bees: 'Bees & Honey',
    },
  },
  {
    id: 'ocean',
    label: 'Ocean & Nautical',
    sections: {
      sealife: 'Sea-Life',
      fish: 'Fish',
      whales: 'Whales, Dolphins & Seals',
      shells: 'Shells, Coral & Starfish',
      nautical: 'Nautical',
      mermaids: 'Mermaids & Under the Sea',
    },
  },
  {
    id: 'nature',
    label: 'Plants & Garden',
    sections: {
      flowers: 'Flowers & Leaves',
      bouquets: 'Bouquets & Arrangements',
      foliage: 'Leaves & Foliage',
      trees: 'Trees',
      cacti: 'Cacti & Succulents',
      mushrooms: 'Mushrooms & Woodland Plants',
      floralCorners: 'Floral Corners & Garlands',
      garden: 'Garden',
    },
  },
  {
    id: 'food',
    label: 'Food & Drink',
    sections: {
      fruit: 'Fruit',
      vegetables: 'Vegetables',
      baking: 'Baking & Desserts',
      coffeeTea: 'Coffee & Tea',
      drinks: 'Drinks & Cocktails',
      fastFood: 'Fast Food & Snacks',
      kitchen: 'Kitchen & Cooking',
    },
  },
  {
    id: 'people',
    label: 'People & Characters',
    sections: {
      faceparts: 'Face Parts',
      monsters: 'Monsters',
      peopleFamilies: 'People & Families',
      children: 'Children',
      baby: 'Baby',
      spooky: 'Spooky',
      spiritual: 'Spiritual',
    },
  },
  {
    id: 'objects',
    label: 'Objects',
    sections: {
      tools: 'Tools',
      machinery: 'Plant & Machinery',
      transport: 'Transport',
      buildings: 'Buildings',
      home: 'Home & Interiors',
      trades: 'Trades & Professions',
      business: 'Business & Office',
      technology: 'Technology & Gaming',
      travel: 'Travel & Landmarks',
      hobbies: 'Hobbies',
      symbols: 'Symbols & Icons',
      arrows: 'Arrows & Pointers',
    },
  },
  {
    id: 'sportsOutdoors',
    label: 'Sports & Outdoors',
    sections: {
      sports: 'Sports & Awards',
      ballSports: 'Ball Sports',
      outdoors: 'Outdoor & Camping',
      fitness: 'Fitness & Gym',
      winterSports: 'Winter Sports',
      waterSports: 'Water Sports',
      motorsport: 'Motorsport & Cycling',
      martialArts: 'Martial Arts & Boxing',
    },
  },
  {
    id: 'musicArts',
    label: 'Music, Arts & Crafts',
    sections: {
      instruments: 'Musical Instruments',
      musicSymbols: 'Music Symbols',
      sewing: 'Sewing & Embroidery',
      artsCrafts: 'Arts & Crafts',
      photography: 'Photography & Film',
      theatre: 'Theatre & Dance',
    },
  },
  {
    id: 'fantasy',
    label: 'Fantasy & Adventure',
    sections: {
      dragons: 'Dragons & Mythical Beasts',
      unicorns: 'Unicorns & Fairies',
      medieval: 'Medieval & Knights',
      pirates: 'Pirates',
      space: 'Space & Astronauts',
      wizards: 'Wizards & Magic',
    },
  },
  {
    id: 'symbolsCulture',
    label: 'Symbols & Culture',
    sections: {
      zodiac: 'Zodiac & Astrology',
      celtic: 'Celtic & Knotwork',
      tattoo: 'Tattoo Flash',
      mandalas: 'Mandalas & Sacred Geometry',
      western: 'Western & Cowboy',
      peaceHands: 'Peace & Hands',
    },
  },
  {
    id: 'seasons',
    label: 'Seasons',
    sections: {
      spring: 'Spring',
      summer: 'Summer',
      autumn: 'Autumn',
      winter: 'Winter',
    },
  },
  {
    id: 'holidays',
    label: 'Holidays & Celebrations',
    sections: {
      newYear: 'New Year',
      lunarNewYear: 'Lunar New Year',
      valentine: 'Valentine',
      stPatricks: "St Patrick's Day",
      easter: 'Easter',
      eid: 'Eid & Ramadan',
      parentsDay: "Mother's & Father's Day",
      graduation: 'Graduation & School',
      patriotic: 'Patriotic & Independence',
      halloween: 'Halloween',
      dayOfTheDead: 'Day of the Dead',
      diwali: 'Diwali',
      thanksgiving: 'Thanksgiving',
      hanukkah: 'Hanukkah',
      christmas: 'Christmas',
      birthday: 'Birthday & Party',
      wedding: 'Wedding & Engagement',
    },
  },
] as const satisfies readonly Group[]

type Groups = { readonly [G in (typeof GROUPS)[number] as G['id']]: G['sections'] }

export type GroupId = keyof Groups
export type SectionsOf<Group extends GroupId> = { [G in Group]: keyof Groups[G] }[Group]
export type SectionId = SectionsOf<GroupId>
