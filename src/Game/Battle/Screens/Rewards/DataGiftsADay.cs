namespace Game;

/// <summary>A currency comes only in so many of a day's gifts after battles. All later ones hold something else.</summary>
[Table("Data/GiftsADayData")]
public sealed class DataGiftsADay : ITable
{
    List<(Item Currency, int Gifts)> rows = [];

    void ITable.Load(TableTexts texts) =>
        rows = [.. CSVReader.Read(texts.Main)
            .Select(static row => (row.Read("currency", static cell => new Item(cell)), row.Int("gifts")))];

    /// <param name="taken">How many he had today.</param>
    public List<ItemRangeAndRate> After(int taken, List<ItemRangeAndRate> gifts)
    {
        var (left, sum, before) = (new List<ItemRangeAndRate>(), 0f, 0f);
        foreach (var gift in gifts)
        {
            var share = gift.rate - before;
            before = gift.rate;
            if (!IsOver(gift.itemRange, taken)) left.Add(new(gift.itemRange, sum += share));
        }
        if (left.Count == 0) return gifts;
        foreach (var gift in left) gift.rate /= sum;
        return left;
    }

    public bool IsOver(ItemRange gift, int taken) =>
        rows.Exists(row => (row.Currency.type, row.Currency.id) == (gift.type, gift.id) && taken >= row.Gifts);
}
