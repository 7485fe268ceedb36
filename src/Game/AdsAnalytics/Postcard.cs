using System.Collections.Immutable;

namespace Game;

/// <summary>
/// Stands in for a video: a postcard from somebody in the game. The player reads it as long as he likes; after the first second any
/// key ends it. It always pays.
/// </summary>
public sealed class Postcard : BasePopup
{
    /// <summary>In real time, as battles are paused meanwhile.</summary>
    const float UntilKeys = 1;

    const string LastWriter = "LastPostcard";

    /// <summary>The way from one writer to the next, so that all have written before one writes again.</summary>
    const int Step = 7;

    public ImmutableArray<PostcardWriter> writers = [];

    /// <summary>By map id.</summary>
    public SceneObject[] lands = [];

    public Figure figure = null!;
    public Label words = null!, sender = null!;

    /// <summary>Says that any key ends it. It comes late, so that nobody skips the card by pressing on.</summary>
    public SceneObject hint = null!;

    Action<VideoEnd>? ended;

    public void Show(Action<VideoEnd> ended)
    {
        this.ended = ended;
        var next = Ahead(0, writers.Length);
        Preferences.Set(LastWriter, next);
        Read(writers[next]);
        hint.On = false;
        Cancel(LetGo);
        After(UntilKeys, LetGo, real: true);
        Open();
    }

    /// <summary>Who writes the next card is 0 ahead, who wrote the last one -1.</summary>
    public static int Ahead(int cards, int writers)
    {
        var writer = (Preferences.Whole(LastWriter) + Step * (cards + 1)) % writers;
        return writer < 0 ? writer + writers : writer;
    }

    public void Read(PostcardWriter writer)
    {
        for (var land = 0; land < lands.Length; land++) lands[land].On = land == writer.Land;
        StageView.Show(figure, "Figures/" + writer.Art);
        figure.Object.Parent!.Scale = new(writer.Size);
        words.Text = Localize.Text("post_" + writer.Art);
        sender.Text = $"{Localize.Text(writer.Name)}, {StageNames.Land(writer.Land)}";
    }

    void LetGo() => hint.On = true;

    public override void Close(bool isImidiate = false)
    {
        if (!IsOpen || !hint.On) return;
        base.Close(isImidiate);
        ended?.Invoke(VideoEnd.Seen);
    }
}

/// <summary>The key of his text is "post_" and the name of his drawing.</summary>
/// <param name="Name">The text key of his name.</param>
/// <param name="Land">The land where he writes, by map id.</param>
/// <param name="Size">The scale of his drawing, as some are larger than the card.</param>
public sealed record PostcardWriter(string Art, string Name, int Land, float Size = 1);
