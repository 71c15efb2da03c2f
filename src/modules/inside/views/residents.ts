import { OrgResident } from './OrgResident';

// The kinds of residents: their speed, their sex and their pictures.

export class ResidentFarmer extends OrgResident {
  override MOVESPEED = 24;
  override SEX = 1;
  override PICFRONT = 'resident1';
  override PICBACK = 'resident_1_1';
}

export class ResidentOldMan extends OrgResident {
  override MOVESPEED = 10;
  override SEX = 2;
  override PICFRONT = 'resident2';
  override PICBACK = 'resident_2_1';
}

export class ResidentLady extends OrgResident {
  override MOVESPEED = 17;
  override SEX = 2;
  override PICFRONT = 'resident3';
  override PICBACK = 'resident_3_1';
}

export class ResidentVillageWomen extends OrgResident {
  override MOVESPEED = 24;
  override SEX = 2;
  override PICFRONT = 'resident4';
  override PICBACK = 'resident_4_1';
}

export class ResidentCommander extends OrgResident {
  override MOVESPEED = 18;
  override SEX = 1;
  override PICFRONT = 'resident5';
  override PICBACK = 'resident_5_1';
}

export class ResidentSoldier extends OrgResident {
  override MOVESPEED = 20;
  override SEX = 1;
  override PICFRONT = 'resident6';
  override PICBACK = 'resident_6_1';
}

export class ResidentScholar extends OrgResident {
  override MOVESPEED = 16;
  override SEX = 1;
  override PICFRONT = 'resident7';
  override PICBACK = 'resident_7_1';
}

export class ResidentDealer extends OrgResident {
  override MOVESPEED = 18;
  override SEX = 1;
  override PICFRONT = 'resident8';
  override PICBACK = 'resident_8_1';
}

export class ResidentCarter extends OrgResident {
  override MOVESPEED = 15;
  override SEX = 1;
  override PICFRONT = 'resident9';
  override PICBACK = 'resident_9_1';
}

export class ResidentBeauty extends OrgResident {
  override MOVESPEED = 20;
  override SEX = 2;
  override PICFRONT = 'resident10';
  override PICBACK = 'resident_10_1';
}

export class ResidentOfficial extends OrgResident {
  override MOVESPEED = 16;
  override SEX = 1;
  override PICFRONT = 'resident11';
  override PICBACK = 'resident_11_1';
}
