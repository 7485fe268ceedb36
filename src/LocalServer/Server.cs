using System.Text;

namespace LocalServer;

/// <summary>
/// Answers the game's questions. It lives in a running game, whose calendar, tables and preferences are its own:
/// one that nobody plays, behind a socket, or the player's, where there is no network.
/// </summary>
public sealed class Server
{
    readonly Dictionary<string, Func<Form, Answer>> answers = [];
    readonly Dictionary<string, Func<string>> texts = [];

    public static Server Now => Application.State<Server>();

    public Server()
    {
        foreach (var type in typeof(Server).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Service))))
            ((Service)Activator.CreateInstance(type)!).Open(this);
    }

    /// <summary>An answer without a code is a good one.</summary>
    public void On<T>(Route<T> route, Func<Form, T> answer) where T : Answer => answers[route.Path] = form =>
    {
        if (route.ForAdmin && !IsAdmin(form[route.PasswordField])) return new() { er = (int)ErrorCode.Server_Error_Pass };
        var mark = form[Letter.MarkField];
        if (Repeats.Has(mark)) return new() { er = Answer.Good };
        var record = answer(form);
        if (record.er == 0) record.er = Answer.Good;
        if (record.er == Answer.Good) Repeats.Note(mark);
        return record;
    };

    /// <summary>Nobody is, where there is no password for it.</summary>
    static bool IsAdmin(string password) => password != "" && password == Config.Instance?.AdminPassword;

    public void On(TextRoute route, Func<string> text) => texts[route.Path] = text;

    /// <summary>What it doesn't know, or can't do, it says at once.</summary>
    public byte[] Tell(string path, Form form) =>
        Encoding.UTF8.GetBytes(texts.TryGetValue(path, out var text) ? text() : Records.Write(Find(path, form)));

    Answer Find(string path, Form form)
    {
        try
        {
            return answers.TryGetValue(path, out var answer) ? answer(form) : new() { er = (int)ErrorCode.Normal_Error };
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return new() { er = (int)ErrorCode.Server_Normal_Error };
        }
    }
}

/// <summary>Some of the routes. Each subclass is found by itself.</summary>
public abstract class Service
{
    public abstract void Open(Server server);
}

/// <summary>What came with a question. A field that is missing is empty.</summary>
public sealed class Form(IEnumerable<KeyValuePair<string, string>> fields)
{
    readonly Dictionary<string, string> fields = new(fields.DistinctBy(field => field.Key));

    public string this[string name] => fields.GetValueOrDefault(name, "");

    public int Number(string name) => int.TryParse(this[name], out var number) ? number : 0;
}
