namespace Game;

/// <summary>A wheel of the trick arena: each slot is a difficulty, and each comes as often as the others.</summary>
public abstract class ControlSpinDifficult : Component
{
    public SpinWheel spin = null!;
    public List<WheelSlot> items = [];

    int indexRandom;

    /// <summary>By slot.</summary>
    protected abstract IReadOnlyList<(TypeLevelMap Type, Colour Colour)> Rows { get; }

    /// <summary>What it says, and in which word.</summary>
    public TypeLevelMap TypeLevelMap => Rows[indexRandom].Type;
    public string Word => WordFor(TypeLevelMap);

    protected abstract string WordFor(TypeLevelMap type);

    protected override void OnStarted()
    {
        for (var i = 0; i < items.Count; i++)
        {
            items[i].txtValue.Text = WordFor(Rows[i].Type);
            items[i].bg.Colour = Rows[i].Colour;
        }
    }

    public void Rotate()
    {
        if (spin.spinning) return;
        indexRandom = RandNumber.Random(0, Rows.Count);
        spin.Rotate(indexRandom);
    }
}

/// <summary>Says how hard the round is.</summary>
public sealed class ControlSpinDifficultMap : ControlSpinDifficult
{
    protected override string WordFor(TypeLevelMap type) => UtilityGame.GetLocalizeTypeLevelMap(type);

    protected override IReadOnlyList<(TypeLevelMap, Colour)> Rows =>
        field ??= ObjectDataManager.Instance.spinDifficultMapData.data.ConvertAll(row => (row.type, row.color));
}

/// <summary>Says what it pays.</summary>
public sealed class ControlSpinDifficultReward : ControlSpinDifficult
{
    protected override string WordFor(TypeLevelMap type) => Localize.Text($"loot_{type}".ToLowerInvariant());

    protected override IReadOnlyList<(TypeLevelMap, Colour)> Rows =>
        field ??= ObjectDataManager.Instance.spinDifficultRewardData.data.ConvertAll(row => (row.type, row.color));
}
