/*
 * Plays the skill tree through its window and checks what the hero has learned, what he paid and
 * what the window says. AtTheTree prepares hero, skills and money and opens the window; keys, taps
 * or direct calls then change or choose a skill, and Learned turns the hero's skills into a short
 * text to compare. Several tests go on with Return and SelectPlayerStartGame, so that the same
 * state is read again after the hero was selected anew. Strike carries a learned level into a
 * fight. The scene and controller instances belong to the running game, so the helpers that read
 * them need AtTheTree or another loaded menu first.
 */
using static Game.TypeResourcesValue;

/// <summary>Skills are learned, raised and taken back, and felt in the next fight.</summary>
public class SkillTreeTests
{
    /// <summary>Where the keys lead from the first skill.</summary>
    const string Quake = "> ", UpperWay = "> > ", LowerWay = "> v ";

    /// <summary>
    /// The position in listSkill serves as the skill's number, so Node(13) and "13:1" in Learned
    /// speak of the same skill.
    /// </summary>
    static NoteUISkill Node(int skill) => SceneMainMenu.Instance.controlsUI.controlSkillUpdate!.controlTreeSkill.listSkill[skill];

    /// <summary>
    /// Skills and money are in place before the window opens, so it starts with them and puts its
    /// first focus accordingly. The caller disposes the player.
    /// </summary>
    static Player AtTheTree(int heroLevel, int gold, int soul = 0, params (int Skill, int Level)[] learned)
    {
        var player = Player.InMenu(heroLevel);
        // Sets the level directly: no price is taken, and neither hero level nor order is asked
        // for here. That allows states which the window would not sell.
        foreach (var (skill, level) in learned) MainMenuController.Instance.ListSkillPlayer[skill].UpdateInfo(true, level);
        Have(Gold, gold);
        Have(Soul, soul);
        SceneMainMenu.Instance.controlsUI.controlUIBottom.SkillOnClick();
        player.Game.Run(1);
        return player;

        // AddResource takes a difference, so this adds what is missing. If he has 150 and should
        // have 100, it adds -50.
        void Have(TypeResourcesValue currency, int amount)
        {
            // Whatever isn't Gold counts as soul here, so a third currency would need its own
            // case.
            var has = currency == Gold ? player.Ledger.GetResourceGold : player.Ledger.GetResourceSoul;
            player.Ledger.AddResource(TypeResources.Resources, (int)currency, amount - has);
        }
    }

    /// <summary>
    /// Writes number:level in the order of skillData and leaves out skills that aren't equipped. A
    /// skill can stand there with level 0, as in "0:0 1:1".
    /// </summary>
    static string Learned(Player player) => string.Join(' ', player.Hero.skillData.Where(skill => skill.isEquip).Select(skill => $"{skill.indexSkill}:{skill.level}"));

    /// <summary>The first skill costs 100 gold, its second level 220 from hero level 3 on. The next skill opens at hero level 2 for 100. Keys stay with theirs.</summary>
    [Theory]
    [InlineData(1, 100, "!", "0:1", 0)]
    [InlineData(1, 99, "!", "", 99)]
    [InlineData(1, 999, "! ! !", "0:1", 899)]
    [InlineData(3, 999, "! ! !", "0:2", 679)]
    [InlineData(1, 999, Quake + "!", "", 999)]
    [InlineData(2, 999, Quake + "!", "0:0 1:1", 899)]
    public void A_level_is_paid_or_not_had(int heroLevel, int gold, string keys, string learned, int goldLeft)
    {
        using var player = AtTheTree(heroLevel, gold);
        player.Game.Keys(keys);
        // With 999 gold at hero level 3, 100 and 220 are paid and 679 remain; the third press buys
        // nothing. In the last row the second skill alone is charged, 999 - 100 = 899, and the
        // first one appears at level 0.
        Assert.Equal((learned, goldLeft), (Learned(player), player.Ledger.GetResourceGold));
        // Selects the hero anew, so that the second comparison would show a level or a payment
        // that didn't last.
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        Assert.Equal((learned, goldLeft), (Learned(player), player.Ledger.GetResourceGold));
    }

    /// <summary>Its next level would have been level 11 of 10.</summary>
    [Theory]
    [InlineData(9, true)]
    [InlineData(10, false)]
    public void A_mastered_skill_has_no_price(int level, bool isForSale)
    {
        // Hero level and both currencies are far above need, so the skill's own level is what
        // decides about the buttons.
        using var player = AtTheTree(heroLevel: 500, gold: 999_999_999, soul: 999, (0, level));
        var window = SceneMainMenu.Instance.controlsUI.controlSkillUpdate!;
        window.SetInfoSelectedSkill(0);
        // Level 9 still has both prices. At 10 both buttons are gone, not just greyed.
        Assert.Equal((isForSale, isForSale), (window.btnGoldButton.Object.On, window.btnGemButton.Object.On));
    }

    /// <summary>The button for that stands beside the prices.</summary>
    [Theory]
    [InlineData(500, 9)]
    [InlineData(3, 1)]
    public void Whoever_has_raised_a_skill_as_far_as_he_may_is_not_asked_to_take_it_back(int heroLevel, int level)
    {
        // Without gold the raise has to go through the gem button. The rows end at different
        // limits: 9 becomes 10, the last level, and 1 becomes 2, as far as hero level 3 goes.
        using var player = AtTheTree(heroLevel, gold: 0, soul: 999, (0, level));
        player.Game.Tap(SceneMainMenu.Instance.controlsUI.controlSkillUpdate!.btnGemButton.Get<Widget>()!);
        // The price buttons may vanish with that raise. Enter must then not fall through to the
        // button beside them, which would open the question about taking back.
        player.Game.Keys("!");
        Assert.Equal(($"0:{level + 1}", false), (Learned(player), PopupManager.Instance.controlNotification.IsOpen));
    }

    /// <summary>Before he takes the first turning.</summary>
    [Fact]
    public void The_choice_between_two_ways_names_what_waits_on_each()
    {
        // With the first two skills learned, skills 2 and 3 are both open, and that is where the
        // ways part.
        using var player = AtTheTree(heroLevel: 10, gold: 9999, 0, (0, 1), (1, 1));
        player.Game.Keys(UpperWay + "!");
        var told = PopupManager.Instance.controlNotification.txtDes.Text.Split('\n');
        Assert.Equal(3, told.Length);
        Assert.Contains("Slash Hit, Dragon Breath", string.Join('\n', told));
        Assert.Contains("Rolling Blade, ", string.Join('\n', told));
        // The question is still open, so nothing may be learned yet.
        Assert.Equal("0:1 1:1", Learned(player));
    }

    /// <summary>Where it can't be raised, no arrow leads to the button for it: on the way there another skill is chosen.</summary>
    [Fact]
    public void A_skill_is_taken_back_by_its_key()
    {
        using var player = AtTheTree(heroLevel: 2, gold: 0, soul: 999, (0, 1), (1, 1));
        player.Game.Tap(Node(1).btnSkill.Get<Widget>()!);
        // Goes through the key for removing and not through a button. The question that follows
        // still has to be answered with Yes.
        Controls.Tap("Remove");
        player.Game.Run(1);
        player.Game.Press("Yes");
        Assert.Equal("0:1", Learned(player));
    }

    /// <summary>Only the first one asked: at the others one press closed a path for good. Who presses on takes the path that he is at.</summary>
    [Fact]
    public void Each_fork_asks_before_a_path_is_closed()
    {
        const int boots = 13;
        // Learns the one path that leads up to the fork between 13 and 14, with every skill on it
        // at level 9.
        using var player = AtTheTree(heroLevel: 60, gold: 9999, 0, [.. new[] { 0, 1, 2, 4, 6, 10, 12 }.Select(static skill => (skill, 9))]);
        player.Game.Tap(Node(boots).btnSkill.Get<Widget>()!);
        player.Game.Tap(SceneMainMenu.Instance.controlsUI.controlSkillUpdate!.btnGoldButton.Get<Widget>()!);
        // The space before the number keeps a longer number that ends in 13 from matching. The tap
        // on the gold button may only have asked so far.
        Assert.DoesNotContain($" {boots}:", Learned(player));
        Assert.Contains("Light Feet: ", PopupManager.Instance.controlNotification.txtDes.Text);
        // Enter accepts the question, and what is learned is the skill that was tapped.
        player.Game.Keys("!");
        Assert.EndsWith($" {boots}:1", Learned(player));
    }

    /// <summary>The skills that say it, by what the hero has learned.</summary>
    [Theory]
    [InlineData("0", "")]
    [InlineData("0 1", "2 3")]
    [InlineData("0 1 2 4 6 10 12", "13 14")]
    [InlineData("0 1 2 4 6 10 12 14", "17 18")]
    public void Each_fork_says_that_one_path_closes_the_other(string learned, string forks)
    {
        // No gold is given, so the warning can't depend on whether he could pay.
        using var player = AtTheTree(heroLevel: 60, gold: 0, 0, [.. learned.Split(' ').Select(static skill => (int.Parse(skill), 1))]);
        var window = SceneMainMenu.Instance.controlsUI.controlSkillUpdate!;
        // Warns selects each node in the window before it reads the text, so this filter walks
        // through the whole tree. A fork counts once it is reached and not yet decided: with 14
        // learned, 13 and 14 drop out and 17 and 18 follow.
        Assert.Equal(forks, string.Join(' ', window.controlTreeSkill.listSkill.Select(static node => node.skillIndex).Where(Warns)));

        bool Warns(int skill)
        {
            window.SetInfoSelectedSkill(skill);
            return window.txtDesSkill.Text.Contains(UtilityGame.NotificationChooseSkillBranch);
        }
    }

    [Theory]
    [InlineData(LanguageType.English)]
    [InlineData(LanguageType.Japanese)]
    public void Only_the_numbers_tell_what_a_level_changes(LanguageType language)
    {
        using var player = AtTheTree(heroLevel: 10, gold: 9999, 0, (0, 1));
        // The language changes while the window is open, so the skill has to be selected again
        // below for its text to be written anew.
        Localize.SetCurrentLanguage(language);
        var window = SceneMainMenu.Instance.controlsUI.controlSkillUpdate!;
        window.SetInfoSelectedSkill(0);
        // The colon may be the narrow or the wide one, with or without a space after it. The old
        // value stands plain and the new one between a bracketed tag and [-], so a translation may
        // change the words but not this pattern.
        Assert.Matches(@"[:：]\s?\+4%\s→\s\[\w+\]\+8%\[-\]", window.txtDesSkill.Text);
    }

    [Theory]
    [InlineData(LanguageType.English, ".")]
    [InlineData(LanguageType.German, ",")]
    public void A_number_with_decimals_changes_as_a_whole(LanguageType language, string point)
    {
        using var player = AtTheTree(heroLevel: 30, gold: 9999, 0, (0, 1), (1, 1));
        Localize.SetCurrentLanguage(language);
        var window = SceneMainMenu.Instance.controlsUI.controlSkillUpdate!;
        window.SetInfoSelectedSkill(1);
        // The tag has to enclose the whole number, digits and decimal mark alike. Marking just the
        // digits that differ would fail here, and so would a mark of the wrong language.
        Assert.Matches($@"\s\d+[{point}]\d\s→\s\[\w+\]\d+[{point}]\d\[-\]", window.txtDesSkill.Text);
    }

    [Fact]
    public void What_a_level_changes_is_told_in_readable_letters()
    {
        using var player = AtTheTree(heroLevel: 60, gold: 0);
        var window = SceneMainMenu.Instance.controlsUI.controlSkillUpdate!;
        var skills = MainMenuController.Instance.ListSkillPlayer;
        for (var skill = 0; skill < skills.Length; skill++)
        {
            // Every skill gets the same middle level without payment, so that the text has both a
            // present and a next value to show.
            skills[skill].UpdateInfo(true, 7);
            window.SetInfoSelectedSkill(skill);
            // A Share from 0.8 to 1 is what counts as readable; a longer text that pushes it lower
            // fails for that skill.
            Assert.InRange(window.txtDesSkill.Share, 0.8f, 1);
        }
    }

    [Fact]
    public void The_keys_begin_on_what_can_be_raised()
    {
        using var player = AtTheTree(heroLevel: 2, gold: 100, 0, (0, 1));
        // The first skill is closed to him until hero level 3, so the focus must already be on the
        // second one. A single press then spends the 100 gold there.
        player.Game.Keys("!");
        Assert.Equal("0:1 1:1", Learned(player));
    }

    /// <summary>The first skill costs 100 gold, its second level waits for hero level 3. The next one costs 100, too, and after it two ways part.</summary>
    [Theory]
    [InlineData("! !", "0:1")]
    [InlineData("!,!", "0:1 1:1")]
    [InlineData("!,!,!,!", "0:1 1:1")]
    public void Enter_goes_on_with_the_next_skill_but_takes_no_turning(string keys, string learned)
    {
        using var player = AtTheTree(heroLevel: 2, gold: 999);
        // Commas separate presses with a second between them; presses within one group follow at
        // once. "! !" therefore buys one skill, "!,!" buys two, and with "!,!,!,!" the last two
        // presses stop before the fork.
        foreach (var calm in keys.Split(','))
        {
            player.Game.Keys(calm);
            player.Game.Run(1);
        }
        Assert.Equal(learned, Learned(player));
    }

    /// <summary>His gold isn't enough for this skill, but for others.</summary>
    [Fact]
    public void Who_pays_with_gems_spends_no_gold_with_the_next_press()
    {
        // The keys lead down to skill 9, which is raised from 4 to 5 with gems.
        using var player = AtTheTree(heroLevel: 60, gold: 300, soul: 999, (0, 1), (1, 1), (3, 1), (5, 1), (9, 4));
        // Waits a second after every key, so the second "!" isn't ignored for coming too soon. It
        // still may not move on to a skill that 300 gold would buy.
        foreach (var calm in "> > > v v v v ! !".Split(' '))
        {
            player.Game.Keys(calm);
            player.Game.Run(1);
        }
        Assert.Equal(("0:1 1:1 3:1 5:1 9:5", 300), (Learned(player), player.Ledger.GetResourceGold));
    }

    /// <summary>No level opens it: what lies farther on there doesn't name one.</summary>
    [Fact]
    public void Whoever_takes_one_way_leaves_the_other()
    {
        using var player = AtTheTree(heroLevel: 5, gold: 9999, 0, (0, 1), (1, 1));
        player.Game.Keys(UpperWay + "!");
        // Backing out of the question has to leave both skills and gold untouched.
        player.Game.Keys("x");
        Assert.Equal(("0:1 1:1", 9999), (Learned(player), player.Ledger.GetResourceGold));
        // The first press asks again, the second one agrees.
        player.Game.Keys("!");
        player.Game.Keys("!");
        Assert.Equal("0:1 1:1 2:1", Learned(player));
        Assert.False(Node(3).Skill.CheckIsActive());
        player.Game.Run(0.5);
        // Skill 3 can still be selected after it was closed, but Enter must not learn it.
        player.Game.Tap(Node(3).Get<Widget>()!);
        player.Game.Keys("!");
        Assert.Equal("0:1 1:1 2:1", Learned(player));
        // Skill 9 lies farther along the way not taken, so its text has to give that as the reason
        // and not a hero level.
        player.Game.Tap(Node(9).Get<Widget>()!);
        Assert.Equal("You took the other path", SceneMainMenu.Instance.controlsUI.controlSkillUpdate!.txtNextLevelSkill.Text);
    }

    /// <summary>Steps may ask for higher levels than they did when he took them.</summary>
    [Fact]
    public void Whoever_has_more_than_his_level_allows_keeps_it()
    {
        // Level 8 is more than hero level 42 may reach. There is plenty of money, so a refusal
        // can't come from the price.
        using var player = AtTheTree(heroLevel: 42, gold: 9_999_999, soul: 999, (0, 1), (1, 8));
        player.Game.Keys(Quake + "!");
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        // Selecting the hero again must neither lower the level nor take the skill away.
        Assert.Equal("0:1 1:8", Learned(player));
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var fight = new StageFight(player);
        // DataLevel is indexed by the learned level, so entry 8 belongs to level 8. In the fight
        // the skill is found at place 0 though its number in the tree is 1.
        Assert.Equal(ObjectDataManager.Instance.GetSkill<SkillActive>(0, 1)!.DataLevel[8], fight.Hero.skillController.GetSkill(0)!.DataLevel);
    }

    /// <summary>Four fifths of the gold come back. Then both ways are open again.</summary>
    [Fact]
    public void The_last_skill_is_taken_back_first()
    {
        using var player = AtTheTree(heroLevel: 30, gold: 0, soul: 7, (0, 1), (1, 1), (2, 3));
        // GetTier takes the level he has before the step, so three learned levels are tiers 0, 1
        // and 2.
        var spent = Enumerable.Range(0, 3).Sum(level => ObjectDataManager.Instance.GetTier(2, level).goldUpgrade);
        // Skills 0 and 1 carry skill 2, so the end of the chain is the one that can be taken back.
        Assert.Equal([2], Enumerable.Range(0, 20).Where(skill => Node(skill).Skill.CanReset));
        player.Game.Tap(Node(2).Get<Widget>()!);
        player.Game.Tap(SceneMainMenu.Instance.controlsUI.controlSkillUpdate!.btnResetButton.Get<Widget>()!);
        player.Game.Press("Yes");
        // The skill goes as a whole, with all its three levels. The gold is rounded down, and five
        // of the seven gems are the price for it.
        Assert.Equal(("0:1 1:1", (int)(spent * 0.8), 2), (Learned(player), player.Ledger.GetResourceGold, player.Ledger.GetResourceSoul));
        // The end of the chain has moved back to skill 1, which can be taken back now.
        Assert.True(Node(2).Skill.CheckIsActive() && Node(3).Skill.CheckIsActive() && Node(1).Skill.CanReset);
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        // What is left is an unbroken chain, so starting again must not take it for a broken one.
        Assert.Equal(("0:1 1:1", false), (Learned(player), player.Hub.isResetSkill));
    }

    [Fact]
    public void Whose_chain_is_broken_gets_his_gold_back_and_chooses_anew()
    {
        using var player = AtTheTree(heroLevel: 30, gold: 0, soul: 0, (0, 2));
        // Puts skill 13 into the data without the skills that lead to it, which the window
        // wouldn't allow.
        player.Hero.skillData.Add(new(13, 1, 0, isEquip: true, isSelectIndex: false));
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        var prices = ObjectDataManager.Instance;
        // Everything goes, including skill 0, whose own place was sound. The prices come back in
        // full here: two levels of skill 0 and one of skill 13.
        Assert.Equal(("", prices.GetTier(0, 0).goldUpgrade + prices.GetTier(0, 1).goldUpgrade + prices.GetTier(13, 0).goldUpgrade), (Learned(player), player.Ledger.GetResourceGold));
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        // The menu tells him about it, and OK has to lead straight to the tree.
        player.Game.Press("OK");
        Assert.Equal(TypeWindowInMainMenu.Skill, Navigator.currentWindow);
    }

    /// <summary>Through the window, the save and the way into a stage.</summary>
    [Fact]
    public void A_level_is_felt_in_the_next_fight()
    {
        var (first, second) = (Strike(raises: 1), Strike(raises: 2));
        // Compares ratios and not amounts, since the damage taken also depends on hero and
        // monster. If level 2 is designed to hit 1.2 times as hard, the measured loss has to grow
        // by 1.2 as well, give or take 0.02.
        Assert.Equal(second.Designed / first.Designed, second.Taken / first.Taken, 0.02);
        Assert.True(second.Taken > first.Taken);
    }

    /// <summary>What the quake takes from the first monster of the road.</summary>
    static (float Taken, float Designed) Strike(int raises)
    {
        // Far more health than one strike takes, so the loss isn't cut short by the monster's
        // death.
        const float plenty = 1e6f;
        using var player = AtTheTree(heroLevel: 10, gold: 9999, 0, (0, 1));
        player.Game.Keys(Quake + string.Concat(Enumerable.Repeat("! ", raises)));
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var fight = new StageFight(player);
        Controls.Hold("Horizontal+");
        BaseCharacterController? monster = null;
        // Walks right for up to 20 seconds until a monster that can be hurt is between 1 and 4
        // units ahead. The condition also stores the monster that it found.
        player.Game.RunUntil(() => (monster = fight.Battle.listEnemies.Find(monster => monster.CanHurt && monster.Object.ScenePlace.X - fight.Hero.Object.ScenePlace.X is > 1 and < 4)) != null, 20);
        Controls.Release("Horizontal+");
        // The base value comes first and the filling up second; otherwise he would keep his old
        // health under the new maximum.
        monster!.stat.health.BaseValue = plenty;
        monster.stat.SetFullHp();
        var before = monster.stat.health.Hp;
        Controls.Tap("Skill1");
        // Stops at the first loss, so what is measured is what has been taken up to that frame.
        player.Game.RunUntil(() => monster.stat.health.Hp < before, 5);
        return (before - monster.stat.health.Hp, ObjectDataManager.Instance.GetSkill<SkillActive>(0, 1)!.DataLevel[raises].Attack);
    }

    /// <summary>Whoever can fight shows all his skills beside the tree. Then he stands at ease again.</summary>
    [Theory, EachHero]
    public void Chosen_skills_are_played(int hero)
    {
        using var player = new Player(0);
        player.Hub.CreateHero(hero, "Alden");
        player.Hub.SelectPlayerStartGame(0);
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        SceneMainMenu.Instance.controlsUI.controlUIBottom.SkillOnClick();
        player.Game.Run(0.5);
        // A hero without such a figure in the menu has nothing to play, so the test ends here
        // without a check.
        if (MainMenuController.Instance.MyController?.skeletonAnimation is not { } figure) return;
        var place = figure.Object.ScenePlace;
        // These are skills whose base is a SkillActive in every hero's tree; another number could
        // fail at the cast below.
        foreach (var skill in (int[])[1, 4, 5, 10, 11, 19])
        {
            var clip = ((SkillActive)Node(skill).Skill.SkillBase!).NameAnimChar;
            Node(skill).ClickSelect();
            player.Game.Frames(5);
            // Track 1 carries the skill and track 0 the idle clip. A skill without a clip of its
            // own isn't expected to start anything.
            if (clip != "") Assert.NotEqual("", figure.Current(1).Clip);
            player.Game.Run(4);
            // Four seconds later track 1 has to be empty again. A clip that loops or hangs would
            // show here, and before the next skill is chosen.
            Assert.Equal(("", "idle"), (figure.Current(1).Clip, figure.Current(0).Clip));
        }
        Assert.Equal(place, figure.Object.ScenePlace);
    }

    /// <summary>Its dot says whether a press brings something now. Nobody is called to spend gems.</summary>
    [Theory]
    [InlineData(1, 100, 0, true)]
    [InlineData(1, 99, 0, false)]
    [InlineData(1, 99, 999, false)]
    public void The_door_says_when_there_is_something_to_learn(int heroLevel, int gold, int gems, bool told)
    {
        using var player = AtTheTree(heroLevel, gold, gems);
        // The first skill costs 100 gold. With 99 the dot stays off, even where 999 gems would pay
        // for it.
        Assert.Equal(told, SceneMainMenu.Instance.controlsUI.controlUIBottom.notiSkill!.On);
    }

    [Theory]
    [InlineData(0, "", false)]
    [InlineData(1000, "", true)]
    [InlineData(1000, "0", true)]
    public void Testers_read_what_is_learned_and_what_gems_could_raise(int soul, string ids, bool canPay)
    {
        // Level 1 is learned where an id is given. Gold is 0 in all rows, so the gem check can say
        // yes while the gold check says no.
        using var player = AtTheTree(50, 0, soul, ids == "" ? [] : [(0, 1)]);
        var hero = MainMenuController.Instance;
        Assert.Equal((ids, canPay, false), (string.Join(' ', hero.GetEquipedSkillsId()), hero.CheckSoulUpdateSkill(0), hero.CheckGoldUpdateSkill(0)));
    }
}
