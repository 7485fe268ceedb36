namespace Game;

/// <summary>Something that the game's one-second clock does every so many seconds; -1 is every second, 0 never.</summary>
public sealed record ActionRepeatTimeOnGame(int timeRepeat, Action action)
{
    public bool IsDue(int time) => timeRepeat == -1 || timeRepeat > 0 && time % timeRepeat == 0;
}
