namespace Game;

/// <summary>Tables are loaded on first use. Where one is missing, the log says so and the answer is nothing.</summary>
public partial class ObjectDataManager
{
    static T Table<T>(ref T? kept, Func<LoadResourceController, T?> load) where T : class
    {
        kept ??= load(LoadResourceController.Instance);
        if (kept == null) Log.Error($"There is no design table {typeof(T).Name}");
        return kept!;
    }
}
