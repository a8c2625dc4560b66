namespace Tovana.Contents.Social.SE401.Scripts;

/// <summary>A girl runs into a boy's tower, and helps him to build it again.</summary>
public sealed class TowerStage : SE401_Stage
{
    private const float FallSeconds = 0.5f, BuildSeconds = 0.35f, Room = 190, Away = 1250, Beside = 250;

    public SkeletonRenderer other = null!;

    /// <summary>The blocks, from below, and where they lie when the tower is broken.</summary>
    public Node[] blocks = [];
    public Vector2[] ruins = [];

    private Vector3[] _tower = [];

    protected override async Task Happen()
    {
        _tower = [.. blocks.Select(static block => block.Position)];
        other.Skeleton.ScaleX = -1;
        await Say(SE401_SoundKey.tower);
        var line = Say(SE401_SoundKey.kr_se401_fch_04);
        await Run(blocks[0].Position.X + Room);
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.crash);
        foreach (var (i, block) in blocks.Index())
        {
            block.JumpTo(ruins[i], 90, FallSeconds);
            block.TurnLocalTo(i % 2 == 0 ? -24 : 38, FallSeconds);
        }
        other.State.PlayOnce("stagger");
        await line;
        Run(Away).Forget();
        // One hears how he feels, and doesn't see it yet.
        friend.State.Set(0, "back", loop: true);
        await Say(SE401_SoundKey.myTower);
    }

    protected override async Task Comfort()
    {
        await Task.WhenAll(Run(blocks[0].Position.X + Beside), Say(SE401_SoundKey.sorry));
        foreach (var (block, place) in blocks.Zip(_tower))
        {
            block.TurnLocalTo(0, BuildSeconds);
            await block.JumpTo(place.AsVector2(), 60, BuildSeconds).Finished(Visit);
            SoundLoader.PlaySfxFromKey(SE401_SoundKey.build);
        }
    }

    private Task Run(float x) => other.Go(other.Node.Position with { X = x }, Gait.Run, Visit);
}
