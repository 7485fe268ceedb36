/// A fresh game with its first scene, once the first one has loaded what all share.
static class EngineStart
{
    public static double Milliseconds()
    {
        Field.Start().Dispose();
        return Median.Of(400, () => Field.Start().Dispose());
    }
}
