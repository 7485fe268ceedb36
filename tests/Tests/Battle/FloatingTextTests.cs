/// <summary>
/// Checks the numbers that float up over a fight: their wording, their edge colour, how quick hits
/// are added up, and how a text moves and is used again. Begin gives the battle manager its number
/// object, then a test causes damage through a fighter's stat or calls the manager directly. The
/// result is read from the TextHPLost objects in the scene, or from the lostText that a stat holds
/// on to.
/// </summary>
public class FloatingTextTests
{
    static Battlefield Begin()
    {
        var battle = new Battlefield();
        battle.Manager.objHp = Assets.Get<SceneObject>("Battle/HitNumber");
        return battle;
    }

    /// <summary>
    /// Takes the last text found, so it suits only tests that have made a single one.
    /// </summary>
    static string Last() => Scenes.FindAll<TextHPLost>()[^1].text.Text;

    [Theory]
    [InlineData(-114.5f, "-114")]
    [InlineData(-115.5f, "-116")]
    [InlineData(-0.2f, "Miss")]
    public void Damage_is_shown_in_whole_numbers(float damage, string text)
    {
        // Halves go to the even neighbour: -114.5 becomes -114, and -115.5 becomes -116. What
        // rounds to zero, as -0.2 does, is shown as a miss.
        using var battle = Begin();
        battle.Manager.SetHpLostInMap(default, damage, isCrit: true);
        Assert.Equal(text, Last());
    }

    [Fact]
    public void What_the_player_loses_never_looks_like_what_he_deals()
    {
        using var battle = Begin();
        var (hero, rival, monster) = (battle.Hero(), battle.Hero(), battle.Monster());
        rival.isEnemy = true;
        foreach (var isCrit in (bool[])[false, true])
        {
            var (own, dealt) = (Edge(hero), Edge(monster));
            // The rival is a hero too, but on the other side, so his loss must look like a
            // monster's and unlike the player's own.
            Assert.Equal((dealt, false), (Edge(rival), own == dealt));

            Colour Edge(BaseCharacterController loser)
            {
                battle.Game.Run(0.4);
                loser.stat.ReduceHealth(10, default, isCrit);
                return loser.stat.lostText!.text.EdgeColour;
            }
        }
    }

    [Fact]
    public void What_poison_takes_never_looks_like_a_weak_blow()
    {
        using var battle = Begin();
        var monster = battle.Monster();
        monster.Bleed(10);
        // Read before the blow, because the blow goes into the same text and changes its edge.
        var poison = monster.stat.lostText!.text.EdgeColour;
        monster.ReduceHealth(90, isCrit: false);
        // Poison of 10 and a blow of 90 are added up to 100, and the blow's colour wins.
        Assert.Equal(("-100", false), (monster.stat.lostText.text.Text, monster.stat.lostText.text.EdgeColour == poison));
    }

    [Fact]
    public void Quick_hits_on_one_fighter_are_one_number()
    {
        using var battle = Begin();
        var (first, second) = (battle.Monster(), battle.Monster());
        for (var hit = 0; hit < 5; hit++)
        {
            first.stat.ReduceHealth(10, default, isCrit: hit == 1);
            if (hit == 0) second.stat.ReduceHealth(7, default, isCrit: false);
            battle.Game.Run(0.1);
        }
        // Five hits of 10 end up in two texts, 20 and 30, while the 7 of the other monster stays
        // apart. Order compares strings, so "-7" comes last.
        Assert.Equal(["-20", "-30", "-7"], Scenes.FindAll<TextHPLost>().Where(text => text.Shown).Select(text => text.text.Text).Order());
    }

    [Theory]
    [InlineData(2, "x2")]
    [InlineData(1.5f, "x1.5")]
    [InlineData(2.99f, "x3")]
    [InlineData(1.05f, "x1")]
    public void Factors_have_a_decimal_only_where_it_says_more(float factor, string text)
    {
        // One decimal is kept unless it is zero: 2.99 rounds to 3.0 and loses it. As a float, 1.05
        // lies just under its value and rounds down to 1.0.
        using var battle = Begin();
        battle.Manager.SetTextMultiDamage(default, factor);
        Assert.Equal(text, Last());
    }

    [Fact]
    public void A_text_rises_from_its_place_and_goes_back_to_the_pool()
    {
        using var battle = Begin();
        battle.Manager.SetHpLostInMap(new(3, 1, 0), -50, isCrit: true);
        var text = Scenes.FindAll<TextHPLost>().Single();
        var large = text.Object.Scale.X;
        battle.Game.Run(0.5);
        // It began at a height of 1, so it has risen by 0.5 to 1.5 in half a second.
        Assert.InRange(text.Object.ScenePlace.Y, 1.5f, 2.5f);
        battle.Game.Run(0.2);
        Assert.False(text.Shown);

        battle.Manager.SetHpGainInMap(new(-2, 0, 0), 12.1f);
        // The very same object is used again, so place, opacity and the larger size of the
        // critical hit must all have been set anew. A gain is rounded up: 12.1 shows 13.
        Assert.Same(text, Scenes.FindAll<TextHPLost>().Single());
        Assert.Equal(("13", new Vector3(-2, 0, 0), 1f), (text.text.Text, text.Object.ScenePlace, text.text.Alpha));
        Assert.True(text.Object.Scale.X < large);
    }
}
