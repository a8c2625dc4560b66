namespace Tovana.Modules.Common.Plavo.Spine;

/// <summary>A switch, a door, a lamp: something with two states and a way from each to the other.</summary>
public class PlavoOnOffSpineAnimator : PlavoSpineBase
{
    public string onAnimationName = "open";
    public string offAnimationName = "close";

    public event Action<bool>? OnOnOffChange;

    public bool IsOn { get; private set; }

    public TrackEntry PlayOnAnimation() => Play(true);

    public TrackEntry PlayOffAnimation() => Play(false);

    private TrackEntry Play(bool isOn)
    {
        IsOn = isOn;
        OnOnOffChange?.Invoke(isOn);
        return AnimationState.Set(0, isOn ? onAnimationName : offAnimationName);
    }
}
