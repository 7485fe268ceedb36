/*
 * Keeps the bound list itself, not a copy, so CollectionsValue shows whatever is later added to
 * that list; AddValue and SubValue only log an error, while GetValue throws.
 */
namespace Game;

/// <summary>The costumes of the selected hero. They are granted elsewhere.</summary>
public sealed class UserResourceCollection : UserResource
{
    public List<int> CollectionsValue { get; private set; } = [];

    public override void SetValue(object? valueSet) => CollectionsValue = (List<int>)valueSet!;

    public override void AddValue(int idAdd, long valueAdd) => Refuse();

    public override void SubValue(int idSub, long valueSub) => Refuse();

    public override long GetValue(int id) => throw new NotSupportedException();

    static void Refuse() => Log.Error("This Feature not support for UserResourceCollection");
}
