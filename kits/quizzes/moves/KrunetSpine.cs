namespace Tovana.Modules.Common.Krunet;

/// <summary>A figure of a quiz: plays one animation after the other, at any speed and from any moment.</summary>
public class KrunetSpine : MonoSpineController
{
    private const int Track = 0;

    /// <summary>What starts at its end still shows its last moment.</summary>
    private const float LatestStart = 0.99f;

    /// <summary>Whether animations cut in when nobody says otherwise.</summary>
    protected virtual bool CutsIn => false;

    /// <param name="name">The animation.</param>
    /// <param name="loop">Whether it goes on for ever.</param>
    /// <param name="speed">How fast the figure moves from now on.</param>
    /// <param name="callBack">Called at the end of each pass.</param>
    /// <param name="mixOff">Whether it cuts in, instead of taking over softly; left out, it does as its kind does.</param>
    /// <param name="startFrameRate">The part of it, from 0 to 1, that is left out at the beginning.</param>
    /// <param name="addAnimName">What the figure goes on with for ever afterwards.</param>
    public TrackEntry PlayAnim(string name, bool loop = true, float speed = 1, Action? callBack = null, bool? mixOff = null, float startFrameRate = 0, string addAnimName = "")
    {
        var entry = Prepare(AnimationState.Set(Track, name, loop), speed, callBack, mixOff);
        entry.TrackTime = Math.Min(startFrameRate, LatestStart) * entry.Duration;
        if (addAnimName.Length > 0)
            AddAnim(addAnimName);
        return entry;
    }

    /// <summary>Plays an animation after the present one.</summary>
    public TrackEntry AddAnim(string name, bool loop = true, float speed = 1, float delay = 0, Action? callBack = null, bool? mixOff = null) =>
        Prepare(AnimationState.Add(Track, name, loop, delay), speed, callBack, mixOff);

    /// <summary>Holds the figure as it is, until something else is played.</summary>
    public void StopAnim() => SetTimeScale(0);

    public float GetTimeScale() => AnimationState.TimeScale;

    public void SetTimeScale(float timeScale) => AnimationState.TimeScale = timeScale;

    public string GetCurrentAnimName() => AnimationState.Current(Track)?.Name ?? "";

    /// <summary>The seconds that one pass of the present animation takes; -1 when there is none.</summary>
    public float GetCurrentAnimMaxTime() => AnimationState.Current(Track) is { } entry ? entry.Duration / GetTimeScale() : -1;

    /// <summary>The moment of the animation that shows; -1 when there is none.</summary>
    public float GetCurrentAnimKeyFrame() => AnimationState.Current(Track)?.AnimationTime ?? -1;

    /// <summary>Shows a part of the figure, or hides it.</summary>
    public void SetSlotAlpha(string slotName, float alpha) => Skeleton.FindSlot(slotName)?.ExSetAlpha(alpha);

    private TrackEntry Prepare(TrackEntry entry, float speed, Action? callBack, bool? mixOff)
    {
        SetTimeScale(speed);
        if (callBack is not null)
            entry.Complete += _ => callBack();
        if (mixOff ?? CutsIn)
            entry.MixDuration = 0;
        return entry;
    }
}
