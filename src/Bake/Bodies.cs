namespace Bake;

/// <summary>A bone as its body kind has it.</summary>
sealed record BodyBone(string Name, string? Parent)
{
    /// <summary>The bone it points at.</summary>
    public string? Next { get; set; }
}

/// <param name="Height">Height of the first bone in the figure that the clips were drawn for; 0 when it doesn't matter.</param>
sealed record Body(string Name, float Height, List<BodyBone> Bones)
{
    /// <summary>The body of a figure that has bones of its own: "hand_r > torch, torso > pack". Nothing when that isn't well written.</summary>
    public Body? With(string more)
    {
        var body = this with { Bones = Bones.ConvertAll(bone => bone with { }) };
        return more.Split(',').All(line => Hang(body, line.Split(' ', StringSplitOptions.RemoveEmptyEntries))) ? body : null;
    }

    /// <summary>"a > b => c", from the first bone outwards.</summary>
    public static bool Hang(Body body, string[] words)
    {
        if (words.Length % 2 == 0) return false;
        if (body.Bones.Count == 0) body.Bones.Add(new(words[0], null));
        for (var i = 2; i < words.Length; i += 2)
        {
            var parent = body.Bones.Find(b => b.Name == words[i - 2]);
            if (parent is null || words[i - 1] is not (">" or "=>") || body.Bones.Exists(b => b.Name == words[i])) return false;
            if (words[i - 1] == "=>") parent.Next = words[i];
            body.Bones.Add(new(words[i], parent.Name));
        }
        return true;
    }
}

/// <summary>The body kinds, read from Figures/bodies.txt.</summary>
sealed class Bodies
{
    readonly Dictionary<string, Body> kinds = [];

    public Body? Find(string name) => kinds.GetValueOrDefault(name);

    public Bodies(string file)
    {
        Body? body = null;
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || line[0] == '#') continue;
            if (line[0] != ' ')
            {
                var height = 0f;
                if (words.Length > 1 && !float.TryParse(words[1], System.Globalization.CultureInfo.InvariantCulture, out height))
                    throw new BadArtException(file, number, $"\"{words[1]}\" is no height");
                kinds[words[0]] = body = new(words[0], height, []);
                continue;
            }
            if (body is null) throw new BadArtException(file, number, "bones before the first body kind");
            if (!Body.Hang(body, words)) throw new BadArtException(file, number, "bones are written as \"a > b => c\", from the first bone outwards");
        }
    }
}
