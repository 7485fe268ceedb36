using System.Text;

namespace LocalServer;

/// <summary>
/// Answers the game's requests. It uses calendar, tables and preferences of a running game:
/// one that nobody plays, behind a socket; or the player's own, where no socket can be opened.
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

    /// <summary>An answer without a result code counts as a success.</summary>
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

    /// <summary>Without a password in the environment nobody is.</summary>
    static bool IsAdmin(string password) => password != "" && password == Config.Instance?.AdminPassword;

    public void On(TextRoute route, Func<string> text) => texts[route.Path] = text;

    /// <summary>Unknown requests, and those that fail, get an answer, too.</summary>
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

/// <summary>The answers to some routes. All subclasses are found by themselves.</summary>
public abstract class Service
{
    public abstract void Open(Server server);
}

/// <summary>The fields of a request. A missing one reads as "".</summary>
public sealed class Form(IEnumerable<KeyValuePair<string, string>> fields)
{
    readonly Dictionary<string, string> fields = new(fields.DistinctBy(field => field.Key));

    public string this[string name] => fields.GetValueOrDefault(name, "");

    public int Number(string name) => int.TryParse(this[name], out var number) ? number : 0;
}
