namespace Game;

/// <summary>A service with small tasks of others, for which the player gets gems.</summary>
public interface IOfferwall
{
    /// <summary>It has something to do now.</summary>
    bool Ready { get; }

    /// <summary>Its name for whom it counts. Some know a player at each of his computers by another one.</summary>
    string Player => "";

    /// <param name="place">The service's name for the place that asked.</param>
    /// <param name="closed">The player is back.</param>
    void Show(string place, Action closed);

    /// <param name="told">Hears what was earned since the last answer, and in all.</param>
    /// <param name="failed">Hears why there is no answer.</param>
    void AskCredits(Action<int, int> told, Action<string> failed);
}
