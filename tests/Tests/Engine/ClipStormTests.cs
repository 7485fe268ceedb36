/// <summary>Handlers that play, queue and clear clips while others end.</summary>
public class ClipStormTests
{
    /// <summary>
    /// That makes 16000 checked frames; only the storm's number differs from one game to the next.
    /// </summary>
    const int Storms = 40, Frames = 400;

    sealed class Clips : IAssetSource
    {
        public IEnumerable<string> Paths => [];

        /// <summary>
        /// Picked for their edges: marks at the very start and end, two at the same moment, a loop,
        /// and a clip of no length.
        /// </summary>
        static readonly string[] Text = ["clip hit 0.3", "mark 0 begin 0.1 strike 0.1 sound 0.3 end", "clip run 0.25 loop", "mark 0.05 step 0.2 step", "clip blink 0"];

        /// <summary>
        /// The path is ignored; any request for a ClipSet gets the same clips, other types get
        /// null.
        /// </summary>
        public object? Load(string path, Type type) => type == typeof(ClipSet) ? ClipReader.Read("storm", Text, _ => null) : null;
    }

    /// <summary>
    /// Keeps its own books of what began and ended, to hold against what the figure says.
    /// </summary>
    class Watcher : Component
    {
        readonly HashSet<TrackEntry> begun = [], ended = [];
        Figure figure = null!;

        protected override void OnCreated()
        {
            figure = Get<Figure>()!;
            // Add returns false for an entry already known, so noting and checking are one step.
            // It has to come before Stir, which may end this very entry.
            figure.Began.Add(entry => { Check(begun.Add(entry), entry, "began twice"); Stir(); });
            figure.Marked.Add((entry, mark) => { Check(IsOn(entry), entry, $"told \"{mark}\" when it wasn't playing"); Stir(); });
            figure.Completed.Add(entry => { Check(IsOn(entry), entry, "was completed when it wasn't playing"); Stir(); });
            figure.Ended.Add(entry =>
            {
                // When the end is told, the track must already have let go of the entry.
                Check(IsOn(entry) && figure.Current(entry.Track) != entry, entry, "ended twice, or still plays");
                // Noted before Stir, so that a second end raised from within it is caught.
                ended.Add(entry);
                Stir();
            });
        }

        bool IsOn(TrackEntry entry) => begun.Contains(entry) && !ended.Contains(entry);

        void Check(bool right, TrackEntry entry, string what)
        {
            if (!right) throw new InvalidOperationException($"\"{entry.Clip}\" {what}");
        }

        /// <summary>
        /// What it does may raise notices whose handlers stir again; the low default chance lets
        /// such chains die out.
        /// </summary>
        public void Stir(float chance = 0.2f)
        {
            if (Dice.Roll() > chance) return;
            // "none" is in no clip set, so unknown names are tried too.
            string[] names = ["hit", "run", "blink", "none"];
            var (track, clip) = (Dice.Between(0, 3), names[Dice.Between(0, names.Length)]);
            // Rolls 0 to 7: three in eight play, two queue, and one each clears a track, an entry
            // or everything.
            switch (Dice.Between(0, 8))
            {
                case < 3: figure.Play(track, clip, Dice.Roll() < 0.5f); break;
                case < 5: figure.Queue(track, clip, Dice.Roll() < 0.5f, Dice.Between(0f, 0.2f)); break;
                case 5: figure.Clear(track); break;
                case 6: figure.Clear(figure.Current(track)); break;
                default: figure.ClearAll(); break;
            }
        }

        /// <summary>
        /// A track with nothing on it gives an entry whose clip is "".
        /// </summary>
        public IEnumerable<TrackEntry> Playing => Enumerable.Range(0, 3).Select(figure.Current).Where(entry => entry.Clip != "");
        public IEnumerable<TrackEntry> Running => begun.Except(ended);
    }

    [Fact]
    public void Every_clip_begins_and_ends_once()
    {
        for (var storm = 1; storm <= Storms; storm++)
        {
            using var game = Headless.Start(storm, new Clips(), new Inline(("Scenes/test", () => new SceneObject("test").With(new Figure { Clips = "storm" }, new Watcher()))));
            game.Load("test");
            var watcher = Scenes.Find<Watcher>()!;
            for (var frame = 0; frame < Frames; frame++)
            {
                watcher.Stir(0.5f);
                game.Frames(1);
                // Compared as sets, since order doesn't matter. Queued entries have not begun and
                // belong to neither side.
                Assert.Equal(watcher.Playing.ToHashSet(), watcher.Running.ToHashSet());
            }
        }
    }
}
