namespace Game;

/// <summary>What a countdown of the main menu is for. `LimitedOffer` has one for each offer, `Event_Other` for each kind that has no name here.</summary>
public enum KeyCountTime
{
    StarterPack, LimitedOffer, OnlineGift, Event_Viral, Event_Ladder, Event_Login, Event_ContinuousSpend,
    Event_Stage, Event_Wheel, Event_Super_Wheel, Event_Almighty_Key, EndOfDay, Event_Exchange,
    Event_LevelChallenges, AdvancePackage, Event_Halloween, Event_SaleShop, Event_Spend, Event_Noel,
    TimeResetFriend, Event_RaidBot, Event_WeekendOffer, Event_GrayGacha, Event_Amazing, Event_Special,
    Event_Limited_Sale, Event_BuyTogether, Event_7ChallengeDays, Event_Dynamic, Event_Puzzle, BlackMarket,
    StarterPackVuvovaz, StarterPackDavove, Event_Sale_Gem, Event_Bonus_Gem, Event_Limited_Shop,
    Event_New_Journey, Event_New_Journey_Page_0, Event_New_Journey_Page_1, Event_New_Journey_Page_2,
    Event_New_Journey_Page_3, Event_New_Journey_Page_4, Event_New_Journey_Page_5, Event_Legendary_Squad, Event_Other,
}
