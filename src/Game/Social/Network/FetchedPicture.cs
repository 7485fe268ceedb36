namespace Game;

/// <summary>Lays a picture from the web over the one that a widget shows. Until it has come, and where none comes, that one stays.</summary>
public sealed class FetchedPicture : Component
{
    const int Side = 192, LargestFile = 2 * 1024 * 1024, MostKept = 200;
    const double Patience = 10;

    /// <summary>What was fetched in this run, by its address: rows are filled again as the player scrolls.</summary>
    sealed class Album : Dictionary<string, Image>;

    string wanted = "";
    Routine? fetching;

    static Album Fetched => Application.State<Album>();

    /// <param name="address">"" for none.</param>
    /// <param name="owner">Whose picture it is, if it shall be there without a network, too.</param>
    public void Show(string address, string owner = "")
    {
        if (address == wanted) return;
        wanted = address;
        var file = FileOf(owner);
        Get<Picture>()!.Image = Fetched.GetValueOrDefault(address) ?? Kept(file);
        if (Get<Picture>()!.Image == null && address.StartsWith("https://", StringComparison.Ordinal)) Restart(ref fetching, Fetch(address, file));
        else fetching?.Stop();
    }

    /// <summary>What was on its way is asked for again next time.</summary>
    protected override void OnHidden()
    {
        if (Get<Picture>()!.Image == null) wanted = "";
    }

    /// <summary>Asks three times at most.</summary>
    IEnumerator<Wait> Fetch(string address, string file)
    {
        foreach (var pause in (float[])[0, 1, 5])
        {
            yield return Wait.RealSeconds(pause);
            var request = Web.Get(address, seconds: Patience);
            yield return Wait.For(request);
            if (request.Reply is not { Error: "", Bytes: { Length: <= LargestFile } bytes } || Image.Square(bytes, Side) is not { } picture) continue;
            if (Fetched.Count >= MostKept) Fetched.Clear();
            Fetched[address] = Get<Picture>()!.Image = picture;
            if (file != "") Try(() => File.WriteAllBytes(file, bytes));
            yield break;
        }
        Log.Info("A picture didn't come.");
    }

    /// <summary>Forgets what was kept of a player.</summary>
    public static void Forget(string owner)
    {
        Fetched.Clear();
        if (FileOf(owner) is { Length: > 0 } file) Try(() => File.Delete(file));
    }

    static Image? Kept(string file)
    {
        Image? kept = null;
        if (file != "") Try(() => kept = File.Exists(file) ? Image.Square(File.ReadAllBytes(file), Side) : null);
        return kept;
    }

    /// <summary>The id comes from outside, so it is no part of the name itself.</summary>
    static string FileOf(string owner) =>
        owner == "" || Application.Current.Host.Folder is not { Length: > 0 } folder ? ""
            : Path.Combine(folder, $"userpic-{HashHelper.HashSHA256(owner)[..16]}");

    static void Try(Action deed)
    {
        try { deed(); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"A picture can't be kept: {error.Message}"); }
    }
}
