namespace Game;

public partial class DataPlayer
{
    const int MostLadderTurns = 9999;

    public int EloWeek { get => eloWeek; set => eloWeek = Math.Max(value, 0); }
    public int EloLifeTime { get => eloLifeTime; set => eloLifeTime = Math.Max(value, 0); }

    public int BattleCount => battleWin + battleLose + battleQuit;
    public float WinRating => BattleCount < 1 ? 0.5f : (float)battleWin / BattleCount;

    public int NumberTurnLadderAvailable => numTurnBattleLadder + numTurnBattleLadderBuyOnSeason;

    /// <summary>Free turns go first.</summary>
    public void SubTurnLadder()
    {
        ref var turns = ref numTurnBattleLadder;
        if (turns < 1) turns = ref numTurnBattleLadderBuyOnSeason;
        turns = Math.Clamp(turns - 1, 0, MostLadderTurns);
    }

    /// <summary>"" while the player isn't signed in.</summary>
    public string GetPVPId() =>
        Hub is { dataCreatePlayer: { isLoggedGoogle: true } device } hub ? device.GetSocialId() + hub.selectedSlotId : "";

    public bool IsNamePVPEqualNamePlayer() => namePVP == Name;
}
