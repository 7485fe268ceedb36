/*
 * Finds methods marked with `CommandAttribute` by reflection and runs them from typed lines. `Run`
 * first settles a question left open by the line before, then looks the first word up among the
 * marked methods, and lists commands if none has that name. The first `Call` turns the remaining
 * text into arguments and either refuses, asks or goes on to the second, which finds an owner and
 * invokes the method. An open question is kept in the application's state between lines.
 */
using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>The developer console: a line calls a method by its name, with arguments behind it.</summary>
public static class Commands
{
    /// <summary>
    /// `DeclaredOnly` keeps an inherited command from turning up again under each derived type.
    /// </summary>
    const BindingFlags Any =
        BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const StringSplitOptions Tidy = StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries;
    const string Yes = "yes", No = "no";
    const int Column = 48;

    sealed class Question
    {
        /// <summary>Runs when the next line is a yes.</summary>
        public Action? Sure;
    }

    /// <summary>What the method answers goes to the log. Any other word lists the commands that speak of it, or all.</summary>
    public static void Run(string line)
    {
        var words = line.Split(' ', 2, Tidy);
        if (words.Length == 0) return;
        var question = Application.State<Question>();
        var sure = question.Sure;
        // Cleared before anything runs, so a question lasts for one non-empty line only, and a
        // command run below can leave a new one.
        question.Sure = null;
        if (sure != null && words[0] == Yes) sure();
        else if (sure != null && words[0] == No) Log.Info("All stays as it is.");
        else if (All.FirstOrDefault(command => command.Name.Equals(words[0], StringComparison.OrdinalIgnoreCase)) is { } known)
            Guard.Run(known, words.ElementAtOrDefault(1) ?? "", Call);
        else List(words[0]);
    }

    static void List(string word)
    {
        string[] all = [.. All.Select(Describe).Order(StringComparer.OrdinalIgnoreCase)];
        var fitting = Array.FindAll(all, line => line.Contains(word, StringComparison.OrdinalIgnoreCase));
        Log.Info(string.Join('\n', (fitting.Length > 0 ? fitting : all).Prepend("Commands:")));
    }

    /// <summary>Of the engine and all that is built on it.</summary>
    static IEnumerable<MethodInfo> All =>
        from assembly in AppDomain.CurrentDomain.GetAssemblies()
        let engine = typeof(Commands).Assembly
        where assembly == engine || assembly.GetReferencedAssemblies().Any(name => name.Name == engine.GetName().Name)
        from type in assembly.GetTypes()
        from method in type.GetMethods(Any)
        where method.IsDefined(typeof(CommandAttribute))
        select method;

    static CommandAttribute Note(MethodInfo command) => command.GetCustomAttribute<CommandAttribute>()!;

    static string Describe(MethodInfo command)
    {
        var form = string.Join(' ', command.GetParameters().Select(p => p.HasDefaultValue ? $"[{p.Name}]" : $"<{p.Name}>").Prepend(command.Name));
        return Note(command).Does is { Length: > 0 } does ? $"{form,-Column}  {does}" : form;
    }

    static void Call(MethodInfo command, string text)
    {
        // With two parameters, "a b c d" gives "a" and "b c d", so a last text argument may hold
        // spaces.
        var parameters = command.GetParameters();
        // The last one takes the rest of the line.
        var words = text.Split(' ', Math.Max(1, parameters.Length), Tidy);
        if (words.Length < parameters.Count(p => !p.HasDefaultValue))
        {
            Log.Info(Describe(command));
            return;
        }
        // Words are converted before the question is asked, so one that can't be read fails here
        // and not after the yes. Parameters without a word take their defaults.
        var arguments = parameters.Select((p, i) => i < words.Length ? Read(words[i], p.ParameterType) : p.DefaultValue).ToArray();
        var note = Note(command);
        if (note.Obstacle != "") Log.Info($"{command.Name}: {note.Obstacle}");
        else if (!note.Asks) Call(command, arguments);
        else
        {
            Log.Info($"{$"{command.Name} {text}".TrimEnd()}: {note.Does}. Are you sure, {Yes} or {No}?");
            // Keeps the converted arguments and leads to the other `Call`, so a yes doesn't ask
            // again.
            Application.State<Question>().Sure = () => Guard.Run(command, arguments, Call);
        }
    }

    static void Call(MethodInfo command, object?[] arguments)
    {
        try
        {
            var owner = command.IsStatic ? null : OwnerOf(command.DeclaringType!);
            // Without `DoNotWrapExceptions` a `NotHereException` would arrive inside a
            // `TargetInvocationException` and miss the catch below.
            var answer = command.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            if (answer is IEnumerator<Wait> steps) owner!.Run(steps);
            else if (answer != null) Log.Info(Convert.ToString(answer, CultureInfo.InvariantCulture)!);
        }
        catch (NotHereException missing) { Log.Info(missing.Message); }
    }

    /// <summary>
    /// The invariant culture reads "0.5" alike under any system language.
    /// </summary>
    static object Read(string word, Type type) =>
        type.IsEnum ? Enum.Parse(type, word, ignoreCase: true) : Convert.ChangeType(word, type, CultureInfo.InvariantCulture);

    /// <summary>A tool that nobody has brought along joins the game. A window would only fail there without its template: it just does what it is asked.</summary>
    static Component OwnerOf(Type type)
    {
        if (Scenes.FindAll<Component>(hidden: true).Find(type.IsInstanceOfType) is { } known) return known;
        var made = (Component)Activator.CreateInstance(type)!;
        // A public field declared non-nullable but still null after construction marks a type that
        // needs its template. Such a component is returned bare, without a scene object; others
        // are placed under the kept root.
        return type.GetFields().Any(field => field.GetValue(made) == null && new NullabilityInfoContext().Create(field).ReadState == NullabilityState.NotNull)
            ? made
            : SceneObject.Make(new SceneObject(type.Name).With(made), Scenes.KeptRoot).components[0];
    }
}
