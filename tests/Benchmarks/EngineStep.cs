/// <summary>One logic step of a full field. It is drawn in between: figures that are seen have more to do.</summary>
static class EngineStep
{
    const int Steps = 2000;

    public static double Milliseconds()
    {
        using var field = new Field();
        return Median.Of(Steps, field.Step, field.Draw);
    }

    public static double Bytes()
    {
        using var field = new Field();
        return Garbage.Of(Steps, field.Step, field.Draw);
    }
}
