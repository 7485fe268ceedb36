namespace Game;

/// The kinds of battles.
public enum TypeMode
{
    PVEMode, SurvivalMode, TrickMode, PVPMode, TryingHero, Ladder, RaidMode,
    AutoDuelMode, AutoEventRaid, AutoFullTeamBattle, None,
}
