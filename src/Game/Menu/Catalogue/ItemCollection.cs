namespace Game;

/// <summary>A monster, its name, and the points that it brings. Who was never met keeps his secrets.</summary>
public sealed class ItemCollection : Component
{
    const int TextSpacing = 17;

    public EnemyPicture picture = null!;
    public Label txtName = null!, txtScore = null!;

    /// <summary>Leads to what the points are good for. In a list only the first has it.</summary>
    public Button objInfo = null!;

    public void SetInfo(int id)
    {
        picture.Init(id);
        txtName.Text = ObjectDataManager.Instance.GetEnemyNameById(id);
        txtScore.Text = picture.isShow ? $"{ObjectDataManager.Instance.listEnemiesScore[id]} LP" : "???";
    }

    public void OnClickButton()
    {
        PopupManager.Instance.UpdateInfo(UtilityGame.NotificationHowToLeaderboard, UtilityGame.NotificationLeaderboardInfo, TextSpacing);
        PopupManager.Instance.OpenInfo();
    }
}
