/// <summary>The plain camp does the same as the other one.</summary>
public class PlainCampTests
{
    static ManagerCreateSelectSlotPlayer List => SceneLoadCharacter.Instance.controlUI.slotPlayerControl;
    static CreateCharacterUI Form => SceneLoadCharacter.Instance.controlUI.createChar;
    /// <summary>
    /// Rows that are switched off are left out, so three heroes read "A B C".
    /// </summary>
    static string Rows => string.Join(' ', List.listSlotPlayer.Where(row => row.Object.On).Select(row => row.txtNameChar.Text));

    /// <summary>
    /// Makes heroes named from "A" upwards and then loads the camp, so that its list finds them.
    /// List and Form go through that scene's instance and need this call first.
    /// </summary>
    static Player Enter(int heroes)
    {
        var player = new Player(0);
        LanguageManager.Instance.InitLanguage();
        for (var i = 0; i < heroes; i++) player.Hub.CreateHero(0, $"{(char)('A' + i)}");
        player.Game.Load("SelectCharacterPlain");
        player.Game.Run(1);
        return player;
    }

    /// <summary>
    /// Waits up to five seconds for the menu, since the scene has to change before the hero who set
    /// out can be asked for.
    /// </summary>
    static string Playing(Player player)
    {
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 5);
        return player.Hero.Name;
    }

    /// <summary>The plain camp makes no more than six, but the other one does.</summary>
    [Fact]
    public void Every_hero_has_a_row()
    {
        using var player = Enter(9);
        Assert.Equal(("A B C D E F G H I", false), (Rows, List.btnCreate.On));
    }

    [Fact]
    public void The_chosen_hero_sets_out()
    {
        using var player = Enter(4);
        player.Game.Press("C");
        player.Game.Press("Set out");
        Assert.Equal("C", Playing(player));
    }

    [Fact]
    public void A_skill_tells_about_itself_and_the_next_hero_begins_with_his_first()
    {
        using var player = Enter(0);
        player.Game.Press("About");
        player.Game.Run(0.5);
        player.Game.Tap(Form.initlistSkillPlayer[1].Get<Widget>()!);
        Assert.Equal(("Sword Quake", Localize.Text("skill_description_pre_15")), Told());
        // No skill is tapped after the change of hero. The name must move to the first skill by
        // itself and not stay at the second place.
        Form.SelectItem(1);
        Assert.Equal("Hammer Mastery", Told().Name);

        // Reads the labels anew at each call, so the same helper serves before and after the
        // change.
        static (string Name, string) Told() => (Form.nameSkill.Text, Form.descriptionSkill.Text);
    }

    [Fact]
    public void A_hero_who_leaves_makes_room_and_the_first_one_is_chosen()
    {
        using var player = Enter(6);
        // Six is where the button for a new hero gives way to the one that unlocks.
        Assert.Equal((false, true), (List.btnCreate.On, List.btnUnlock.On));
        player.Game.Press("E");
        List.DeletePlayer();
        player.Game.Run(0.5);
        player.Game.Tap(PopupManager.Instance.controlNotification.btnLoss.Children[1].Get<Widget>()!);
        player.Game.Run(0.5);
        // F moves up into E's row, yet the choice goes back to index 0 and not to the row that was
        // chosen before. With five heroes left, a new one can be made again.
        Assert.Equal(("A B C D F", 0, true), (Rows, List.slotIndex, List.btnCreate.On));
    }

    [Fact]
    public void A_new_hero_needs_a_name_and_sets_out_himself()
    {
        using var player = Enter(1);
        player.Game.Press("New hero");
        // A lone space counts as no name: StartGame brings up the notification, and the form stays
        // usable for the second try.
        Form.ipNamePlayer.Value = " ";
        Form.StartGame();
        Assert.Equal(UtilityGame.NotificationInputName, PopupManager.Instance.controlNotification.txtDes.Text);
        player.Game.Press("OK");
        Form.ipNamePlayer.Value = " Bela ";
        player.Game.Press("Set out");
        // The spaces around the name are gone once he plays.
        Assert.Equal("Bela", Playing(player));
    }

    [Fact]
    public void Arrows_go_from_hero_to_hero_and_no_further()
    {
        using var player = Enter(3);
        // The spread runs the lazy Select to its end here, one click per character and in order.
        // From A, "<" stays at A, ">>" goes to B and C, the third ">" stays at C, and "<" returns
        // to B.
        string[] chosen = [.. "<>>><".Select(way =>
        {
            if (way == '>') SceneLoadCharacter.Instance.ClickNextSelect();
            else SceneLoadCharacter.Instance.ClickBackSelect();
            return List.txtNameChar2.Text;
        })];
        Assert.Equal(["A", "B", "C", "C", "B"], chosen);
        player.Game.Press("Set out");
        // The arrows must change who plays, not just the label that was read above.
        Assert.Equal("B", Playing(player));
    }
}
