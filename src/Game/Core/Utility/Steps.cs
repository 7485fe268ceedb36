namespace Game;

public static class Steps
{
    /// <summary>One that fails leaves the others alone.</summary>
    public static void InOrder(params ReadOnlySpan<Action> steps)
    {
        foreach (var step in steps)
            try { step(); }
            catch (Exception error) { Log.Exception(error); }
    }
}
