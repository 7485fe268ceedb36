namespace Engine;

/// <summary>What the game knows of the machine and program that run it.</summary>
public class Host
{
    /// <summary>Where resources come from, asked in order.</summary>
    public IReadOnlyList<IAssetSource> Content { get; init; } = [];

    /// <summary>Where preferences are kept; "" keeps them in memory only.</summary>
    public string SaveFile { get; init; } = "";

    /// <summary>Where the player finds his saved game, his keys and the log; "" where nothing is kept.</summary>
    public string Folder { get; init; } = "";

    /// <summary>Keeps the keys that the player has chosen.</summary>
    public virtual void Keep(Bindings keys) { }

    /// <summary>What stands on a key of this player's keyboard.</summary>
    public virtual string Printed(string key) => key;

    /// <summary>The program was started for testers.</summary>
    public bool ForTests { get; init; }

    /// <summary>The program was built as the edition that is paid for.</summary>
    public bool IsPaid { get; set; }

    /// <summary>The program was built for developers, not for players.</summary>
    public bool ForDevelopers { get; set; }

    /// <summary>Without it no request leaves the program.</summary>
    public bool HasNetwork { get; init; }

    /// <summary>"a.b.c", always three numbers.</summary>
    public string Version { get; init; } = "1.0.0";
    public string BundleName { get; init; } = "";
    public string Device { get; init; } = "desktop";

    /// <summary>What its owner calls the machine. Only his own copies say it.</summary>
    public string Computer { get; init; } = "desktop";
    public string Language { get; init; } = "en";
    /// <summary>Two letters, "" when unknown.</summary>
    public string Region { get; init; } = "";

    /// <summary>The player works in another window.</summary>
    public virtual bool LiesAside { get; set; }

    /// <summary>Shows once, without coming before other windows, that the game has something to say.</summary>
    public virtual void AskForAttention() { }

    /// <summary>Pictures a second at most.</summary>
    public int FrameRate { get; set; } = 60;

    /// <summary>The game has the whole screen.</summary>
    public virtual bool FullScreen { get; set; }

    /// <summary>Seconds between the last two pictures; the logic keeps its own pace.</summary>
    public float PictureTime { get; set; } = (float)Clock.Step;

    /// <summary>The text that programs hand to each other.</summary>
    public virtual string Clipboard { get; set; } = "";

    public virtual DateTime Utc => DateTime.UtcNow;
    public virtual DateTime Local => DateTime.Now;

    public virtual void OpenPage(string address) { }

    /// <summary>The player picks a folder: "" when he leaves it. Nothing where the machine can't ask him.</summary>
    public virtual void ChooseFolder(string start, Action<string?> chosen) => chosen(null);
    public virtual void Toast(string text, bool isLong = false) { }
}
