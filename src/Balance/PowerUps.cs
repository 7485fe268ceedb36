namespace Balance;

/// <summary>Power-ups help as much at all stages. Their price in gems rises with the campaign.</summary>
static class PowerUps
{
    const int Stages = 90;
    const int FirstPrice = 10, LastPrice = 50;
    const double Health = 0.2, Damage = 0.15, Defence = 0.1, Speed = 0.05;

    public static void Write(string folder) => Table.Write($"{folder}/Data/PowerUpsData.csv", Enumerable.Range(0, Stages).Select(Row),
        "levelMap,percentHP,priceHP,percentDamage,priceDamage,percentDef,priceDef,percentSpeed,priceSpeed");

    static Cells Row(int stage)
    {
        var price = FirstPrice + (LastPrice - FirstPrice) * stage / (Stages - 1);
        return [stage, Health, price, Damage, price, Defence, price, Speed, price];
    }
}
