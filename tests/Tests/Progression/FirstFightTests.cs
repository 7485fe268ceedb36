/// <summary>The very first fight teaches its controls, whatever the player holds in his hands.</summary>
public class FirstFightTests
{
    /// <summary>
    /// Each line is a control followed by what works it. Do presses these very names, so a change
    /// here has to be made there too.
    /// </summary>
    const string Bindings = """
        Horizontal- A PadLeft
        Horizontal+ D PadRight
        Horizontal PadLeftX
        Attack J MouseLeft PadWest
        Jump Space MouseMiddle PadSouth
        Dash K MouseRight PadEast
        """;

    /// <summary>
    /// The order is the order of the lesson, and positions count: Do chooses its input by index,
    /// and the tests use 0 and 1 for the steps, 3 for the blow and ..4 for all that comes before
    /// the dash.
    /// </summary>
    static readonly string[] Deeds = ["MoveRight", "MoveLeft", "Jump", "Attack", "Dash"];

    static TutorialUiManager Overlay => TutorialUiManager.Instance;

    /// <summary>
    /// The bindings are set once the scene has run for a second and before Confirm is tapped, so
    /// the fight begins with them. The caller disposes of the game.
    /// </summary>
    static Headless Start()
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Run(1);
        game.Application.Input.Bindings = new(Bindings);
        Controls.Tap(Controls.Confirm);
        return game;
    }

    /// <summary>
    /// True only while the overlay plays, its hint is complete and names this deed. It is false
    /// without an overlay, so it can be polled from the start. It also turns false when the next
    /// deed is asked or the lesson ends, which the tests use as the sign that a deed was accepted.
    /// </summary>
    static bool Asks(string deed) => Overlay is { isPlaying: true, isShowComplete: true } && Overlay.enableActionName == deed;

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Pad)]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    public void Every_device_does_what_is_asked(Device device)
    {
        using var game = Start();
        foreach (var deed in Deeds)
        {
            game.RunUntil(() => Asks(deed), 10);
            // The lesson can't be skipped at its first deed, but at each later one.
            Assert.Equal(deed != Deeds[0], Overlay.skipButton.On);
            var asked = Clock.Real;
            // Do only begins the input. It is let go through end after the hint is gone, so a walk
            // or a pull of the stick lasts as long as the lesson needs it.
            var end = Do(game.Application.Input, device, deed);
            game.RunUntil(() => !Asks(deed), 10);
            end();
            // Measured on the real clock, since the lesson can stop the game's own time. The limit
            // of three seconds is tighter than the ten of the wait and names the deed that was
            // slow.
            Assert.True(Clock.Real < asked + 3, $"{deed} was not heard");
        }
        game.RunUntil(() => !Overlay.isPlaying, 3);
        // The finished lesson is noted in the preferences; the tests that break in on it expect 0
        // here.
        Assert.Equal(1, Preferences.Whole("lesson_keys"));
    }

    /// <summary>
    /// Starts the input for a deed on one device and returns what ends it. The caller must call
    /// that, or the key, button or finger stays down. A deed that isn't in Deeds gives index -1 and
    /// fails at the arrays.
    /// </summary>
    static Action Do(Input input, Device device, string deed)
    {
        var at = Array.IndexOf(Deeds, deed);
        switch (device)
        {
            case Device.Keys: return Button(new[] { "D", "A", "Space", "J", "K" }[at], input.KeyDown, input.KeyUp);
            case Device.Pad:
                string[] buttons = ["PadRight", "PadLeft", "PadSouth", "PadWest", "PadEast"];
                return Button(buttons[at], input.ButtonDown, input.ButtonUp);
            // Jump and dash have mouse buttons of their own. The case below is left with 0, 1 and
            // 3, so its array needs no fifth entry, and the 0 at index 2 is never read.
            case Device.Mouse when at is 2 or 4: return Button(at == 2 ? "MouseMiddle" : "MouseRight", input.ButtonDown, input.ButtonUp);
            case Device.Mouse:
                // The mouse leads by where it points from the hero, so his place on the screen is
                // worked out anew for each deed: 500 to the right or left makes him walk, 40
                // beside him makes him strike.
                var hero = Scenes.Find<Camera>()!.ToScreen(ManagerModeBase.Instance.mController!.Object.ScenePlace);
                return Hold(Input.Mouse, hero.X + new[] { 500, -500, 0, 40 }[at], hero.Y + 40);
            default:
                // The first touch brings the stick and the buttons.
                input.PointerDown(7, 0, 200);
                // A frame runs between down and up, and another after it, so the touch is noticed
                // and the controls are there before the next finger looks for them.
                Application.Current.Step();
                input.PointerUp(7, 0, 200);
                Application.Current.Step();
                // Jump, attack and dash are buttons on the screen, and the finger is put where the
                // button stands.
                if (at > 1) return Hold(6, Screen(deed).X, Screen(deed).Y);
                // The stick is taken at -500 and pulled 60 to one side: to -440 for right, to -560
                // for left. The finger is let go where it first went down.
                var end = Hold(5, -500, -250);
                input.PointerMoved(5, at == 0 ? -440 : -560, -250);
                return end;
        }

        // Presses at once and keeps the name, so that the same key or button is let go later.
        Action Button(string name, Action<string> down, Action<string> up)
        {
            down(name);
            return () => up(name);
        }

        // The move to the same point follows the press, so the pointer's position is reported as
        // well as its being down.
        Action Hold(long finger, float x, float y)
        {
            input.PointerDown(finger, x, y);
            input.PointerMoved(finger, x, y);
            return () => input.PointerUp(finger, x, y);
        }

        // Turns a place in the scene into pointer coordinates, 360 for each unit: (1, -0.5)
        // becomes (360, -180). It finds the button by its control, so the touch controls have to
        // be in the scene already.
        static Vector2 Screen(string control)
        {
            var place = Scenes.FindAll<ControlButton>().Find(button => button.control == control)!.Object.ScenePlace;
            return new Vector2(place.X, place.Y) * 360;
        }
    }

    /// <summary>Once a key has moved him, the mouse only strikes: "hold it far to his left" led nowhere then.</summary>
    [Theory]
    [InlineData(Device.Keys, false)]
    [InlineData(Device.Mouse, true)]
    public void The_mouse_is_offered_for_a_step_while_it_leads(Device first, bool isOffered)
    {
        using var game = Start();
        game.RunUntil(() => Asks(Deeds[0]), 10);
        // The device of the first deed decides the outcome. The mouse that is pressed at the
        // second deed is the same in both rows, and its gesture is shown only if the mouse led
        // before.
        var end = Do(game.Application.Input, first, Deeds[0]);
        game.RunUntil(() => !Asks(Deeds[0]), 10);
        end();
        game.RunUntil(() => Asks(Deeds[1]), 10);
        game.Application.Input.PointerDown(Input.Mouse, 0, 0);
        game.Frames(2);
        Assert.Equal(isOffered, Overlay.gesture.Shown);
    }

    /// <summary>Nobody has told him yet that there are lessons: Escape stops the fight, and they go on.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Escape_takes_no_lesson_away_that_he_hasnt_seen(bool isAsked)
    {
        using var game = Start();
        // One row presses as soon as the overlay plays, before any deed is asked, and the other
        // once the first hint is complete. In both the lesson must still play and must not be
        // noted as done.
        game.RunUntil(() => isAsked ? Asks(Deeds[0]) : Overlay.isPlaying, 10);
        Controls.Tap(Controls.Back);
        game.Frames(2);
        Assert.Equal((true, 0), (Overlay.isPlaying, Preferences.Whole("lesson_keys")));
    }

    /// <summary>It closes the pause that he has opened by mouse, and the lesson goes on.</summary>
    [Fact]
    public void Escape_takes_no_lesson_away_that_waits_under_the_pause()
    {
        using var game = Start();
        game.RunUntil(() => Asks(Deeds[0]), 10);
        // See counts the deed as done without any input, which brings the lesson to its second
        // hint. From there on it could be skipped, so Escape has two things it might close.
        Overlay.See(Deeds[0]);
        game.RunUntil(() => Asks(Deeds[1]), 10);
        ManagerModeBase.Instance.PauseGame();
        game.Run(1);
        Controls.Tap(Controls.Back);
        game.Run(1);
        Assert.Equal((false, true), (ControlUIModeBase.controls!.dialogSetting.IsOpen, Asks(Deeds[1])));
    }

    /// <summary>All that comes before it is learned.</summary>
    static Headless StartBeforeTheDash()
    {
        var game = Start();
        // Each deed is awaited before it is marked as seen, because the next is asked only after
        // that. The range leaves out the dash, the fifth.
        foreach (var deed in Deeds[..4])
        {
            game.RunUntil(() => Asks(deed), 10);
            Overlay.See(deed);
        }
        return game;
    }

    /// <summary>On he walks, until somebody strikes at him.</summary>
    static void MeetABlow(Headless game)
    {
        // Right is held only until the hint for the dash is there. It is let go at once, so that
        // no held key mixes with what the test presses next.
        Controls.Hold(Controls.Right);
        game.RunUntil(() => Asks(InputHandler.DashActionName), 30);
        Controls.Release(Controls.Right);
    }

    /// <summary>When somebody strikes at him, and until he dashes, also out of a blow, or has had enough of lessons.</summary>
    [Theory]
    [InlineData(InputHandler.DashActionName, false)]
    [InlineData(InputHandler.DashActionName, true)]
    [InlineData(Controls.Back, false)]
    public void The_fight_holds_its_breath_for_the_dash(string key, bool isStriking)
    {
        using var game = StartBeforeTheDash();
        // Ten seconds go by and the dash still isn't asked: the hint depends on a blow, not on
        // time.
        game.Run(10);
        Assert.False(Asks(InputHandler.DashActionName));
        MeetABlow(game);
        var hero = ManagerModeBase.Instance.mController!;
        if (isStriking) Controls.Tap(InputHandler.AttackActionName);
        // A scale of 0 is how the fight holds its breath. It comes a little after the hint, so it
        // is awaited on its own.
        game.RunUntil(() => Clock.Scale == 0, 2);
        Assert.Contains(ManagerModeBase.Instance.listEnemies, foe => foe.isAttack && Math.Abs(foe.positionX - hero.positionX) < 5);
        // Sets isAttack in the row that dashes out of a blow and leaves it as it is in the others.
        hero.isAttack |= isStriking;
        // Twenty frames pass while time stands still, so the key comes in the middle of the halt
        // and not in the frame where it begins.
        game.Frames(20);
        Controls.Tap(key);
        // Both keys must set time going again within 0.2 seconds. Only the dash makes the hero
        // dash; Back merely ends the lesson.
        game.RunUntil(() => Clock.Scale == 1, 0.2);
        if (key == InputHandler.DashActionName) Assert.True(hero.inputHandler.isDash);
        game.RunUntil(() => !Overlay.isPlaying, 3);
        // Two more seconds after the lesson, to see that nothing stops the time again.
        game.Run(2);
        Assert.Equal(1, Clock.Scale);
    }

    /// <summary>Also if he tries the key in the pause already.</summary>
    [Fact]
    public void The_fight_still_holds_its_breath_after_a_pause()
    {
        using var game = StartBeforeTheDash();
        MeetABlow(game);
        game.RunUntil(() => Clock.Scale == 0, 2);
        ManagerModeBase.Instance.PauseGame();
        game.Run(1);
        // Pressed while the pause is open, so it may neither count as the dash nor end the halt.
        // After the pause closes, the hint and the scale of 0 must both be there still, and only
        // the next press is taken.
        Controls.Tap(InputHandler.DashActionName);
        game.Run(1);
        Controls.Tap(Controls.Back);
        game.Run(1);
        Assert.Equal((true, 0), (Asks(InputHandler.DashActionName), Clock.Scale));
        Controls.Tap(InputHandler.DashActionName);
        game.Frames(2);
        Assert.Equal((true, 1), (ManagerModeBase.Instance.mController!.inputHandler.isDash, Clock.Scale));
    }

    /// <summary>"Somebody behind you?" There is: whoever looks round sees them come.</summary>
    [Fact]
    public void The_first_wave_comes_from_where_the_lesson_looks()
    {
        using var game = Start();
        game.RunUntil(() => Asks(Deeds[0]), 10);
        Controls.Hold(Controls.Right);
        game.RunUntil(() => Asks(Deeds[1]), 10);
        Controls.Release(Controls.Right);
        var battle = ManagerModeBase.Instance;
        game.RunUntil(() => battle.listEnemies.Count > 1, 3);
        // He has walked to the right and is now asked to go left, so all of them must stand at a
        // smaller positionX than his.
        Assert.All(battle.listEnemies, foe => Assert.True(foe.positionX < battle.mController!.positionX));
    }

    /// <summary>The picture stands still, and waits for the dash: a skill would be spent unseen. The dash leads to who strikes, wherever he looked.</summary>
    [Fact]
    public void The_dash_goes_through_the_blow_and_costs_no_skill()
    {
        using var game = StartBeforeTheDash();
        // He walks only until the first of them appears and then stands, so that they come to him.
        Controls.Hold(Controls.Right);
        game.RunUntil(static () => ManagerModeBase.Instance.listEnemies.Count > 0, 10);
        Controls.Release(Controls.Right);
        game.RunUntil(() => Asks(InputHandler.DashActionName), 30);
        var hero = ManagerModeBase.Instance.mController!;
        var foe = ManagerModeBase.Instance.listEnemies.Find(foe => foe.isAttack)!;
        game.RunUntil(() => Clock.Scale == 0, 2);
        // His look is set by where the foe stands before the dash, so the dash has to find its
        // direction without relying on it. The last assertion wants flipChar true just when the
        // foe is on the left.
        hero.FlipPlayer(foe.positionX > hero.positionX);
        var ready = Ready();
        // Without a skill that is ready, the comparison below would hold for nothing.
        Assert.NotEqual("", ready);
        foreach (var skill in (string[])[InputHandler.SkillFirst, InputHandler.SkillSecond, InputHandler.SkillThird])
        {
            Controls.Tap(skill);
            game.Frames(20);
        }
        Assert.Equal((ready, false), (Ready(), hero.isSkill));
        Controls.Tap(InputHandler.DashActionName);
        game.Run(0.1);
        Assert.Equal((true, foe.positionX < hero.positionX), (hero.inputHandler.isDash, hero.flipChar));

        // Lists the ids of the skills that are ready. One that was spent would be missing from the
        // second list.
        string Ready() => string.Join(' ', hero.skillController.ListSkillActive.Where(static skill => skill.IsReady).Select(static skill => skill.SkillId));
    }

    /// <summary>He has walked before he was asked to, so the lesson begins with a step that can be skipped.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Who_pauses_as_the_lesson_comes_goes_on_with_it(double later)
    {
        using var game = Start();
        game.RunUntil(static () => Overlay.isPlaying, 10);
        // Walking before he is asked fulfils the first deed, which is why the second, MoveLeft, is
        // the one awaited at the end.
        Controls.Hold(Controls.Right);
        game.RunUntil(static () => Overlay.face.Object.On, 10);
        Controls.Release(Controls.Right);
        game.Run(later);
        // The first press opens the pause and the second closes it. With 0 they begin as soon as
        // the face is on, with 1 a second later.
        for (var press = 0; press < 2; press++)
        {
            Controls.Tap(Controls.Back);
            game.Run(1);
        }
        Assert.True(Asks(Deeds[1]));
    }

    /// <summary>He has read nothing under the pause, however long it was.</summary>
    [Fact]
    public void A_pause_is_no_time_to_read_the_lesson_below_it()
    {
        using var game = Start();
        game.RunUntil(static () => Overlay.isPlaying, 10);
        Controls.Hold(Controls.Right);
        game.RunUntil(static () => Overlay.face.Object.On, 10);
        Controls.Release(Controls.Right);
        // Opens the pause for five seconds, closes it for half a second and presses once more. If
        // the five seconds counted as reading, the third press would skip the lesson and the
        // preference would be 1.
        foreach (var wait in (double[])[5, 0.5, 1])
        {
            Controls.Tap(Controls.Back);
            game.Run(wait);
        }
        Assert.Equal((true, 0), (Overlay.isPlaying, Preferences.Whole("lesson_keys")));
    }

    /// <summary>
    /// He walks until the first enemy is there and then stands for 15 seconds, long enough for them
    /// to gather around him and strike.
    /// </summary>
    static void LetThemCome(Headless game)
    {
        Controls.Hold(Controls.Right);
        game.RunUntil(static () => ManagerModeBase.Instance.listEnemies.Count > 0, 10);
        Controls.Release(Controls.Right);
        game.Run(15);
    }

    /// <summary>Red numbers flew while his health stayed full, and he thought that he was losing.</summary>
    [Fact]
    public void No_blow_lands_on_who_reads()
    {
        using var game = Start();
        game.RunUntil(() => Asks(Deeds[0]), 10);
        // The first hint is up all this while and nothing is done about it; the last damage must
        // still be 0.
        LetThemCome(game);
        Assert.Equal(0, ManagerModeBase.Instance.mController!.takeDamage.value.damage);
    }

    /// <summary>Many stood around him by then: the next blow fell right after the dash, and he thought that it doesn't protect.</summary>
    [Fact]
    public void Whoever_dashes_when_he_is_asked_comes_out_unhurt()
    {
        using var game = Start();
        foreach (var deed in Deeds[..4])
        {
            game.RunUntil(() => Asks(deed), 10);
            // The enemies gather while the hint for the blow is still open, before it is marked as
            // seen. The dash is thus asked in a crowd, unlike after StartBeforeTheDash.
            if (deed == Deeds[3]) LetThemCome(game);
            Overlay.See(deed);
        }
        game.RunUntil(static () => Clock.Scale == 0, 30);
        game.Run(0.5);
        var hits = ManagerModeBase.Instance.mController!.takeDamage;
        // The last hit is kept before the dash. Any new one in the 1.5 seconds after it would
        // change the value.
        var last = hits.value;
        Controls.Tap(InputHandler.DashActionName);
        game.Run(1.5);
        Assert.Equal(last, hits.value);
    }

    /// <summary>It points anywhere then: the lesson knows better.</summary>
    [Fact]
    public void The_first_dash_by_mouse_goes_through_the_blow_too()
    {
        using var game = StartBeforeTheDash();
        var input = game.Application.Input;
        // The held mouse on the right makes him walk until the first enemy comes, and is then let
        // go.
        input.PointerDown(Input.Mouse, 500, 0);
        game.RunUntil(static () => ManagerModeBase.Instance.listEnemies.Count > 0, 10);
        input.PointerUp(Input.Mouse, 500, 0);
        game.RunUntil(static () => Clock.Scale == 0, 30);
        game.Run(0.5);
        var hero = ManagerModeBase.Instance.mController!;
        var isLeft = hero.flipChar;
        // The pointer goes to the side he doesn't look to: 500 if he looks left, -500 if right.
        // The dash must keep his direction and not follow the pointer.
        input.PointerMoved(Input.Mouse, isLeft ? 500 : -500, 0);
        input.ButtonDown("MouseRight");
        game.Run(0.1);
        Assert.Equal((true, isLeft), (hero.inputHandler.isDash, hero.flipChar));
    }

    /// <summary>He tries the keys that he knows from elsewhere. What he has done by himself isn't asked of him.</summary>
    [Fact]
    public void All_keys_work_from_the_first_moment()
    {
        using var game = Start();
        game.RunUntil(() => Asks(Deeds[0]), 10);
        var hero = ManagerModeBase.Instance.mController!;
        // Attack and jump are pressed while the lesson still asks for the first step. Both must
        // work and count as learned.
        Controls.Tap(InputHandler.AttackActionName);
        game.Frames(2);
        Assert.True(hero.isAttack);
        // Gives the blow time to end, so that the jump isn't pressed in the middle of it.
        game.Run(1.5);
        Controls.Tap(InputHandler.JumpActionName);
        game.Frames(2);
        Assert.True(hero.jumped);
        foreach (var (way, deed) in new[] { (Controls.Right, Deeds[0]), (Controls.Left, Deeds[1]) })
        {
            game.RunUntil(() => Asks(deed), 5);
            Controls.Hold(way);
            game.RunUntil(() => !Asks(deed), 5);
            Controls.Release(way);
        }
        // Only the two steps were asked for. If the lesson still wanted the jump or the blow, the
        // hint for the dash wouldn't come within the 30 seconds.
        MeetABlow(game);
    }

    /// <summary>The button that led him there strikes when he arrives. He hasn't learned that by himself.</summary>
    [Fact]
    public void Whoever_leads_his_hero_by_mouse_still_learns_to_strike()
    {
        using var game = Start();
        game.RunUntil(() => Asks(Deeds[0]), 10);
        var end = Do(game.Application.Input, Device.Mouse, Deeds[0]);
        // The mouse stays down past the first deed, until he arrives and strikes by himself.
        game.RunUntil(static () => ManagerModeBase.Instance.mController!.isAttack, 10);
        end();
        // The range covers MoveLeft and Jump. The hint for the blow has to follow them, although
        // he has struck already.
        foreach (var deed in Deeds[1..3])
        {
            game.RunUntil(() => Asks(deed), 10);
            Overlay.See(deed);
        }
        game.RunUntil(() => Asks(InputHandler.AttackActionName), 10);
    }

    /// <summary>Who reads slowly loses nothing.</summary>
    [Fact]
    public void A_hint_waits_for_the_player()
    {
        using var game = Start();
        game.RunUntil(() => Asks(Deeds[0]), 12);
        // Forty seconds without any input: the hint must still be there, and his health must be
        // full, which GetPercent gives as 1.
        game.Run(40);
        Assert.Equal((1, true), (ManagerModeBase.Instance.mController!.stat.health.GetPercent(), Asks(Deeds[0])));
    }
}
