namespace Tovana.Contents.Math.MO512.Script;

/// <summary>Whoever has played the lecture before may skip how the ants come home.</summary>
public sealed class MO512_Main : BasicEntry
{
    public MO512_Intro intro = null!;

    protected override void OnSceneTransitionFadeInStart()
    {
        base.OnSceneTransitionFadeInStart();
        IStageSkipController skip = this;
        intro.Ended += skip.HideSkipButton;
        if (skip.UseSkipButton())
            skip.ShowSkipButton();
    }

    protected override void OnSkipButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        base.OnSkipButtonClick(currentSceneDataInfo);
        SoundManager.Instance.StopSfxAll();
        SoundManager.Instance.StopNar();
        intro.End();
    }
}
