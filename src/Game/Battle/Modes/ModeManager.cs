namespace Game;

/// Knows which kind of battle is played or prepared.
public partial class ModeManager : SingletonMonoDontDestroy<ModeManager>
{
    const int ArenaFeature = 6, ArenaLevel = 30;

    public TypeMode CurrentModePlay { get; set; }

    /// As shown to the player.
    public int RequireLevelToUnlockPVP =>
        ObjectDataManager.Instance.unlockData?.dictionaryDataUnlock.GetValueOrDefault(ArenaFeature)?.levelRequired ?? ArenaLevel;

    /// Hero against hero.
    public bool IsFightingMode => CurrentModePlay is TypeMode.PVPMode or TypeMode.Ladder || IsAutoMode;

    /// Both sides play by themselves.
    public bool IsAutoMode => CurrentModePlay is TypeMode.AutoDuelMode or TypeMode.AutoEventRaid or TypeMode.AutoFullTeamBattle;
}
