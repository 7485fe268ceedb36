namespace Game;

/// A gold coin on the field.
public partial class CoinInGame : Component
{
    sealed class Counter
    {
        public int Coins;
    }

    /// Gold coins that lie around or fly.
    public static ref int count => ref Application.State<Counter>().Coins;

    public int valueCoin;

    public virtual void ThrowCoin(int value) => valueCoin = value;
}

/// A coin of a live event.
public class EventCoinInGame : CoinInGame;
