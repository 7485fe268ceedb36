/// <summary>The controls on the battle's screen, as a finger and a keyboard find them.</summary>
public class BattleControlsTests
{
    static bool Shows(string name) => Scenes.FindAll<ControlButton>().Exists(button => button.control == name && button.Shown);

    [Fact]
    public void Stick_and_buttons_come_with_the_first_finger_and_go_with_the_first_key()
    {
        using var fight = PracticeFight.InControl();
        var input = fight.Game.Application.Input;
        Assert.True(Shows("Dash") && Shows("Skill1") && !Shows("Skill4") && !Shows("Attack"));
        input.PointerDown(5, 0, 100);
        fight.Play("2");
        Assert.True(Shows("Dash") && Shows("Attack") && Shows("Jump"));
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
        input.PointerDown(5, -500, -250);
        fight.Play("2");
        input.PointerUp(5, -500, -250);
        input.PointerDown(5, -500, -250);
        input.PointerMoved(5, -440, -240);
        var from = fight.X;
        Assert.EndsWith("run", fight.Play("10"));
        Assert.True(fight.X > from + 0.3f);
        input.PointerDown(6, 540, -160);
        Assert.EndsWith("attack_1", fight.Play("3"));
        input.PointerUp(6, 540, -160);
        input.PointerUp(5, -440, -240);
        Assert.EndsWith("idle", fight.Play("40"));
    }

    [Fact]
    public void The_keys_are_told_until_the_first_blows_have_landed()
    {
        using var fight = PracticeFight.InControl(-1.2f);
        Assert.True(Scenes.FindAll<FirstFightHint>().Exists(hint => hint.Shown));
        fight.Play("+Attack 100 -Attack 60");
        Assert.DoesNotContain(Scenes.FindAll<FirstFightHint>(), hint => hint.Shown);
        fight.Game.Load(PracticeGround.Name);
        fight.Game.Frames(2);
        Assert.DoesNotContain(Scenes.FindAll<FirstFightHint>(), hint => hint.Shown);
    }
}
