namespace Tovana.Contents.Math.MN482;

/// <summary>A hen that sits on its eggs, and hops off when it is tapped.</summary>
public sealed class MN482_Chicken : HiddenGroup
{
    private const float JumpSeconds = 0.95f, JumpHeight = 130, CheerSeconds = 1.5f;

    public SkeletonRenderer hen = null!;

    /// <summary>Where it lands, seen from the nest.</summary>
    public Vector2 ground;

    /// <summary>It hops, and beats its wings.</summary>
    public override float Cheer()
    {
        hen.State.PlayOnce("clear");
        SoundLoader.PlaySfxFromKey(Scripts.MN482_SoundKey.mo680_03_birdfly);
        return CheerSeconds;
    }

    protected override async Task Uncover(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Scripts.MN482_SoundKey.c0462_12_jump);
        SoundLoader.PlaySfxFromKey(Scripts.MN482_SoundKey.mo405_11_chicken02);
        hen.State.PlayOnce("jump");
        hen.Node.JumpTo(Node.ToWorld(new Vector3(ground, 0)), JumpHeight, JumpSeconds);
        await Wait.Seconds(JumpSeconds * 0.4f, token);
        // It comes down behind the nest.
        hen.SortingOrder = 5;
        Appear();
        await Wait.Seconds(JumpSeconds * 0.6f, token);
    }
}
