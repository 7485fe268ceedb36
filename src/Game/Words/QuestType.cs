namespace Game;

/// <summary>What quests ask for. Each is credited where it happens.</summary>
public enum QuestType
{
    None, KillMonster, UpgardeItem, Craft, WatchAds, WinPVP, CompleteAll, PlayRaid, UseSkip, Combine, UseStamina,
    BuyBlackMarket, PlaySurvival, OpenChest, PlayPVPOrLadder, LoginDay, AtkLevel, OnlineNormal, PlayPVE, LevelHero,
    UseGold, UseGem, PlayPVP, WinPVPNew, PlaySurvivalNew, AtkNumber, CompleteDailyQuest,
    OpenChestSilver, OpenChestGold, OpenChestDiamond, OpenChestLegendary,
}
