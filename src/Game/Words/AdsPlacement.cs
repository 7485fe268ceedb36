namespace Game;

/// <summary>Where the game offers a video.</summary>
public enum AdsPlacement { ADS_MAIN, ADS_ENDGAME, ADS_POWERUP, ADS_REVIVE, ADS_LUCKY_WHEEL, ADS_ACCESSORY_FREE }
