using static Game.QuestType;
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Some quests and achievements ask for features that are still to come. They wait until these are built.</summary>
public static class Coming
{
    static bool HasArena => Built.Has(PVPMainMenu);
    static bool HasFights => HasArena || Built.Has(Ladder);

    public static bool IsThere(QuestType type) => type switch
    {
        BuyBlackMarket => Built.Has(BlackMarket),
        // The same clock counts the minutes for both.
        OnlineNormal => Built.Has(OnlineGift),
        QuestType.WinPVP or PlayPVPOrLadder or PlayPVP or WinPVPNew => HasFights,
        _ => true,
    };

    public static bool IsThere(AchievementType type) => type switch
    {
        AchievementType.BattleTime => HasFights,
        AchievementType.RoadToGlory => HasArena,
        _ => true,
    };
}
