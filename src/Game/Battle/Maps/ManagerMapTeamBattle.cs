namespace Game;

/// <summary>The arena of heroes who fight by themselves.</summary>
public sealed class ManagerMapTeamBattle : ManagerMapPVP;
