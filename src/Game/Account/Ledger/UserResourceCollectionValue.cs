/*
 * Changes the totals of power-ups in the lists that SetValue binds, where a power-up's id is its
 * index in the list of the current mode.
 */
namespace Game;

/// <summary>The power-ups that the player has, by mode of play. Modes without a list use the campaign's.</summary>
public sealed class UserResourceCollectionValue : UserResource
{
    Dictionary<TypeMode, List<DataPowerUp>> powerUpDict = [];

    public override void SetValue(object? valueSet)
    {
        powerUpDict = (Dictionary<TypeMode, List<DataPowerUp>>)valueSet!;
        // A shorter list is filled up in place, so that each index into listNamePowerUp finds an
        // entry.
        foreach (var list in powerUpDict.Values)
            while (list.Count < UtilityGame.listNamePowerUp.Length) list.Add(new());
    }

    public List<DataPowerUp> CollectionsValue =>
        powerUpDict.GetValueOrDefault(ModeManager.Instance.CurrentModePlay)
        ?? powerUpDict.GetValueOrDefault(TypeMode.PVEMode)
        ?? (powerUpDict[TypeMode.PVEMode] = []);

    public override void AddValue(int idAdd, long valueAdd) => Add(CollectionsValue[idAdd], valueAdd);

    public override void SubValue(int idSub, long valueSub) => Add(CollectionsValue[idSub], -valueSub);

    /// <summary>
    /// The mode needs its own list, as nothing falls back here. Listeners get the mode as the id,
    /// once for each power-up.
    /// </summary>
    public void AddAll(TypeMode type, int valueAdd)
    {
        foreach (var powerUp in powerUpDict[type])
        {
            Add(powerUp, valueAdd);
            InvokeEventChange((int)type, valueAdd);
        }
    }

    /// <summary>
    /// Clamped before the cast, so a large gain stops at int.MaxValue instead of wrapping round.
    /// </summary>
    static void Add(DataPowerUp powerUp, long value) => powerUp.total = (int)Math.Clamp(powerUp.total + value, int.MinValue, int.MaxValue);

    public override long GetValue(int id) => throw new NotSupportedException();
}
