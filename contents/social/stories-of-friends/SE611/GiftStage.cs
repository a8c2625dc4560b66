namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>A thing helps, and the friend has it then.</summary>
public sealed class GiftStage : SE611_Stage
{
    private const float Seconds = 1.5f;

    /// <summary>Gives it to the friend.</summary>
    public Action<SkeletonRenderer> gift = null!;

    /// <summary>What the friend does with it.</summary>
    public string deed = "smile";

    protected override Task Act()
    {
        gift(friend);
        friend.State.Set(0, deed, loop: true);
        return Pause(Seconds);
    }
}
