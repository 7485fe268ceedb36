namespace Game;

public static class PrizeText
{
    /// <summary>The text on wheels and boards: how much of what.</summary>
    public static string Of(Item prize) => Localize.Text("amount_of",
        UtilityGame.ConvertKMT(prize.value), ResourcesUtil.GetNameLocalizeFromType(prize.type, prize.id));
}
