/*
 * Offers the skip button when the scene fades in, and on a click silences the sound effects and
 * ends the intro early; the intro hides the button through the callback once it begins to
 * complete.
 */
namespace Tovana.Contents.Math.MO430;

/// <summary>Whoever has played the lecture before may skip its story.</summary>
public sealed class MO430_Entry : BasicEntry
{
    public MO430_Intro intro = null!;

    protected override void OnSceneTransitionFadeInStart()
    {
        base.OnSceneTransitionFadeInStart();
        IStageSkipController skip = this;
        intro.SetBeginCompleteStageCallback(skip.HideSkipButton);
        if (skip.UseSkipButton())
            skip.ShowSkipButton();
    }

    protected override void OnSkipButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        base.OnSkipButtonClick(currentSceneDataInfo);
        SoundManager.Instance.StopSfxAll();
        intro.CompleteStageOverride();
    }
}
