namespace Game;

/// <summary>What the campaign opens. A star on the row's stage unlocks a feature, the hero's level lets him play it.</summary>
public partial class ModeManager
{
    const int BlackMarket = 0, Accessory = 2, Survival = 4, Arena = 6, Ladder = 7, Raid = 8, Duel = 9;
    public const int Trick = 5;

    public DataUnlock dataUnlockBlackMarket => Row(BlackMarket);
    public DataUnlock dataUnlockAccessory => Row(Accessory);
    public DataUnlock dataUnlockSurvival => Row(Survival);
    public DataUnlock dataUnlockTrickMode => Row(Trick);
    public DataUnlock dataUnlockPVP => Row(Arena);
    public DataUnlock dataUnlockLadder => Row(Ladder);
    public DataUnlock dataUnlockRaid => Row(Raid);
    public DataUnlock dataUnlockDuelMode => Row(Duel);

    // As shown to the player; without a row the second number.
    public int RequireLevelToUnlockAccessory => Level(Accessory, 8);
    public int RequireLevelToUnlockSurvival => Level(Survival, 10);
    public int RequireLevelToUnlockTrickMode => Level(Trick, 22);
    public int RequireLevelToUnlockPVP => Level(Arena, 30);
    public int RequireLevelToUnlockLadder => Level(Ladder, 15);
    public int RequireLevelToUnlockRaid => Level(Raid, 16);
    public int RequireLevelToUnlockDuelMode => Level(Duel, 15);

    public bool CanUnlockBlackMarket => IsWon(BlackMarket);
    public bool CanUnlockAccessory => IsWon(Accessory);
    public bool CanUnlockSurvivalMode => IsWon(Survival);
    public bool CanUnlockTrickMode => IsWon(Trick);
    public bool CanUnlockPVPMode => IsWon(Arena);
    public bool CanUnlockLadder => IsWon(Ladder);
    public bool CanUnlockRaidMode => IsWon(Raid);
    public bool CanUnlockDuelMode => IsWon(Duel);

    public bool CanPlaySurvivalMode => HasLevel(RequireLevelToUnlockSurvival);
    public bool CanPlayTrickMode => HasLevel(RequireLevelToUnlockTrickMode) || Hub.currentDataPlayer is { KnowsTrickRounds: true };
    public bool CanPlayPVPMode => CanUnlockPVPMode && HasLevel(RequireLevelToUnlockPVP);
    public bool CanPlayLadder => CanUnlockLadder && HasLevel(RequireLevelToUnlockLadder);
    public bool CanPlayDuelMode => CanUnlockDuelMode && HasLevel(RequireLevelToUnlockDuelMode);

    /// <summary>A hero who didn't win its stage himself may be too weak for it.</summary>
    public static bool AsksForLevel(int feature) => feature is Survival or Trick or Arena or Ladder or Duel;

    /// <summary>The menu shows a level, yet asks for none.</summary>
    public bool CanPlayRaidMode => true;

    static DataUnlock? Found(int feature) => ObjectDataManager.Instance.unlockData?.dictionaryDataUnlock.GetValueOrDefault(feature);

    static DataUnlock Row(int feature) => Found(feature) ?? new();

    static int Level(int feature, int otherwise) => Found(feature)?.levelRequired ?? otherwise;

    static bool IsWon(int feature) => Row(feature).IsWon;

    static bool HasLevel(int shownLevel) => Hub.HeroLv.IsUnlockRequiredLevel(shownLevel - 1);
}
