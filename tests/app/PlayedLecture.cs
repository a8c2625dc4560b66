/*
 * Runs the app with the sample lecture and plays it by touch, as a base for tests of whole
 * lectures. The constructor enters the game's scope and registers the host and a bare home scene;
 * Open then starts the app and goes into the lecture. The playing methods all wait through Until,
 * which steps the game until a condition holds. Failures from the log don't fail a test by
 * themselves, but are shown when a wait runs out.
 */
namespace Tovana.App.Tests;

/// <summary>The sample lecture in the whole app, with ways to play it and to go on from it.</summary>
public abstract class PlayedLecture : IDisposable
{
    private readonly Game.Scope _here;

    protected PlayedLecture()
    {
        _here = Game.Enter();
        Game.Services.Set(Host);
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add($"{line.Text}\n{line.Trace}");
        };
        Game.Assets.Add("HomeMain", static () => new SceneSource("HomeMain", static _ => new Node("Home").Add<Home>()), "HomeMain");
    }

    protected static Vector2 Middle { get; } = new(960, 540);

    protected static SceneDataInfo Lecture => GameDataManager.Instance.GetSceneDataInfo(SampleLecture.Code, SceneDataType.Curriculum)!;

    protected Game Game { get; } = new();
    protected HostScript Host { get; } = new();
    protected List<string> Failures { get; } = [];

    public void Dispose()
    {
        _here.Dispose();
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Starts the app with the sample lecture, and others that it only knows by name, and opens it.</summary>
    protected void Open(params string[] others)
    {
        // The sample lecture is put first and the order counts from 1, so Open("A", "B") lists
        // MT101 as 1, A as 2 and B as 3.
        Host.Lectures.AddRange(others.Prepend(SampleLecture.Code).Select(static (code, i) => new LectureDataInfo { courseCode = code, resourceCode = code, day = 1, order = i + 1 }));
        var started = GameMainManager.InitializeAndDefaultSetting();
        Until(() => started.IsCompleted);
        var listed = GameDataManager.Instance.GetCurriculumListData();
        Until(() => listed.IsCompletedSuccessfully);
        OpenAgain();
    }

    /// <summary>
    /// Needs the lecture list that Open has waited for, since Lecture is looked up in it. It
    /// returns only when the close button is there and a stage can be played.
    /// </summary>
    protected void OpenAgain()
    {
        GameMainManager.Instance.NextScene(Lecture);
        Until(() => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.CloseButton) && (Shown<TapStage>() || Shown<DragStage>()));
    }

    /// <summary>Gives the right answers until the child is asked what comes next.</summary>
    protected void PlayToTheEnd() => PlayUntil(static () => PopupManager.Instance.Popup is NextSceneSelectionPopupOption);

    /// <summary>Gives the right answers until something has happened.</summary>
    protected void PlayUntil(Func<bool> isOver) => Until(() =>
    {
        // The condition itself plays: each time it is asked, it first answers the stage that is
        // showing. The right card of TapStage stands at 200, and a drag by 400 goes past the 300
        // that DragStage asks for.
        if (Shown<TapStage>())
            Tap(200);
        else if (Shown<DragStage>())
            Game.Input.Drag(Middle, Middle + new Vector2(400, 0)).Forget();
        return isOver();
    });

    protected void Choose(PopupClickButtonType next)
    {
        PopupManager.Instance.Popup!.confirmCallBack!(next);
        UntilHome();
    }

    /// <summary>Leaves by the X.</summary>
    protected void Leave()
    {
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        // No step lies between the click and this line, so the alert has to be up as soon as Click
        // returns.
        PopupManager.Instance.Alert!.confirmCallBack!();
        UntilHome();
    }

    protected void UntilHome() => Until(() => Game.Scenes.Find<Home>() is not null && !SceneTransitionManager.Instance.IsCovered);

    /// <summary>
    /// A TapStage counts only once its task has been spoken and it takes taps. A DragStage never
    /// waits for that, so it counts as long as it isn't completed.
    /// </summary>
    protected bool Shown<T>() where T : StageBase =>
        Game.Scenes.Find<T>() is { IsCompleted: false } stage && (stage.Interact!.CanInteract || stage is DragStage);

    protected void Tap(float x)
    {
        // The gesture isn't awaited, because it only moves on while the game is stepped, which the
        // loop does.
        Game.Input.Tap(Middle + new Vector2(x, 0)).Forget();
        for (var i = 0; i < 10; i++)
            Game.Step();
    }

    /// <summary>
    /// The message is put together after the stepping, so it includes failures logged during the
    /// wait.
    /// </summary>
    protected void Until(Func<bool> condition) =>
        Assert.True(Game.StepUntil(condition, 60), $"This never came. {string.Join("\n", Failures)}");

    private sealed class Home : AbstractEntry
    {
        protected override void OnCreate() => Start().Forget();

        private async Task Start()
        {
            await InitializeEntry("HomeMain");
            SceneReadyComplete();
        }
    }
}
