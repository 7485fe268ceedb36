namespace Game;

/// <summary>An action that the game's clock repeats. Seconds from one time to the next; -1 is every second, 0 never.</summary>
public sealed record ActionRepeatTimeOnGame(int timeRepeat, Action action)
{
    public bool IsDue(int time) => timeRepeat == -1 || timeRepeat > 0 && time % timeRepeat == 0;
}
