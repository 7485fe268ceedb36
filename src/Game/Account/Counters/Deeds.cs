namespace Game;

/// <summary>Tells quests, and all other lists of tasks, what the player has done.</summary>
public static class Deeds
{
    sealed class Listener
    {
        public Action<QuestType, int, int>? Hears;
    }

    public static void Hear(Action<QuestType, int, int> listener) => Application.State<Listener>().Hears = listener;

    /// <param name="target">Which monster, which chest, or how rare a treasure.</param>
    public static void Tell(QuestType type, int amount, int target = 0) =>
        Application.State<Listener>().Hears?.Invoke(type, amount, target);
}
