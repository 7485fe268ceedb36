/// What the game's content keeps to. A breach would otherwise show much later, far from its cause.
public abstract class ContentRule
{
    /// One line for each breach.
    public abstract IEnumerable<string> Breaches();

    protected static ObjectDataManager Data => ObjectDataManager.Instance;

    protected static IEnumerable<string> Unless(bool kept, string breach) => kept ? [] : [breach];
}
