namespace Tovana.Modules.Charts;

/// <summary>Something to find. It becomes an icon that flies into the chart.</summary>
public class VisualTargetObject : Component
{
    /// <summary>What somebody does who is touched, and the key of what is heard then. A thing without an answer of its own only shakes.</summary>
    public string animSelected = "", soundSelected = "";

    /// <summary>Whether it stays where it is, and only its picture flies into the chart.</summary>
    public bool stays;

    private ClickableObject? _touch;

    /// <summary>Whether the child has found it.</summary>
    public bool Picked { get; private set; }

    protected internal SkeletonRenderer Figure => field ??= Node.Get<SkeletonRenderer>()!;

    /// <summary>Answers a touch, and tells how long that takes.</summary>
    public virtual float React()
    {
        SoundLoader.PlaySfxFromKey(soundSelected);
        return Figure.State.PlayOnce(animSelected).Duration;
    }

    internal void Listen(ClickableObject touch) => _touch = touch;

    /// <summary>It belongs to the chart now, and hears no more taps.</summary>
    internal void Pick()
    {
        Picked = true;
        _touch!.Enabled = false;
    }
}
