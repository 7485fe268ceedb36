namespace Game;

/// <summary>A base and a step, or a lower and an upper end.</summary>
public class ValueDuo
{
    public int firstValue, secondValue;

    public ValueDuo() { }

    public ValueDuo(int firstValue, int secondValue) => (this.firstValue, this.secondValue) = (firstValue, secondValue);

    /// <summary>base~step.</summary>
    internal ValueDuo(string text)
    {
        var fields = new TextFields(text, '~');
        (firstValue, secondValue) = (fields.Number(), fields.Number());
    }

    internal int At(int level) => (int)Math.Clamp(firstValue + (long)level * secondValue, int.MinValue, int.MaxValue);
}

/// <summary>A reward whose amount lies in a range, or grows with a level.</summary>
public class ItemRange : ItemBase
{
    public ValueDuo valueRange = new();

    public ItemRange() => id = -1;

    /// <summary>kind:id:first, with or without :second.</summary>
    public ItemRange(string itemData)
    {
        var fields = new TextFields(itemData);
        type = fields.Name<TypeResources>();
        id = fields.NumberOrName<TypeResourcesValue>();
        valueRange = new(fields.Number(), fields.More ? fields.Number() : 0);
    }

    public Item GetValueGrowUp(int multi) => new(type, id, valueRange.At(multi));

    /// <summary>Draws an amount from first to second, both included. Without a second it is the first.</summary>
    public Item GetValueRange() =>
        new(type, id, RandNumber.Random(valueRange.firstValue, Math.Max(valueRange.firstValue, valueRange.secondValue) + 1));
}

public class ItemRangeAndRate
{
    public ItemRange itemRange;
    public float rate;

    ItemRangeAndRate() : this(new(), 0) { }

    public ItemRangeAndRate(ItemRange itemRange, float rate) => (this.itemRange, this.rate) = (itemRange, rate);

    public ItemRangeAndRate(string reward, string rateString, string? increment) :
        this(new($"{reward}:{(string.IsNullOrEmpty(increment) ? "0" : increment)}"), new TextFields(rateString).Real()) { }
}
