namespace Tovana.Contents.Social.SE401.Scripts;

/// <summary>A boy's ice cream falls down, and somebody gives him another one.</summary>
public sealed class IceStage : SE401_Stage
{
    public const float IceHeight = 165;

    private const float FallSeconds = 0.5f;

    public SkeletonRenderer other = null!;

    /// <summary>The one that falls.</summary>
    public Node ice = null!;

    public Vector2 ground;

    public static Picture Ice { get; } = Pictures.Get("soft ice cream").Tint(Colors.Pink);

    protected override async Task Happen()
    {
        await Say(SE401_SoundKey.kr_se401_ch_01_1);
        friend.Hold(null);
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.fall);
        (ice.Position, ice.IsSwitchedOn) = (friend.Bone("hand").Position, true);
        ice.TurnLocalTo(150, FallSeconds);
        await ice.MoveTo(ground, FallSeconds).Ease(Ease.InQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.splat);
        await Say(SE401_SoundKey.kr_se401_ch_02);
    }

    protected override Task Comfort() => Task.WhenAll(other.Give(friend, Ice, IceHeight, Visit), Say(SE401_SoundKey.share));

    protected override void OnCreate()
    {
        base.OnCreate();
        friend.Hold(Ice, IceHeight);
        other.Hold(Ice, IceHeight);
        ice.IsSwitchedOn = false;
    }
}
