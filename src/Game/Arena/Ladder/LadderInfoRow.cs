/*
 * Draws one member of the ladder group and hands a click on to the ladder window. FillData sets
 * all that the row shows, so a row can be filled again for another hero, and a click then acts on
 * the latest fill.
 */
namespace Game;

/// <summary>One hero's line in the list of the group.</summary>
public sealed class LadderInfoRow : Component
{
    const float alphaDefeat = 0.5f;

    public ControlUILadder ladder = null!;
    public SceneObject selectedObj = null!, iconDefeat = null!;
    public Picture rank = null!;
    public Label nameUser = null!, level = null!, battlePoint = null!, win = null!;

    public Picture face = null!;

    /// <summary>Each defeat puts one out.</summary>
    public Picture[] hearts = [];

    /// <summary>
    /// The caller's own index for this row. It goes back unchanged to SelectRowDashboard, so it
    /// must fit the list which that method reads.
    /// </summary>
    int dataIndex;
    string id = "";

    public bool IsSelected { get; private set; }

    public void FillData(DataUser data, bool isDefeat, bool isSelect, int dataIndex)
    {
        (this.dataIndex, IsSelected, id) = (dataIndex, isSelect, data.dtl.id);
        selectedObj.On = isSelect;
        iconDefeat.On = isDefeat;
        face.Sprite = UtilityGame.GetSpriteHeroName(data.dt.h);
        for (var i = 0; i < hearts.Length; i++)
        {
            hearts[i].Object.On = !isDefeat;
            // Hearts go dark from the end of the array: with three hearts and wa = 1, places 0 and
            // 1 stay white and place 2 turns dark.
            hearts[i].Colour = Colour.Of(i < hearts.Length - data.dtl.wa ? 0xffffff : 0x3a2018);
        }
        Get<Widget>()!.Alpha = isDefeat ? alphaDefeat : 1;
        rank.Sprite = ControlUILadderReward.SpriteOf(data.dtl.rk);
        nameUser.Text = data.dt.n;
        level.Text = NumberText.Level(data.dt.l);
        battlePoint.Text = UtilityGame.ConvertKMT(data.dt.po);
        win.Text = $"{data.dtl.wi}";
    }

    /// <summary>An X for each defeat, at most two.</summary>
    public static string MarksOf(DataLadder standing) => new('X', Math.Clamp(standing.wa, 0, 2));

    public void OnClickSelect()
    {
        TesterNote.Tell(nameUser.Text, id);
        ladder.SelectRowDashboard(dataIndex);
    }
}
