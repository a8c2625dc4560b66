using Tovana.Common.Script.Manager.AppSetting;

namespace Tovana.App.Tests.Ui;

/// <summary>Questions, messages and the choice of what comes next.</summary>
public sealed class PopupTests : RunningApp
{
    private static readonly SceneDataInfo s_lecture = new LectureDataInfo { courseCode = "MT101" }, s_next = new LectureDataInfo { courseCode = "MT102" };

    private static PopupManager Popups => PopupManager.Instance;

    [Fact]
    public void AQuestionIsAnsweredWhileTheGameIsPaused()
    {
        var answers = new List<string>();
        Game.Clock.TimeScale = 0;
        Popups.ShowAlert(new AlertOption { confirmCallBack = () => answers.Add("leave"), cancelCallBack = () => answers.Add("stay") });
        Step(1);
        Tap("play");
        Tap("home");
        Assert.Equal(["stay", "leave"], answers);
        Tap("close");
        Step(0.3f);
        Assert.Null(Popups.Alert);
        Assert.Null(Find("play"));
    }

    /// <summary>Two hands that touch wildly open a question and answer it as soon as it can be answered. The whole screen doesn't flash by that.</summary>
    [Fact]
    public void TheScreenChangesAtMostTwiceASecond()
    {
        const int Seconds = 10;
        UiNodes.Canvas("scene", CanvasMode.Overlay, 0).Panel(Color.White).Fill();
        Popups.ShowAlert(new AlertOption());
        Step(1);
        var answer = Game.Input.FindTargets().First(static target => target.Node.Name == "play").Point;
        var (changes, wasDark, hand) = (0, true, Task.CompletedTask);
        for (var frame = 0; frame < Seconds * 60; frame++)
        {
            if (Popups.Alert is null)
                Popups.ShowAlert(new AlertOption());
            if (hand.IsCompleted)
                hand = Game.Input.Tap(answer);
            Game.Step();
            using var picture = Game.Screen.TakePicture(9);
            var isDark = picture.GetPixel(0, 0).R < 0.7f;
            changes += isDark == wasDark ? 0 : 1;
            wasDark = isDark;
        }
        // The question of before is answered, too.
        Assert.InRange(changes - 1, Seconds, 2 * Seconds);
    }

    /// <summary>The key for it asks and takes back the question: whoever hammers on it finds the last one all the same.</summary>
    [Fact]
    public void AQuestionIsSoonSeenHoweverOftenItWasTakenBack()
    {
        for (var i = 0; i < 20; i++)
        {
            Popups.ShowAlert(new AlertOption());
            Step(0.1f);
            Popups.HideAlert();
        }
        Popups.ShowAlert(new AlertOption());
        Step(2);
        Tap("play");
        Assert.Null(Popups.Alert);
    }

    [Fact]
    public void AnAlertWithoutAnswersGoesByItselfAndLeavesTheNextOneAlone()
    {
        static AlertOption Alert(bool hasAnswer) => new() { useConfirmButton = hasAnswer, useCancelButton = false, useCloseButton = false };

        Popups.ShowAlert(Alert(false));
        Step(1.5f);
        Popups.HideAlert();
        var question = Alert(true);
        Popups.ShowAlert(question);
        Step(3);
        Assert.Same(question, Popups.Alert);
        Popups.ShowAlert(Alert(false));
        Step(2.1f);
        Assert.Null(Popups.Alert);
    }

    [Theory]
    [InlineData("card", PopupClickButtonType.NextSceneSelection_Next)]
    [InlineData("play", PopupClickButtonType.NextSceneSelection_Next)]
    [InlineData("retry", PopupClickButtonType.NextSceneSelection_Retry)]
    [InlineData("home", PopupClickButtonType.NextSceneSelection_Home)]
    public void WhatComesNextIsChosenOnce(string button, PopupClickButtonType expected)
    {
        var choices = new List<PopupClickButtonType>();
        Popups.ShowPopup(new NextSceneSelectionPopupOption(s_lecture, s_next) { confirmCallBack = choices.Add });
        Step(3);
        if (button == "card")
            Tap(Middle + new Vector2(331, 100));
        else
            Tap(button);
        Tap(Middle + new Vector2(331, 100));
        Assert.Equal([expected], choices);
        Assert.Null(Popups.Popup);
    }

    /// <summary>Who has played enough for today finds Bimo asleep.</summary>
    [Fact]
    public void NobodyPlaysAgainBeyondTheLimit()
    {
        var choices = new List<PopupClickButtonType>();
        GameDataManager.Instance.appSettingLockInfo.Change(LockType.Count, new SettingViewOptionItemInfo("", 0));
        Popups.ShowPopup(new NextSceneSelectionPopupOption(s_lecture, null) { confirmCallBack = choices.Add });
        Step(1);
        Tap("retry");
        Assert.Equal((true, true), (AppSettingManager.Instance.IsShown, Popups.Popup is not null));
        Assert.Empty(choices);
    }

    /// <summary>The server hears once of what differs from the start. A lecture that it doesn't know, or its silence, stops nobody.</summary>
    [Theory]
    [InlineData("MN401", false, false, "POST"), InlineData("MN401", true, false, "POST"), InlineData("MN401", false, true, "POST"), InlineData("MT101", false, false, "")]
    public void AHeartIsKeptWithTheChoiceAndItsFailureStopsNobody(string code, bool isRefusing, bool isSilent, string told)
    {
        var (host, choices) = (Game.Services.Get<HostScript>(), 0);
        End(GameDataManager.Instance.GetOverallListData());
        (host.IsRefusing, host.IsSilent) = (isRefusing, isSilent);
        Popups.ShowPopup(new NextSceneSelectionPopupOption(new LectureDataInfo { courseCode = code }, null) { confirmCallBack = _ => choices++ });
        Step(1);
        foreach (var _ in Enumerable.Range(0, 3))
            Tap("heart");
        Tap("home");
        Step(4);
        Assert.Equal((1, told), (choices, string.Join(", ", host.Requests.Where(static request => request.Path.Contains("bookmark")).Select(static request => request.Method))));
        Assert.Equal(told.Length == 0 ? 1 : 0, Failures.Count);
        Failures.Clear();
    }

    /// <summary>A child that may not play again today stays at the choice; what it changes there afterwards is told, too.</summary>
    [Fact]
    public void AHeartThatIsTakenBackAfterARefusalIsForgotten()
    {
        End(GameDataManager.Instance.GetOverallListData());
        GameDataManager.Instance.appSettingLockInfo.Change(LockType.Count, new SettingViewOptionItemInfo("", 0));
        Popups.ShowPopup(new NextSceneSelectionPopupOption(new LectureDataInfo { courseCode = "MN401" }, null) { confirmCallBack = static _ => { } });
        Step(1);
        foreach (var name in new[] { "heart", "retry", "heart", "home" })
        {
            Find(name)!.Click();
            Step(0.5f);
        }
        Assert.Equal(["POST", "PUT"], Game.Services.Get<HostScript>().Requests.Where(static request => request.Path.Contains("bookmark")).Select(static request => request.Method));
    }

    [Fact]
    public void AChildForWhomNothingIsKeptCanLogIn()
    {
        var choices = new List<PopupClickButtonType>();
        GameDataManager.Instance.SetUserInfo(GameDataManager.CreateDefaultUserDataInfo());
        Popups.ShowPopup(new NextSceneSelectionPopupOption(s_lecture, null) { confirmCallBack = choices.Add });
        Step(1);
        Tap("heart");
        Step(1);
        Tap("back");
        Step(0.2f);
        Tap("heart");
        Step(1);
        Tap("confirm");
        Assert.Equal([PopupClickButtonType.NextSceneSelection_Login], choices);
    }

    [Fact]
    public void AMessageIsAnsweredAlsoWhenNoSceneIsThere()
    {
        Game.Scenes.Find<EventSystem>()!.Node.DestroyNow();
        var answers = new List<PopupClickButtonType>();
        var option = new PopupOption { popupType = PopupType.NotFindPage, useCancelButton = true, cancelCallBack = answers.Add };
        Popups.ShowEventSystem();
        Popups.ShowPopup(new PopupOption { popupType = PopupType.Pause });
        Popups.ShowPopup(option);
        Step(1);
        Assert.Null(Find("play"));
        Tap("Cancel");
        Tap("Cancel");
        Assert.Equal([PopupClickButtonType.CancelButton], answers);
        Assert.Same(option, Popups.Popup);
        Tap("OK");
        Assert.Null(Popups.Popup);
    }
}
