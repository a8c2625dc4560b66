/*
 * Tries three stages and the common buttons while TT402Stage plays a film. Prepare makes the marks
 * and adds the buttons; after that the film's FilmShown event brings the skip button, and skipping
 * puts the film away and shows the marks. _currentStage counts the stages that have ended, and
 * StartStage and EndStage both do nothing once it reaches MaxStage.
 */
namespace Tovana.SchoolDebug.Scenes;

/// <summary>The buttons over a film, and the records of three stages, each by a button of its own.</summary>
public sealed class TT402Entry : ToolEntry<TT402Stage>
{
    /// <summary>What is in the log after the button that fails.</summary>
    public const string Failure = "Test Error";

    private const int MaxStage = 3, MostMistakes = 20;

    private static readonly Vector2 s_reach = new(520, 320);

    private int _currentStage;

    protected override Task Prepare()
    {
        CreateStageProgress(MaxStage);
        _lectureStateCompleteTempOption = new LectureStateCompleteTempOption { temp = LectureStateCompleteTempType.Temp2 };
        // Runs at every first picture, so a film opened after a skip brings the button back.
        Tool.FilmShown += () => ShowButton(CommonUIButtonType.SkipButton);
        Tool.List(
        [
            ("a stage begins", StartStage),
            ("a stage ends", EndStage),
            ("help", () => ShowButton(CommonUIButtonType.HelpButton)),
            ("no help", () => HideButton(CommonUIButtonType.HelpButton, true)),
            ("retry wakes up", () => ButtonDisabled(CommonUIButtonType.RetryButton, false)),
            ("retry falls asleep", () => ButtonDisabled(CommonUIButtonType.RetryButton, true)),
            ("a star somewhere", AddStar),
            ("something fails", static () => throw new InvalidOperationException(Failure)),
            ("done", () => CompleteEntry(isCompleted: true)),
        ], isRight: true);
        return Task.CompletedTask;
    }

    protected override void SceneTransitionFadeInEnd()
    {
        ShowButton(CommonUIButtonType.ConfirmButton);
        ShowButton(CommonUIButtonType.RetryButton);
        base.SceneTransitionFadeInEnd();
    }

    /// <summary>The button that confirms stands in its place, and ends the scene, too.</summary>
    protected override void ShowCloseButton() { }

    /// <summary>The marks come when the film is put away.</summary>
    protected override Task ShowStageStateView(float duration) => Task.CompletedTask;

    protected override void OnSkipButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        HideButton(CommonUIButtonType.SkipButton, true);
        Tool.PutAway();
        // Calls the base version, because the override in this class returns at once and would
        // show no marks.
        base.ShowStageStateView(0).Forget();
    }

    /// <summary>
    /// Passes false, while the button "done" passes true, so both ways to end can be tried.
    /// </summary>
    protected override void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo) => CompleteEntry(isCompleted: false);

    protected override void OnRetryButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        Tool.Text = "Retry was pressed, and sleeps.";
        // Retry stays disabled until "retry wakes up" enables it.
        ButtonDisabled(CommonUIButtonType.RetryButton, true);
    }

    protected override void OnHelpButtonClick(SceneDataInfo currentSceneDataInfo) => Tool.Text = "Help was pressed.";

    private void StartStage()
    {
        if (_currentStage >= MaxStage)
            return;
        // The index is not advanced here, so a second press begins the same stage again.
        StartStageSaveProgress(_currentStage);
        Tool.Text = $"Stage {_currentStage + 1} begins.";
    }

    private void EndStage()
    {
        if (_currentStage >= MaxStage)
            return;
        var mistakes = RandomUtil.RandomInt(MostMistakes);
        // The save gets the index before it is raised, and the text the one after: the first stage
        // is saved as 0 and reads "Stage 1", as it did when it began.
        EndStageSaveProgress(_currentStage++, mistakes);
        Tool.Text = $"Stage {_currentStage} ends with {mistakes} mistakes.";
    }

    /// <summary>
    /// Up to 520 to either side of the middle of Tool.Node, and up to 320 above or below it.
    /// </summary>
    private void AddStar() => Tool.Node.Picture(Pictures.Get("star"), new(Game.Random.Range(-s_reach.X, s_reach.X), Game.Random.Range(-s_reach.Y, s_reach.Y)));
}
