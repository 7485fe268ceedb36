/// <summary>A fresh game with its first scene, once the first one has loaded what all share.</summary>
static class EngineStart
{
    public static double Milliseconds()
    {
        Field.Start().Dispose();
        return Median.Of(400, () => Field.Start().Dispose());
    }
}
