/*
 * Plays one swing at a time from the chain at input.indexAnimAttack. Execute does nothing while an
 * attack is running except note the time of the press. A combo that goes on keeps its chain,
 * otherwise Draw picks one.
 */
namespace Game;

/// <summary>The plain attack: chains of swings, as long as the player goes on.</summary>
public class Attack(InputHandler input) : PlayerAction(input)
{
    public override void Execute() => ComboAttack(skeleton.GetAnimAttacks());

    protected void ComboAttack(List<AnimAttacks> chains)
    {
        if (!IsAllowed) return;
        if (!control.isAttack)
        {
            control.SetSpeed(SpeedType.AttackSpeed, control.QuickerAttacks);
            control.isAttack = true;
            if (!input.GoesOn) Draw(chains);
            input.isCombo = true;
            AttackComboAnim(chains);
            TellLesson(InputHandler.AttackActionName, isMeant: !input.mouse.HasLed);
        }
        // Noted for presses during a swing, too, not only for those that start one.
        input.timeLastAttack = Clock.Game;
    }

    protected void AttackComboAnim(List<AnimAttacks> chains)
    {
        var chain = chains[input.indexAnimAttack];
        skeleton.SetAnimation(Tracks.Acts, chain.GetCurrNameAnim(), false);
        control.reduceDamage = 1;
        control.PlayActionSound(chain.GetSound());
        chain.GrowAnim();
        // An index of 0 after growing means the chain is through, so the next swing starts a newly
        // drawn one.
        if (chain.index == 0) Draw(chains);
    }

    /// <summary>Any chain, from its first step.</summary>
    void Draw(List<AnimAttacks> chains)
    {
        input.indexAnimAttack = RandNumber.Random(0, chains.Count);
        chains[input.indexAnimAttack].index = 0;
    }
}
