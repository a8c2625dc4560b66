using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.BrovanBase.SpineAniController;

/// <summary>A character of a lab lecture. Derived classes name what it can do, and play it with <see cref="AniPlay"/>.</summary>
public class UICharacterAni_Base : Component
{
    private ISkeletonView? _characterAniController;

    public ISkeletonView Character => _characterAniController ??= Node.Find<ISkeletonView>() ?? throw new InvalidOperationException($"\"{Node.Name}\" has no figure.");

    public Node GetAnimationObject => Character.Node;

    /// <summary>The animation that was asked for last.</summary>
    public string GetNowAniName { get; private set; } = "";

    public void SetActive(bool state) => GetAnimationObject.IsSwitchedOn = state;

    /// <summary>Shows the character with a little jolt.</summary>
    public void SetViewAnimation()
    {
        SetActive(true);
        GetAnimationObject.Appear();
    }

    public void PauseAnimation(bool pause) => SetAnimationTimeScale(pause ? 0 : 1);

    public void SetAnimationTimeScale(float timeScale) => Character.TimeScale = timeScale;

    public void SetAlpha(float value) => Character.ExSetAlpha(value);

    public Tween SetAlphaAni(float sec, float value, Action? endAction = null) => Character.FadeTo(value, sec).OnComplete(() => endAction?.Invoke());

    public float GetAnimationTime(string animationName) => Character.Skeleton.Data.FindNearestAnimation(animationName)?.Length ?? 0;

    /// <param name="aniStateName">The animation.</param>
    /// <param name="loop">Whether it goes on until another one is played.</param>
    /// <param name="mixDuration">Whether it cuts in, instead of taking over softly.</param>
    /// <param name="endAction">Called at the end of each pass.</param>
    public TrackEntry AniPlay(string aniStateName, bool loop, bool mixDuration = false, Action? endAction = null)
    {
        GetNowAniName = aniStateName;
        var entry = Character.State.Set(0, aniStateName, loop);
        if (mixDuration)
            entry.MixDuration = 0;
        entry.Complete += _ => endAction?.Invoke();
        return entry;
    }

    /// <summary>Until the pass that plays is over.</summary>
    public Task NowAnimationEndCheck() => TrovikSpineUtility.WaitForSpineComplete(Character);
}
