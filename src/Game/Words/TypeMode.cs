/*
 * Tells battles apart; unset means `PVEMode`, 0, as `None` is 10.
 */
namespace Game;

/// <summary>The kinds of battles.</summary>
public enum TypeMode
{
    PVEMode, SurvivalMode, TrickMode, PVPMode, TryingHero, Ladder, RaidMode,
    AutoDuelMode, AutoEventRaid, AutoFullTeamBattle, None,
}
