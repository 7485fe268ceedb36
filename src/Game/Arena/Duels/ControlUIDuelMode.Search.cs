/*
 * Finds heroes by name, a page at a time, and offers nearby ones before the first search. Each
 * request takes a new number from question, and its answer counts only while that number is still
 * the newest. A changed name resets the paging, an answer sets the page buttons and the counter,
 * and a failure goes back to the page shown before.
 */
namespace Game;

/// <summary>Looks for heroes by a part of their name.</summary>
public sealed partial class ControlUIDuelMode
{
    const int APage = 30;

    public const int LongestName = 15;

    public TextBox nameSearch = null!;

    /// <summary>Says why nobody is listed.</summary>
    public Label notHaveResult = null!;

    public Button buttonSearch = null!, buttonNext = null!, buttonBack = null!;
    public Label numberSearchResult = null!;

    /// <summary>The page that was asked for, and the last one that was shown.</summary>
    int currentPage, shownPage;

    /// <summary>
    /// Number of the newest request. Raising it makes answers that are still on their way stale.
    /// </summary>
    int question;
    /// <summary>
    /// Set by Ask and cleared by its answer or by a new name. Turn refuses meanwhile, so
    /// currentPage can't run ahead of the answers.
    /// </summary>
    bool waitingResult;

    public void Search()
    {
        if (UtilityGame.IsNameValid(nameSearch.Value.Trim())) Ask();
        else ShowNobody("opponent_name_rule");
    }

    /// <summary>Before the player searches, the list shows heroes of his strength.</summary>
    void ShowNear()
    {
        var asked = ++question;
        Server.GetListByName(Hub.currentDataPlayer!.GetPVPId(), "", 0, (_, _, near) =>
        {
            // When nobody is near, the list and its text stay as they are.
            if (asked != question || near.Count == 0) return;
            (notHaveResult.Text, numberSearchResult.Text) = ("", Localize.Text("duel_near"));
            showFriendSearch.FillData(near);
            // With followed heroes the focus is left to GetFollowerCallBack.
            if (arrives && Duels.listFollower.Count == 0 && showFriendSearch.First is { } first) Focus.GoTo(first);
        });
    }

    public void Next() => Turn(1);
    public void Back() => Turn(-1);

    void Turn(int pages)
    {
        if (waitingResult) return;
        currentPage += pages;
        Ask();
    }

    /// <summary>Asks for a page. Answers to earlier questions are dropped.</summary>
    void Ask()
    {
        var (asked, me) = (++question, Hub.currentDataPlayer!.GetPVPId());
        waitingResult = true;
        Server.GetListByName(me, nameSearch.Value.Trim(), currentPage, (code, count, found) =>
        {
            if (asked == question) SearchByNameResult(code, count, found);
        });
    }

    /// <summary>A new name begins at its first page.</summary>
    void ResetSearch()
    {
        // Without this, a late answer for the old name would fill the list under the new one.
        question++;
        waitingResult = false;
        currentPage = shownPage = 0;
        numberSearchResult.Text = "";
        ShowPages(false);
    }

    void ShowPages(bool on)
    {
        // The search button gives way to the page buttons and returns with a new name or a result
        // that fits on one page.
        buttonSearch.Object.On = !on;
        buttonNext.Object.On = buttonBack.Object.On = on;
    }

    void ShowNobody(string why)
    {
        showFriendSearch.FillData(new List<DataPlayerInGamePlay>());
        notHaveResult.Text = Localize.Text(why);
    }

    void SearchByNameResult(ErrorCode code, int countTotal, List<DataPlayerInGamePlay> found)
    {
        waitingResult = false;
        if (code != ErrorCode.Success)
        {
            // If the step from page 1 to page 2 fails, this returns to 1, so the next press of
            // Next asks for 2 again.
            currentPage = shownPage;
            ShowNobody("disconnect_server");
            return;
        }
        shownPage = currentPage;
        notHaveResult.Text = found.Count == 0 ? Localize.Text("no_opponent_found") : "";
        showFriendSearch.FillData(found);
        showFriendSearch.ResetScroll();
        ShowPages(countTotal > APage);
        // On page 1 with 12 found of 42, shown is 30 + 12 = 42. Back is on because 42 > 30, and
        // Next is off because 42 < 42 is false.
        var shown = currentPage * APage + found.Count;
        (buttonBack.On, buttonNext.On) = (shown > APage, shown < countTotal);
        numberSearchResult.Text = $"{shown}/{countTotal}";
        if (showFriendSearch.First is { } first) Focus.GoTo(first);
    }
}
