namespace Tovana.Lobby.Intro.Script;

/// <summary>The entry of the first-run intro: nothing to close the first time, nothing to celebrate, and home afterwards.</summary>
public sealed class IntroEntry : BasicEntry
{
    public const string Name = "Intro";

    /// <summary>Ends the intro; home opens when the farewell is over.</summary>
    public void CompleteEntry(Task beforeWaitTask) => CompleteEntry(true, beforeWaitTask: beforeWaitTask);

    /// <summary>First a telephone is heard.</summary>
    protected override void PlayBGM() { }

    protected override void SceneTransitionFadeInEnd()
    {
        base.SceneTransitionFadeInEnd();
        // Somebody on this device knows it already, or the child is too big for it.
        if (Data.UserInfo.level?.current?.code == KidLevel.SchoolCourse || Data.CanSkipIntro())
            ShowButton(CommonUIButtonType.SkipButton);
    }

    protected override void OnSkipButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        base.OnSkipButtonClick(currentSceneDataInfo);
        CompleteEntry(true);
    }

    protected override void ShowCloseButton()
    {
        if (!Data.isFirstIntro)
            base.ShowCloseButton();
    }

    protected override Task ShowLectureParticleCompleteView() => Wait.NextFrame(Lifetime.Token);
}
