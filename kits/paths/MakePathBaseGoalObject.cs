namespace Tovana.Modules.MakePath;

/// <summary>What waits at the end of the road.</summary>
public class MakePathBaseGoalObject : Component
{
    private const float AppearSeconds = 1, VanishSeconds = 0.2f;

    /// <summary>Null where it is a thing.</summary>
    public SkeletonRenderer? figure;

    /// <summary>Whether it stays when somebody comes, and is glad.</summary>
    public bool stays;

    /// <summary>Whether it stands beside the road. Else whoever stays leaves no room, and the way ends before its cell.</summary>
    public bool isBeside;

    /// <summary>Whether it lies flat on the ground, so that whoever comes stands on it.</summary>
    public bool isFlat;

    /// <summary>The key of what is heard then, beside the success.</summary>
    public string cheering = "";

    internal bool IsInTheWay => stays && !isBeside;

    public virtual async Task Appear(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Path_SoundKey.GoalObjectAppear);
        Node.IsSwitchedOn = true;
        figure?.State.Set(0, "idle", loop: true);
        await Node.ScaleTo(1, AppearSeconds).From(new(0.1f)).Ease(Ease.OutExpo).Finished(token);
    }

    /// <summary>Somebody has come.</summary>
    public virtual async Task Welcome(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Path_SoundKey.GoalParticle);
        SoundLoader.PlaySfxFromKey(cheering);
        if (isFlat)
            return;
        if (!stays)
        {
            await Node.ScaleTo(0, VanishSeconds).Finished(token);
            Node.IsSwitchedOn = false;
        }
        else if (figure is not null)
            figure.State.Set(0, "clap", loop: true);
        else
            Node.Pulse(1.2f, times: 3);
    }
}
