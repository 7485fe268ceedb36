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

    /// <summary>The fight that took it was never fought.</summary>
    public void GiveBackTurnLadder(bool isBought)
    {
        ref var turns = ref numTurnBattleLadder;
        if (isBought) turns = ref numTurnBattleLadderBuyOnSeason;
        turns = Math.Min(turns + 1, MostLadderTurns);
        ladderFight = 0;
    }

    /// <summary>No fight in the arena is open any more, and nothing is at stake.</summary>
    public void SettlePVP()
    {
        isPlayingBattlePVP = false;
        goldBet = soulBet = 0;
    }

    /// <summary>"" while the player isn't signed in.</summary>
    public string GetPVPId() =>
        Hub is { dataCreatePlayer: { isLoggedGoogle: true } device } hub ? device.GetHeroId(hub.selectedSlotId) : "";

    public bool IsNamePVPEqualNamePlayer() => namePVP == Name;
}
