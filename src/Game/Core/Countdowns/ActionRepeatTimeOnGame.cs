namespace Game;

/// <summary>Something that the game's one-second clock does every so many seconds.</summary>
public sealed class ActionRepeatTimeOnGame(int timeRepeat, Action? action)
{
    public int timeRepeat = timeRepeat;
    public Action? action = action;
}
