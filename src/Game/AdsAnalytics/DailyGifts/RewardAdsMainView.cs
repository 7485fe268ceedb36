using System.Collections.Immutable;

namespace Game;

/// <summary>One of the day's gifts.</summary>
public sealed class RewardAdsMainView : Component
{
    public ItemviewEndGameBase reward = null!;
    public Label timeTitle = null!, autoReward = null!, multiLabel = null!, buttonLabel = null!;
    public Button button = null!;

    /// <summary>Shows who writes the card.</summary>
    public Picture stamp = null!;
    public ImmutableArray<PostcardWriter> writers = [];

    /// <summary>Marks the best gift of the day, and those that were taken.</summary>
    public SceneObject special = null!, fade = null!;

    public void Init(int index, Item item, CSVDataVideoRewardMain row, int multiplier)
    {
        timeTitle.Text = Place(index + 1);
        reward.SetItem(item, false, 0);
        // A member's hero fights alone anyway.
        autoReward.Object.Parent!.On = !Hub.isActiveAutoMode;
        autoReward.Text = TimeText.Short(row.autoTime);
        multiLabel.Text = multiplier > 1 ? $"x{multiplier}" : "";
        special.On = row.isSpecial;
    }

    static string Place(int number) => number <= 3
        ? Localize.Text($"gift_{number}")
        : Localize.Text("gift_later", number);

    /// <param name="ahead">How many others come before it. Those below 0 were taken.</param>
    public void Show(int ahead)
    {
        fade.On = ahead < 0;
        stamp.Sprite = "stamp_" + writers[Postcard.Ahead(ahead, writers.Length)].Art;
        button.Object.On = false;
    }

    /// <summary>Counts down to the next gift. When its time has come, the keys go there.</summary>
    public void CountDownTime(int secondsLeft)
    {
        var waited = button is { On: false, Object.On: true };
        button.Object.On = true;
        button.On = secondsLeft < 1;
        if (waited && button.On) Focus.GoTo(button);
        buttonLabel.Text = button.On ? Localize.Text("claim") : TimeText.Left(TimeSpan.FromSeconds(secondsLeft));
    }
}
