namespace Tovana.Contents.Math.MO443;

/// <summary>An animal that gets back what it has lost.</summary>
public sealed class MO443_TargetObject : Component
{
    public SkeletonRenderer lacking = null!, whole = null!;

    /// <summary>The animal itself, where the part is dropped.</summary>
    public DropPlace dropArea = null!;

    public void Play(string animation, bool loop = false)
    {
        var figure = whole.Node.IsSwitchedOn ? whole : lacking;
        if (loop)
            figure.State.Set(0, animation, loop: true);
        else
            figure.State.PlayOnce(animation);
    }

    public void BecomeWhole() => (lacking.Node.IsSwitchedOn, whole.Node.IsSwitchedOn) = (false, true);

    protected override void OnCreate() => whole.Node.IsSwitchedOn = false;
}
