namespace Game;

/// <summary>What rows tell testers besides.</summary>
public static class TesterNote
{
    public const string IsOff = "Test mode is off. SetCheat switches it on.";

    /// <summary>Whom a row is about. The log keeps it to be copied.</summary>
    public static void Tell(string name, string id)
    {
        if (!Hub.isTest) return;
        var told = $"{name}: {id}";
        Log.Info(told);
        Application.Current.Host.Toast(told);
    }
}
