namespace Game;

/// <summary>What a battle tells its result screen. Times are in seconds.</summary>
public abstract record DataWinLose;

/// <summary>A lost battle has no stars; a won one up to three.</summary>
public sealed record DataWinLosePVE(bool isWin, int numberStar, int playTime, int bestTime) : DataWinLose;

public sealed record DataWinLoseSurvival(int playTime, int bestTime) : DataWinLose;

public sealed record DataWinLoseTrickMode(int round, int bestRound) : DataWinLose;
