namespace Tovana.Contents.Math.MN411.Scripts;

/// <summary>A toy that sleeps until it is touched.</summary>
public sealed class MN411_Toy : Component
{
    public SkeletonRenderer anim = null!;

    /// <summary>What shows that it is asleep.</summary>
    public Node sleepEffect = null!;

    public bool IsOn { get; private set; }

    public void Sleep() => anim.State.Set(0, "sleep", loop: true);

    public void WakeUp()
    {
        IsOn = true;
        sleepEffect.IsSwitchedOn = false;
        anim.State.PlayOnce("touch");
    }

    /// <summary>Whoever is awake hops when it is touched again.</summary>
    public void React() => anim.State.PlayOnce("jump");

    public void Dance() => anim.State.Set(0, "dance", loop: true);
}
