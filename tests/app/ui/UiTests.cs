using R3;
using Tovana.Common.Script.Manager.CameraControl;
using Tovana.Common.Script.Manager.LectureState;

namespace Tovana.App.Tests.Ui;

/// <summary>What lies over every scene: buttons, stars, celebrations and the cover.</summary>
public sealed class UiTests : RunningApp
{
    private static CommonUIManager Buttons => CommonUIManager.Instance;

    [Fact]
    public void ButtonsAnswerWhereTheyStandAndOnlyWhileTheyAreAwakeAndOnShow()
    {
        var clicks = new List<string>();
        foreach (var type in new[] { CommonUIButtonType.CloseButton, CommonUIButtonType.RetryButton, CommonUIButtonType.SkipButton })
            Buttons.GetButtonSubject(type)!.Subscribe(scene => clicks.Add($"{type} {scene.courseCode}"));
        Vector2 close = new(1920 - 132, 1080 - 132), retry = new(132, 1080 - 132), aside = Middle + new Vector2(-300, 100);

        Tap(close);
        Buttons.ShowButton(CommonUIButtonType.CloseButton);
        Buttons.ShowButton(CommonUIButtonType.RetryButton);
        Buttons.ShowButton(CommonUIButtonType.SkipButton, new Vector2(-300, 100), isAnimation: false);
        Step(1);
        Tap(close);
        Tap(retry);
        Tap(aside);
        Buttons.ButtonDisabled(CommonUIButtonType.RetryButton, false);
        Tap(retry);
        Buttons.HideButton(CommonUIButtonType.CloseButton);
        Tap(close);
        Assert.Equal(["CloseButton HomeMain", "SkipButton HomeMain", "RetryButton MT101"], clicks);
    }

    [Fact]
    public void AButtonShownAgainWhileItLeavesOrAfterAllWereSwitchedOffIsThere()
    {
        bool IsThere() => Game.Scenes.Find<CommonUIButtons>()!.Node.FindAll<Button>().Any(static button => button.Node.Name == "CloseButton" && button.IsOpen);

        Buttons.ShowButton(CommonUIButtonType.CloseButton);
        Step(1);
        Buttons.HideButton(CommonUIButtonType.CloseButton);
        Step(0.3f);
        Buttons.ShowButton(CommonUIButtonType.CloseButton);
        Step(2);
        Assert.True(IsThere());
        Buttons.ActiveAllButton(false);
        Assert.False(IsThere());
        Buttons.ShowButton(CommonUIButtonType.CloseButton);
        Assert.True(IsThere());
        var gone = Task.WhenAll(Buttons.HideAllButton(true));
        Assert.True(Game.StepUntil(() => gone.IsCompleted, 1));
        Assert.False(IsThere());
    }

    [Fact]
    public void EveryButtonIsWithinReachAndOnTheLectureInAnUprightWindow()
    {
        foreach (var type in Enum.GetValues<CommonUIButtonType>())
            Buttons.ShowButton(type, isAnimation: false);
        Game.Screen.SetWindow(500, 690);
        Step(0.2f);
        AssertWithinReach(Buttons.Node);
        var (lecture, height) = (CameraControlManager.GetViewPort(), Screen.Height);
        Assert.All(Buttons.Node.FindAll<Button>(Among.Active).SelectMany(static button => button.Node.Rect!.WorldCorners), corner => Assert.InRange(corner.Y, lecture.Bottom * height, lecture.Top * height));
    }

    [Fact]
    public void AButtonThatIsPutElsewhereWhileItMovesStaysThere()
    {
        var clicks = 0;
        Buttons.GetButtonSubject(CommonUIButtonType.ConfirmButton)!.Subscribe(_ => clicks++);
        Buttons.ShowButton(CommonUIButtonType.ConfirmButton);
        Step(0.2f);
        Buttons.SetButtonPosition(CommonUIButtonType.ConfirmButton, Vector2.Zero);
        Step(1);
        Tap(Middle);
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void BetweenScenesNoTouchGetsThroughAndThenAllDo(bool keepsPicture)
    {
        var clicks = 0;
        Buttons.GetButtonSubject(CommonUIButtonType.ConfirmButton)!.Subscribe(_ => clicks++);
        Buttons.ShowButton(CommonUIButtonType.ConfirmButton, Vector2.Zero, isAnimation: false);
        var transition = SceneTransitionManager.Instance;
        transition._sceneTransitionOption = keepsPicture ? new SceneTransitionOption(SceneTransitionType.Capture) : null;
        End(transition.FadeOut(GameDataManager.Instance.homeDataInfo, 0.5f));
        if (keepsPicture)
            End(transition.CaptureScreen());
        Tap(Middle);
        End(transition.ResourceLoadComplete());
        End(transition.FadeIn(null, 0.5f));
        Assert.Equal(0, clicks);
        Tap(Middle);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void EveryCelebrationFliesForItsTimeAndOnUntilItIsHidden()
    {
        int Flying() => LectureStateManager.Instance.Node.FindAll<ParticleSystem>(Among.Active).Sum(static system => system.Count);

        foreach (var temp in LectureStateCompleteTempType.AllTemp.Append(LectureStateCompleteTempType.Temp3).Append(LectureStateCompleteTempType.Temp4))
        {
            var option = new LectureStateOption { completeTempOption = new() { temp = temp, lifeTime = 2 } };
            var shown = LectureStateManager.Instance.Show(LectureStateViewType.LectureComplete, option);
            Step(1.8f);
            Assert.False(shown.IsCompleted);
            Step(0.4f);
            Assert.True(shown.IsCompleted && Flying() > 10, $"{temp} shows {Flying()}");
        }
        LectureStateManager.Instance.Hide(LectureStateViewType.LectureComplete, null);
        Assert.Equal(0, Flying());
        Assert.True(LectureStateManager.Instance.Show(LectureStateViewType.LectureComplete, new()).IsCompleted);
    }

    /// <summary>Whoever waits for a view goes on, however the view ends, and nothing of it comes afterwards.</summary>
    [Fact]
    public void ANewAgeIsGreetedUntilTheChildGoesOnOrTheViewIsTakenAway()
    {
        var states = LectureStateManager.Instance;
        End(states.Show(LectureStateViewType.LevelChange, null));
        Assert.Null(states.Shown);
        var greeted = states.Show(LectureStateViewType.LevelChange, new() { to = KidLevel.FourAge, from = "unknown" });
        Step(6.2f);
        Tap(new Vector2(960, 200));
        Assert.False(greeted.IsCompleted);
        Step(1);
        Tap(new Vector2(960, 200));
        Assert.True(greeted.IsCompleted);
        greeted = states.Show(LectureStateViewType.LevelChange, new() { to = KidLevel.FourAge, from = KidLevel.SixAge });
        Step(1);
        states.Hide(LectureStateViewType.LevelChange, null);
        Step(5);
        Assert.True(greeted.IsCompleted);
        Assert.Empty(states.Node.FindAll<ParticleSystem>());
    }

    [Fact]
    public void PraiseEndsAfterItsTimeOrWithATapAndIsHiddenByWhoeverAskedForIt()
    {
        var praise = LectureStateManager.Instance.Praise;
        GameDataManager.Instance.SetUserInfo(new UserDataInfo { id = 1, nickname = "지훈" });
        Game.Locales.Select("ko-KR");
        var shown = praise.Show(1);
        Step(4.8f);
        Assert.Equal((false, "귀여운 지훈아"), (shown.IsCompleted, praise.Node.FindAll<TextGraphic>().First().Text));
        Step(0.4f);
        Assert.True(shown.IsCompleted && praise.Node.IsActive);
        End(praise.Hide());
        Assert.False(praise.Node.IsActive);
        shown = praise.Show(0);
        Step(1);
        Tap(Middle);
        Assert.True(shown.IsCompleted);
        End(praise.Hide());
    }

    [Fact]
    public void StarsCountTheStagesOfEachLectureAnew()
    {
        int[] Lit() => [.. Buttons.StageState.stepItems.Select(static (item, i) => item.IsActiveItem ? i : -1).Where(static i => i >= 0)];

        var stars = Buttons.StageState;
        stars.Init(5);
        stars.ActiveItem(3);
        stars.ActiveItem(9);
        stars.ActiveItemUpToIndex(1);
        Assert.Equal([0, 1], Lit());
        stars.ActiveSingleItem(4);
        Assert.Equal([4], Lit());
        stars.Init(3);
        Assert.Equal((0, 3), (Lit().Length, stars.stepItems.Count(static item => item.Node.IsSwitchedOn)));

        // Called back while it leaves, the row stays.
        stars.Show(0);
        stars.Hide(0.5f);
        Step(0.2f);
        stars.Show(0.5f);
        Step(1);
        Assert.True(stars.Node.IsActive);
    }
}
