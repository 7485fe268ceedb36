namespace Game;

/// <summary>What power-ups give on one stage, as shares, and what they cost in souls.</summary>
public sealed class CSVDataPowerUp
{
    public int levelMap, priceHP, priceDamage, priceDef, priceSpeed;
    public float percentHP, percentDamage, percentDef, percentSpeed;
}
