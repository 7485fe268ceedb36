namespace Game;

/// <summary>
/// Sends letters. They are repeated until the server has answered, even in a later run of the game.
/// If only the answer got lost, the letter's mark keeps it from counting twice.
/// </summary>
public partial class ServerManager
{
    readonly HashSet<Letter> onTheWay = [];

    static Outbox Outbox => Preferences.Keep<Outbox>(Outbox.Key);

    /// <param name="told">Gets the first answer, or that there is none now.</param>
    public void Tell(Letter letter, Action<int>? told = null)
    {
        Outbox.Add(letter);
        Send(letter, told);
    }

    void SendAgain()
    {
        foreach (var letter in Outbox.letters.Except(onTheWay).ToArray()) Send(letter, null);
    }

    void Send(Letter letter, Action<int>? told)
    {
        if (Routes.All.OfType<Route<Answer>>().FirstOrDefault(route => route.Path == letter.path) is not { } route)
        {
            Outbox.letters.Remove(letter);
            return;
        }
        onTheWay.Add(letter);
        Run(Exchange(route, [.. letter.Fields], letter.Shielded, (code, _) =>
        {
            onTheWay.Remove(letter);
            if (code != Answer.Disconnected) Outbox.letters.Remove(letter);
            told?.Invoke(code);
        }));
    }
}
