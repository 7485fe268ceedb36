using static Game.QuestType;
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Some quests and achievements ask for features that are still to come. They wait until the feature's window is there.</summary>
public static class Coming
{
    public static bool IsThere(QuestType type) => type switch
    {
        BuyBlackMarket => Has(BlackMarket),
        // The same clock counts the minutes for both.
        OnlineNormal => Has(OnlineGift),
        QuestType.WinPVP or PlayPVPOrLadder or PlayPVP or WinPVPNew => Has(TypeWindowInMainMenu.PVP) || Has(Ladder),
        _ => true,
    };

    public static bool IsThere(AchievementType type) => type switch
    {
        AchievementType.BattleTime => Has(TypeWindowInMainMenu.PVP) || Has(Ladder),
        AchievementType.RoadToGlory => Has(TypeWindowInMainMenu.PVP),
        _ => true,
    };

    public static bool Has(TypeWindowInMainMenu window) => Assets.Has<SceneObject>($"UI/{window}");
}
