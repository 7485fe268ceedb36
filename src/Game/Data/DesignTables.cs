namespace Game;

/// <summary>The design tables, each by its class.</summary>
public static class DesignTables
{
    public static T Of<T>() where T : class, ITable =>
        Assets.Get<T>(TableAttribute.PathOf<T>()) ?? throw new FileNotFoundException($"There is no design table {TableAttribute.PathOf<T>()}.");
}
