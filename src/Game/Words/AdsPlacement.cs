namespace Game;

/// <summary>Where the game offers a video.</summary>
public enum AdsPlacement { ADS_MAIN, ADS_ENDGAME, ADS_POWERUP, ADS_REVIVE, ADS_LUCKY_WHEEL, ADS_ACCESSORY_FREE }

/// <summary>Where it can lead to the offerwall. The game has two such ways, the menu's bar and the shop.</summary>
public enum OWPlacement { OW_MAIN, OW_SHOP, OW_ENDGAME, OW_POWERUP, OW_REVIVE, OW_LUCKY_WHEEL, OW_ACCESSORY_FREE }
