/// <summary>What blows, stuns, ice and death do to a hero, and that it ends.</summary>
public class HeroTroubleTests
{
    const float Left = -PracticeGround.Gate;

    [Fact]
    public void Nothing_hurts_a_hero_who_enters_or_dashes()
    {
        using var fight = new PracticeFight();
        var health = fight.Hero.stat.health;
        var full = health.Hp;
        fight.Strike(200);
        fight.Play("60 Dash 5");
        // Five frames into the dash the same strike is harmless. The one 40 frames later must
        // hurt, which shows that the strike reaches him at all.
        fight.Strike(200);
        Assert.Equal(full, health.Hp);
        fight.Play("40");
        fight.Strike(200);
        Assert.True(health.Hp < full);
    }

    [Fact]
    public void A_hit_shows_and_throws_back_for_a_moment()
    {
        using var fight = PracticeFight.InControl();
        fight.Strike(100, push: true);
        Assert.Equal("idle hurt idle", fight.Play("40"));
        Assert.InRange(fight.X, -4.4f, -4.25f);
        // From 0.1 inside the gate there is no room for the whole throw, so he must be held on the
        // near side of it.
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = Left + 0.1f });
        fight.Strike(100, push: true);
        fight.Play("10");
        Assert.InRange(fight.X, Left, Left + 0.3f);
    }

    [Fact]
    public void A_dazed_hero_does_nothing_until_the_last_stun_has_passed()
    {
        using var fight = PracticeFight.InControl();
        fight.Hero.Stun(0.5f);
        fight.Play("20");
        fight.Hero.Stun(0.5f);
        // By now 45 frames have passed since the first stun, which alone would be over; the second
        // one, of 0.5 seconds or 30 frames, still holds. It ends within the next 10, and the held
        // attack starts without an idle between.
        Assert.Equal("stun", fight.Play("+Horizontal+ +Attack 25"));
        Assert.Equal("stun attack_1", fight.Play("10"));
    }

    [Fact]
    public void Who_is_dazed_in_the_air_stays_so_on_the_ground()
    {
        using var fight = PracticeFight.InControl();
        fight.Play("Jump 20");
        fight.Hero.Stun(2);
        // The stun doesn't stop the fall: he comes down first, and its clip takes over on the
        // ground.
        Assert.Equal("jump_fall stun", fight.Play("90"));
        Assert.Equal("stun idle attack_1", fight.Play("40 Attack 1"));
    }

    [Fact]
    public void A_freeze_stops_the_picture_and_a_revive_ends_it()
    {
        using var fight = PracticeFight.InControl();
        fight.Hero.SetFreeze();
        fight.Play("10");
        Assert.False(fight.Hero.skeletonAnimation!.On);
        // Called without EndFreeze, so the revive itself must set the picture going again.
        fight.Hero.ReviveTimeOver();
        Assert.EndsWith("appear idle run", fight.Play("60 +Horizontal+ 5"));
    }

    [Fact]
    public void A_hero_frozen_in_his_entrance_ends_it_afterwards()
    {
        using var fight = new PracticeFight();
        fight.Play("20");
        fight.Hero.SetFreeze();
        fight.Play("60");
        // The 60 frames would have finished the entrance, but frozen he gets no control. The
        // entrance ends after the thaw.
        Assert.False(fight.Hero.isControl);
        fight.Hero.EndFreeze();
        Assert.Equal("appear idle attack_1", fight.Play("60 Attack 1"));
    }

    [Fact]
    public void A_freeze_ends_a_dash_where_the_body_is()
    {
        using var fight = PracticeFight.InControl();
        fight.Play("Dash 15");
        var body = fight.Hero.transformPosAnim.ScenePlace.X;
        // During a dash the body runs ahead while the hero's own place stays behind. The freeze
        // must bring that place to the body and switch rootCollider off, or he would jump back.
        Assert.True(body > fight.X + 1);
        fight.Hero.SetFreeze();
        fight.Play("20");
        Assert.Equal((body, false), (fight.X, fight.Hero.rootCollider!.On));
        fight.Hero.EndFreeze();
        Assert.EndsWith("attack_1", fight.Play("5 Attack 1"));
    }

    [Fact]
    public void A_dash_that_outlasts_the_battle_gives_no_control_back()
    {
        using var fight = PracticeFight.InControl();
        fight.Play("Dash 5");
        // The battle ends 5 frames into the dash, so the end of the dash comes later and must not
        // hand control back. The held attack would show it.
        fight.Hero.FinishGamePlay();
        fight.Play("+Attack 60");
        Assert.False(fight.Hero.isControl || fight.Hero.isAttack);
    }

    [Fact]
    public void The_dead_lie_still_and_come_back_with_a_part_of_their_health()
    {
        using var fight = PracticeFight.InControl();
        var health = fight.Hero.stat.health;
        fight.Strike(1e6f);
        // The attack held through the 30 frames brings no swing, as he is dead.
        Assert.Equal("idle die", fight.Play("+Attack 30 -Attack"));
        Assert.Equal((0f, true), (health.Hp, fight.Hero.isDead));
        Assert.True(fight.Hero.ReviveGameOver());
        Assert.Equal("die appear idle attack_1", fight.Play("60 Attack 1"));
        Assert.Equal(ObjectDataManager.Instance.dataReviveValue.gameOverPercentHpRevive, health.GetPercent(), 2);

        health.SetPercent(0.2f);
        fight.Hero.ReviveTimeOver();
        // This revive adds its share to the health that is left, here 0.2, where ReviveGameOver
        // started from zero.
        Assert.Equal(0.2f + ObjectDataManager.Instance.dataReviveValue.timeOverPercentHpRevive, health.GetPercent(), 2);
    }

    [Fact]
    public void Nothing_hurts_who_stands_up_again_until_he_could_get_away()
    {
        using var fight = PracticeFight.InControl();
        fight.Hero.ReviveTimeOver();
        fight.Game.RunUntil(() => fight.Hero.isControl, 5);
        // The time is counted from the moment he has control: after 1.5 seconds a deadly strike
        // does nothing, after 3 it kills.
        fight.Game.Run(1.5);
        fight.Strike(1e6f);
        Assert.False(fight.Hero.isDead);
        fight.Game.Run(1.5);
        fight.Strike(1e6f);
        Assert.True(fight.Hero.isDead);
    }
}
