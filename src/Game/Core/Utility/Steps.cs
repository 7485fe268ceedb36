namespace Game;

public static class Steps
{
    /// <summary>Takes all steps, also after one that fails.</summary>
    public static void InOrder(params ReadOnlySpan<Action> steps)
    {
        foreach (var step in steps)
            try { step(); }
            catch (Exception error) { Log.Exception(error); }
    }
}
