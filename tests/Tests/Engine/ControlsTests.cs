/// <summary>
/// Feeds keys, sticks, pointers and lost focus into Input and reads the outcome from Controls,
/// frame by frame. Most tests go through Play, which turns a script into such calls and collects
/// one answer for each "." in it. Events count from the next frame, so words before a "." act
/// together. Game, taps and bindings are made anew for each test, as xUnit creates an instance per
/// case, so no key stays down between them. Taps and Reader stand in front of the controls and note
/// what they are given.
/// </summary>
public sealed class ControlsTests : IDisposable
{
    /// <summary>
    /// A name, then the keys that work it; the names ending in - and + are the two sides of an
    /// axis. The blank last line ends the text with a line break, so that a test can append lines
    /// of its own.
    /// </summary>
    const string Table = """
        Horizontal-  Left A
        Horizontal+  Right D
        Horizontal   PadLeftX
        Attack       J MouseLeft PadWest PadRightTrigger
        Jump         Space
        Dash         K
        Back         Escape

        """;

    readonly Headless game = Headless.Start();
    readonly Taps taps = new();

    Input Input => game.Application.Input;

    /// <summary>
    /// These taps take every pointer unless a test changes Takes, so a click doesn't reach Attack
    /// by itself.
    /// </summary>
    public ControlsTests() => (Input.Taps, Input.Bindings) = (taps, new(Table));

    public void Dispose() => game.Dispose();

    /// <summary>P: pressed in this frame, h: held, -: neither.</summary>
    [Theory]
    [InlineData("+J . . -J .", "Ph-")]
    [InlineData("+J -J . .", "P-")]                                   // shorter than a frame
    [InlineData("+J . +J . -J .", "Ph-")]                             // the keyboard repeats
    [InlineData("+J . +PadWest . -J . -PadWest .", "Phh-")]           // two devices, one control
    [InlineData("+J . lock . +J . unlock . -J +J .", "P---P")]
    [InlineData("lock +J . unlock . -J . +J .", "---P")]
    [InlineData("+J . blur . +J .", "P-P")]
    [InlineData("+J . rebind . -J . +J . +X .", "Ph--P")]
    [InlineData("press . . release .", "Ph-")]
    [InlineData("tap . .", "P-")]
    [InlineData("trigger=0.4 . trigger=0.6 . trigger=1 . trigger=0.1 .", "-Ph-")]
    public void A_control_follows_whatever_works_it(string script, string frames)
    {
        // Pressed is asked first, so "h" means held but not new. Lock and blur let go of a
        // control, and a key still down doesn't bring it back: it has to be pressed anew. After a
        // rebind, the old key keeps its hold until released. The trigger counts as down somewhere
        // between 0.4 and 0.6.
        Assert.Equal(frames, Play(script, () => Controls.Pressed("Attack") ? "P" : Controls.Held("Attack") ? "h" : "-"));
    }

    /// <summary>
    /// A stick at 0.28 gives 0 and at 0.65 gives 0.5, which fits a dead zone of 0.3 with the rest
    /// stretched: (0.65 - 0.3) / 0.7 = 0.5. Sides pressed in the same frame cancel out, and a stick
    /// off its centre beats a held key. After a lock the axis stays 0 until something moves it
    /// again.
    /// </summary>
    [Theory]
    [InlineData("+Left . +D . -D . -Left .", "-1 1 -1 0 ")]           // the later key counts
    [InlineData("+Left +Right . -Left . ", "0 1 ")]
    [InlineData("stick=0.28 . stick=0.65 . stick=-1 . stick=0 .", "0 0.5 -1 0 ")]
    [InlineData("+Right . stick=-1 . stick=0 . ", "1 -1 1 ")]
    [InlineData("stick=1 . lock . unlock . stick=0.9 .", "1 0 0 0.9 ")]
    [InlineData("lean=-0.5 . lock . lean=-1 . unlock .", "-0.5 0 0 0 ")]
    public void An_axis_lies_between_its_sides(string script, string frames) =>
        Assert.Equal(frames, Play(script, () => $"{Controls.Axis("Horizontal"):0.#} "));

    [Fact]
    public void Back_works_while_all_else_is_locked()
    {
        Assert.Equal("P-", Play("lock +Escape . .", () => Controls.Pressed("Back") ? "P" : "-"));
    }

    [Fact]
    public void Every_device_raises_the_same_notices()
    {
        var heard = new List<string>();
        Controls.WentDown.Add(name => heard.Add("+" + name));
        Controls.WentUp.Add(name => heard.Add("-" + name));
        // The stick is told by the names of the sides, just like the keys. The lock at the end
        // lets go of Dash without K being released.
        Play("+A . -A stick=-1 . stick=-0.5 . stick=1 . lean=0 stick=0 +K . lock .", () => "");
        Assert.Equal("+Horizontal- -Horizontal- +Horizontal- -Horizontal- +Horizontal+ -Horizontal+ +Dash -Dash", string.Join(' ', heard));
    }

    [Fact]
    public void What_a_tap_area_took_is_no_game_control()
    {
        var reached = 0;
        Input.Untaken.Add(_ => reached++);
        // Only pointers right of the middle are taken: the press at 10 does nothing in the game,
        // the one at -10 becomes Attack.
        taps.Takes = p => p.Place.X > 0;
        taps.Control = "Dash";

        Assert.Equal("-A--", Play("mouse=10 . -mouse=10 mouse=-10 . -mouse=-10 . +K .",
            () => Controls.Held("Attack") ? "A" : Controls.Held("Dash") ? "D" : "-"));
        // Only the press that the taps refused gets here.
        Assert.Equal(1, reached);
        // The layer hears the release of a pointer even if it refused the press.
        Assert.Equal("down0 up0 down0 up0 Dash", taps.Heard);

        // K now works two controls. The taps take Dash, and that must keep the key from Jump as
        // well.
        Input.Bindings = new("Jump K\nDash K");
        Assert.Equal("-", Play("-K +K .", () => Controls.Held("Jump") ? "J" : "-"));
    }

    [Fact]
    public void Fingers_keep_their_number_and_distance()
    {
        // The device's numbers 71 and 72 become 0 and 1. Once 71 is up its number is free, so 73
        // gets 0.
        Input.PointerDown(71, 0, 0);
        Input.PointerDown(72, 5, 5);
        Input.PointerMoved(72, 5, 9);
        Input.PointerMoved(72, 5, 5);
        Input.PointerUp(71, 3, 4);
        Input.PointerDown(73, 1, 1);
        Input.PointerLost(72);
        Input.FocusLost();
        game.Frames(1);
        Assert.Equal("down0 down1 moved1 moved1 up0 down0 lost1 lost0", taps.Heard);
        // The way there and back, 4 + 4, although the finger ends where it began.
        Assert.Equal(8, Input.Pointers[1].Travelled);
        Assert.False(Controls.Held("Attack"));
    }

    [Fact]
    public void Keys_are_text_while_somebody_reads()
    {
        var reader = new Reader();
        // D goes down before the reader comes and up while it reads; the axis must be 0 afterwards
        // and not stay at 1.
        Play("+D .", () => "");
        Input.Reader = reader;
        Input.TextTyped("jö");
        Assert.Equal("--", Play("+J . -J -D +Backspace +Escape .", () => Controls.Held("Attack") || Controls.Pressed("Back") ? "A" : "-"));
        Assert.Equal("jö J Backspace Escape", string.Join(' ', reader.Heard));
        Input.Reader = null;
        Assert.Equal("0", Play(".", () => $"{Controls.Axis("Horizontal")}"));
    }

    [Fact]
    public void Players_rebind_single_controls()
    {
        // The later line for Jump replaces the earlier one, so Space does nothing. The remark and
        // the line without a key do no harm, and "x" matches "X".
        Input.Bindings = new(Table + "# mine\nJump X\nnonsense");
        Assert.Equal("- J A", Play("+Space . +x . +J .", () =>
            Controls.Pressed("Jump") ? " J" : Controls.Pressed("Attack") ? " A" : "-"));
    }

    /// <summary>
    /// Keyboard and pad are looked up apart, each in the order of the line; a control without a
    /// line gives "".
    /// </summary>
    [Theory]
    [InlineData("Jump", false, "Space")]
    [InlineData("Jump", true, "PadSouth")]
    [InlineData("Dash", false, "")]
    public void A_control_is_told_by_the_key_that_stands_first(string control, bool onPad, string key) =>
        Assert.Equal(key, new Bindings("Vertical- W\nJump Space W PadSouth").KeyOf(control, onPad));

    [Fact]
    public void A_frame_of_input_makes_no_garbage()
    {
        void Busy()
        {
            for (var i = 0; i < 100; i++)
            {
                Input.KeyDown("J");
                // Runs through -1, 0 and 1.
                Input.Stick("PadLeftX", i % 3 - 1);
                Input.PointerDown(7, i, 0);
                Input.PointerMoved(7, 0, i);
                Input.PointerUp(7, 0, 0);
                Input.KeyUp("J");
                game.Application.Step();
                // Reads the controls so that reading is measured too; an axis beyond 1 would be an
                // error.
                if (Controls.Held("Attack") && Controls.Axis("Horizontal") > 1) throw new InvalidOperationException();
            }
        }
        // The test's taps build strings and would spoil the count.
        Input.Taps = null;
        // A first round, so that what is allocated only once is not counted.
        Busy();
        Assert.Equal(0, Garbage.Of(Busy));
    }

    /// <summary>Words of a script: "." is a frame, "+J" and "-J" a key, the rest speaks for itself.</summary>
    string Play(string script, Func<string> look)
    {
        var seen = "";
        foreach (var word in script.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Words without "=" get 0, which they don't use.
            var value = word.Contains('=') ? float.Parse(word[(word.IndexOf('=') + 1)..]) : 0;
            switch (word.Split('=')[0])
            {
                case ".": game.Frames(1); seen += look(); break;
                case "lock": Controls.Locked = true; break;
                case "unlock": Controls.Locked = false; break;
                case "blur": Input.FocusLost(); break;
                case "rebind": Input.Bindings = new("Attack X"); break;
                case "press": Controls.Press("Attack"); break;
                case "release": Controls.Release("Attack"); break;
                case "tap": Controls.Tap("Attack"); break;
                case "trigger": Input.Trigger("PadRightTrigger", value); break;
                case "stick": Input.Stick("PadLeftX", value); break;
                case "lean": Controls.SetAxis("Horizontal", value); break;
                case "mouse": Input.PointerDown(Input.Mouse, value, 0); break;
                // Has to stand above the pattern for "-", which would read it as a key named
                // "mouse".
                case "-mouse": Input.PointerUp(Input.Mouse, value, 0); break;
                case ['+', .. var key]: Input.KeyDown(key); break;
                case ['-', .. var key]: Input.KeyUp(key); break;
                // A misspelt word fails the test instead of being skipped.
                default: throw new ArgumentException(word);
            }
        }
        return seen;
    }

    sealed class Taps : ITapLayer
    {
        readonly List<string> heard = [];
        public Func<Pointer, bool> Takes = _ => true;
        public string Control = "";
        public string Heard => string.Join(' ', heard);

        public bool Pressed(Pointer pointer) { heard.Add("down" + pointer.Number); return Takes(pointer); }
        public void Moved(Pointer pointer) => heard.Add("moved" + pointer.Number);
        public void Released(Pointer pointer) => heard.Add("up" + pointer.Number);
        public void Lost(Pointer pointer) => heard.Add("lost" + pointer.Number);
        public void Scrolled(Pointer pointer, float steps) => heard.Add("wheel");

        /// <summary>
        /// True means taken; only the name in Control is.
        /// </summary>
        public bool Pressed(string control)
        {
            if (control != Control) return false;
            heard.Add(control);
            return true;
        }
    }

    sealed class Reader : ITextReader
    {
        public readonly List<string> Heard = [];
        public Vector2 CaretPlace => default;
        public void Typed(string text) => Heard.Add(text);
        /// <summary>
        /// Takes every key, so none is left for the controls.
        /// </summary>
        public bool KeyPressed(string key)
        {
            Heard.Add(key);
            return true;
        }
    }
}
