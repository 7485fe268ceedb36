namespace Game;

/// What a battle tells its result screen. Times are in seconds.
public abstract record DataWinLose;

/// A lost battle has no stars; a won one up to three.
public sealed record DataWinLosePVE(bool isWin, int numberStar, int playTime, int bestTime) : DataWinLose;

public sealed record DataWinLoseSurvival(int playTime, int bestTime) : DataWinLose;

public sealed record DataWinLoseTrickMode(int round, int bestRound) : DataWinLose;
