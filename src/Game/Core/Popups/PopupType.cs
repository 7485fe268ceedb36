namespace Game;

/// The shared windows; the template of each has its name.
public enum PopupType
{
    None, Notification, Info, BigInfo, BuyItem, Language, ScreenShot, BuyTurn, PowerUpVideo, BonusLevelUp, BuyTurnHaveAds, UnlockHero,
}
