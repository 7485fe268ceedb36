/// <summary>What the game's content keeps to. A breach would otherwise show much later, far from its cause.</summary>
public abstract class ContentRule
{
    /// <summary>One line for each breach.</summary>
    public abstract IEnumerable<string> Breaches();

    protected static ObjectDataManager Data => ObjectDataManager.Instance;

    protected static IEnumerable<string> Unless(bool kept, string breach) => kept ? [] : [breach];
}
