/// <summary>The controls on the battle's screen, as a finger and a keyboard find them.</summary>
public class BattleControlsTests
{
    /// <summary>
    /// Looks for a button of that control name that is shown, so a button that is hidden and one
    /// that does not exist both give false.
    /// </summary>
    static bool Shows(string name) => Scenes.FindAll<ControlButton>().Exists(button => button.control == name && button.Shown);

    [Fact]
    public void Stick_and_buttons_come_with_the_first_finger_and_go_with_the_first_key()
    {
        using var fight = PracticeFight.InControl();
        var input = fight.Game.Application.Input;
        // Dash and Skill1 are there before a finger has touched anything, so they cannot tell
        // whether touch is in use. Attack and Jump can, and the rest of the test watches those
        // two.
        Assert.True(Shows("Dash") && Shows("Skill1") && !Shows("Skill4") && !Shows("Attack"));
        input.PointerDown(5, 0, 100);
        fight.Play("2");
        Assert.True(Shows("Dash") && Shows("Attack") && Shows("Jump"));
        // The finger is lifted before the key goes down, so no touch is still held when the
        // keyboard takes over. Assert.False around an "or" demands that both buttons are gone.
        input.PointerUp(5, 0, 100);
        input.KeyDown("J");
        fight.Play("2");
        Assert.False(Shows("Attack") || Shows("Jump"));
    }

    [Fact]
    public void One_thumb_steers_while_the_other_strikes()
    {
        using var fight = PracticeFight.InControl(-10);
        var input = fight.Game.Application.Input;
        // The stick comes with the first finger, so this touch is spent on bringing it up. The
        // second touch at the same place, dragged 60 along X and 10 along Y, is the one that
        // steers.
        input.PointerDown(5, -500, -250);
        fight.Play("2");
        input.PointerUp(5, -500, -250);
        input.PointerDown(5, -500, -250);
        input.PointerMoved(5, -440, -240);
        var from = fight.X;
        Assert.EndsWith("run", fight.Play("10"));
        Assert.True(fight.X > from + 0.3f);
        // Pointer 6 goes down while pointer 5 still holds the stick, so the blow has to come from
        // a second finger without the first being let go. Once both are up he must come to rest by
        // himself.
        input.PointerDown(6, 540, -160);
        Assert.EndsWith("attack_1", fight.Play("3"));
        input.PointerUp(6, 540, -160);
        input.PointerUp(5, -440, -240);
        Assert.EndsWith("idle", fight.Play("40"));
    }

    /// <summary>
    /// A line names a control and then the keys that work it, so Attack answers to J and to the
    /// left mouse button alike. The text has no line break at its end, which is why tests that add
    /// a dash begin their line with one.
    /// </summary>
    const string Keys = "Attack J MouseLeft\nHorizontal- A\nHorizontal+ D";

    /// <summary>
    /// Turns a place in the scene into a point on the screen, as the camera stands at this moment,
    /// and presses the mouse there. The point does not follow the hero or the view afterwards, and
    /// the button stays down until the caller sends PointerUp.
    /// </summary>
    static void PointAt(Input input, Vector3 place)
    {
        var way = Scenes.Find<Camera>()!.ToScreen(place);
        input.PointerDown(Input.Mouse, way.X, way.Y);
        input.PointerMoved(Input.Mouse, way.X, way.Y);
    }

    [Fact]
    public void A_mouse_leads_and_strikes_until_keys_do_the_steps_of_a_fight()
    {
        using var fight = PracticeFight.InControl(-10);
        var input = fight.Game.Application.Input;
        input.Bindings = new(Keys);
        Assert.EndsWith("run", Hold(6));
        // A point 1.5 to his left is near enough to strike at, while one 6 away made him run;
        // flipChar tells that he turned to the left for it.
        Assert.EndsWith("attack_1", Hold(-1.5f));
        Assert.True(fight.Hero.flipChar);

        fight.Play("60");
        // One step by key takes the lead from the mouse. Holding the button 6 to the left now
        // strikes where he stands and no longer turns him, so flipChar stays false.
        input.KeyDown("D");
        fight.Play("10");
        input.KeyUp("D");
        Assert.EndsWith("attack_1", Hold(-6));
        Assert.False(fight.Hero.flipChar);
        // Waiting does not give the lead back to the mouse, however long it is; loading the ground
        // anew, below, does.
        fight.Play("3600");
        Assert.EndsWith("attack_1", Hold(-6));

        fight.Game.Load(PracticeGround.Name);
        fight.Play("60");
        Assert.EndsWith("run", Hold(6));

        // Reads the hero's place at each call, so the distance counts from where he stands now.
        // What was seen is taken before the button is let go, and so describes him while it is
        // held.
        string Hold(float way)
        {
            PointAt(input, fight.Hero.Object.ScenePlace + new Vector3(way, 1, 0));
            var seen = fight.Play("10");
            input.PointerUp(Input.Mouse, 0, 0);
            return seen;
        }
    }

    /// <summary>Whatever is pressed beside it.</summary>
    [Theory]
    [InlineData("D", true)]
    [InlineData("J", true)]
    [InlineData("D", false)]
    public void A_button_that_is_held_keeps_its_meaning(string key, bool leads)
    {
        using var fight = PracticeFight.InControl(-11);
        var input = fight.Game.Application.Input;
        input.Bindings = new(Keys);
        // With leads false the key comes before the button, so the keys have the lead when the
        // mouse is pressed and the button means a blow. With leads true the key comes while the
        // button is already held, and must not change what it means.
        if (!leads) Tap(key);
        PointAt(input, fight.Hero.Object.ScenePlace + new Vector3(12, 1, 0));
        fight.Play("5");
        Tap(key);
        // Measured after the tap, so that the steps D itself makes do not count as being led by
        // the mouse.
        var from = fight.X;
        fight.Play("40");
        Assert.Equal(leads, fight.X > from + 1.5f);

        void Tap(string pressed)
        {
            input.KeyDown(pressed);
            fight.Play("3");
            input.KeyUp(pressed);
            fight.Play("3");
        }
    }

    /// <summary>A mouse that only lies there while keys lead doesn't count.</summary>
    [Theory]
    [InlineData("MouseRight", "", true)]
    [InlineData("MouseRight", "D", false)]
    [InlineData("K", "", false)]
    public void A_dash_follows_the_mouse_that_leads(string key, string first, bool turns)
    {
        using var fight = PracticeFight.InControl();
        var input = fight.Game.Application.Input;
        input.Bindings = new(Keys + "\nDash K MouseRight");
        if (first != "") input.KeyDown(first);
        fight.Play("3");
        input.KeyUp(first);
        // The pointer moves to the left half without a button pressed, while he faces right. A
        // dash that follows the mouse therefore turns him, and one that follows the keys does not.
        input.PointerMoved(Input.Mouse, -500, 0);
        fight.Play("30");
        if (key == "K") input.KeyDown(key);
        else input.ButtonDown(key);
        fight.Play("3");
        // He dashes in all three cases, and the direction alone differs: the right button turns
        // him if no key was used before, but not after D, and K never asks the mouse.
        Assert.Equal((true, turns), (fight.Hero.inputHandler.isDash, fight.Hero.flipChar));
    }

    /// <summary>He dashes past a monster, and strikes it from behind.</summary>
    [Fact]
    public void Blows_go_to_where_the_button_is_held_whatever_key_was_pressed_beside_it()
    {
        using var fight = PracticeFight.InControl(8, hero: 3);
        var input = fight.Game.Application.Input;
        input.Bindings = new(Keys + "\nDash K");
        fight.Play("60");
        // The button is held at a point 2 ahead and not let go. The dash by K carries him beyond
        // it, and flipChar at the end shows that he turned back towards it although a key was
        // pressed meanwhile.
        PointAt(input, fight.Hero.Object.ScenePlace + new Vector3(2, 1, 0));
        fight.Play("5");
        input.KeyDown("K");
        fight.Play("60");
        Assert.True(fight.Hero.flipChar);
    }

    /// <summary>Where the view stands still, its edge is near the hero.</summary>
    [Fact]
    public void An_archer_who_is_led_to_the_edge_of_the_window_comes_to_the_end_of_the_zone()
    {
        var player = new Player(heroes: 6);
        player.Hub.SelectPlayerStartGame(3);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var fight = new StageFight(player);
        fight.Game.Application.Input.Bindings = new(Keys);
        // This is a fixed point on the screen and not a place in the scene, so it stays at the
        // window's edge wherever the hero and the view go.
        fight.Game.Application.Input.PointerDown(Input.Mouse, -600, 0);
        fight.Game.Run(6);
        Assert.InRange(fight.Hero.positionX, ManagerStateCamera.Instance.posLeftGate, ManagerStateCamera.Instance.posLeftGate + 1);
        // The button is still down and he stands at the gate: being led against the end must cost
        // no memory per frame.
        Assert.Equal(0, Garbage.Of(() => fight.Game.Frames(20)));
    }

    /// <summary>Whoever points at him points at the edge of the window, too.</summary>
    [Fact]
    public void A_cornered_opponent_is_struck_and_not_run_into()
    {
        using var player = new Player();
        player.Game.Application.Input.Bindings = new(Keys);
        AnyFight.Begin(TypeMode.PVPMode);
        var (hero, opponent) = (ManagerModeBase.Instance.mController!, ManagerModeBase.Instance.GetEnemy()!);
        // The opponent stands 0.2 before the right gate and the hero 1.5 to the left of him. The
        // pointer is 0.8 beyond the opponent, which is 0.6 past the gate, where nobody can walk;
        // it must still count as aiming at him.
        opponent.SetPosition(opponent.Object.ScenePlace with { X = ManagerStateCamera.Instance.posRightGate - 0.2f });
        hero.SetPosition(opponent.Object.ScenePlace - new Vector3(1.5f, 0, 0));
        PointAt(player.Game.Application.Input, opponent.Object.ScenePlace + new Vector3(0.8f, 1, 0));
        player.Game.Frames(3);
        Assert.True(hero.isAttack);
    }

    /// <summary>A hand that holds the button, and four times a second moves it to the nearest monster or onward.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_stage_can_be_won_with_the_mouse_alone(int hero)
    {
        var player = new Player(heroes: 6);
        player.Hub.SelectPlayerStartGame(hero);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var fight = new StageFight(player);
        fight.Game.Application.Input.Bindings = new(Keys);
        for (var moves = 0; !MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, 0, 0); moves++)
        {
            // A bound for a fight that is not won: 400 moves of a quarter second are 100 seconds
            // of play, after which the test fails instead of running forever.
            Assert.True(moves < 400);
            // MinBy gives null when no monster is alive, and the next line then points 6 to the
            // right of the hero to lead him onward.
            var next = fight.Battle.listEnemies.Where(monster => !monster.isDead).MinBy(monster => Math.Abs(monster.positionX - fight.Hero.positionX));
            PointAt(fight.Game.Application.Input, next?.Object.ScenePlace ?? fight.Hero.Object.ScenePlace + new Vector3(6, 0, 0));
            fight.Game.Run(0.25);
        }
    }
}
