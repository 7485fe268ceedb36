/// <summary>A video pays something, whoever watches it and wherever.</summary>
class VideoGifts : ContentRule
{
    const int Stages = 90;

    /// <summary>
    /// The menu's videos are rolled only at the lowest and the highest level. An empty roll fails
    /// the pattern just as a first gift of 0 does.
    /// </summary>
    public override IEnumerable<string> Breaches() =>
    [
        .. Unless(Data.listDataVideoRewardInGame.Count == Stages, $"{Data.listDataVideoRewardInGame.Count} rows of gifts instead of {Stages}"),
        .. Data.listDataVideoRewardInGame.SelectMany(stage => Of($"stage {stage.level}", stage.itemRangeAndRates)),
        .. Of("a short survival run", Data.survivalVideoRewardData.GetItemRangeAndRates(0)),
        .. Of("the first trick round", Data.trickModeVideoRewardData.GetItemRangeAndRates(1)),
        .. from row in Data.videorewardmainData.listDataVideoRewardMain.Index()
           from level in (int[])[0, UtilityGame.MAX_HERO_LEVEL]
           where row.Item.Roll(level) is not [{ value: > 0 }, ..]
           select $"the menu's video {row.Index + 1} pays nothing on level {level}",
    ];

    /// <summary>
    /// The rates are running totals, so only the last is compared with 1: 0.5, 0.8, 1 passes. The
    /// list must hold at least one gift, as its last entry is read first. A range from 5 to 5 is
    /// refused, because the second value must be greater.
    /// </summary>
    static IEnumerable<string> Of(string place, List<ItemRangeAndRate> gifts) =>
    [
        .. Unless(Math.Abs(gifts[^1].rate - 1) < 0.001f, $"the chances of the gifts after {place} don't add up to 1"),
        .. Unless(gifts.TrueForAll(gift => gift.itemRange.valueRange is { firstValue: > 0 } range && range.firstValue < range.secondValue),
            $"a gift after {place} has no amount"),
    ];
}
