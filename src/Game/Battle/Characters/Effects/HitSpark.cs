namespace Game;

/// <summary>The overlay of a hit: off until one lands, with the state "Hurt".</summary>
public static class HitSpark
{
    public static void Flash(this Motion? spark)
    {
        if (spark == null) return;
        spark.Object.On = true;
        spark.Play("Hurt");
    }
}
