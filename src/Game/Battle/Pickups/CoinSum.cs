namespace Game;

/// <summary>Coins of one kind that are taken together show one growing number: theirs would lie upon each other.</summary>
sealed class CoinSum
{
    const float Together = 0.3f;

    CoinInGame? first;
    double since;
    int sum;

    public void Add(CoinInGame coin)
    {
        if (first?.GetType() != coin.GetType() || Clock.Game - since > Together) (first, since, sum) = (coin, Clock.Game, 0);
        sum += coin.valueCoin;
        if (coin == first) return;
        first.text?.Text = $"+{sum}";
        coin.text?.Text = "";
    }
}
