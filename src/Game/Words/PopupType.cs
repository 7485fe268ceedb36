namespace Game;

/// <summary>The shared windows; the template of each has its name.</summary>
public enum PopupType
{
    None, Notification, Info, BigInfo, BuyItem, Language, ScreenShot, BuyTurn, PowerUpVideo, BonusLevelUp, BuyTurnHaveAds,
    UnlockHero, Postcard, ProfileName, BestDays, Letters, FetchCopy, CopyFolder, LandEnd, Reborn, ChangeHeroes, HeroesBefore,
}
