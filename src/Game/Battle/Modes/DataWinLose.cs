namespace Game;

/// <summary>What a battle tells its result screen. Times are in seconds.</summary>
public abstract record DataWinLose;

/// <summary>A lost battle has no stars; a won one up to three.</summary>
public sealed record DataWinLosePVE(bool isWin, int numberStar, int playTime, int bestTime) : DataWinLose
{
    /// <summary>By how many seconds the next star was missed; 0 when there is no other.</summary>
    public int TooSlow;

    /// <summary>The last star was won in its last second.</summary>
    public bool IsJustInTime;

    /// <summary>What the stage pays for all stars.</summary>
    public (int Gold, int Exp) Prize;

    /// <summary>The feature that this victory has opened.</summary>
    public DataUnlock? Opens;
}

public sealed record DataWinLoseSurvival(int playTime, int bestTime) : DataWinLose;

/// <param name="hasLeft">He stands, and has had enough.</param>
public sealed record DataWinLoseTrickMode(int round, int bestRound, bool hasLeft = false) : DataWinLose;

/// <summary>An arena fight, with the player's standing after it.</summary>
public sealed record DataWinLosePVP : DataWinLose
{
    public required bool IsWin;
    public required string Name;
    public required int Level, OldElo, Elo, RewardElo, TotalBattle, WinStreak, StreakReward;
    public required float WinRating;
    public required long EventCoins;
    /// <summary>What a lost bet has cost.</summary>
    public int LostGold, LostSoul;
}

public sealed record DataWinLoseLadder(bool isWin, int points) : DataWinLose;

/// <summary>A duel, with the score between the two. Nobody wins a draw.</summary>
public sealed record DataWinLoseDuel(string idWin, DataPlayerInGamePlay me, DataPlayerInGamePlay friend, int winMe, int winFriend) : DataWinLose;

public sealed record DataWinLoseRaidBot(bool isWin) : DataWinLose;
