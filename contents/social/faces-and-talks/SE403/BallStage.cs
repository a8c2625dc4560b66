namespace Tovana.Contents.Social.SE403;

/// <summary>Two friends kick a ball to each other, and a third one would like to play, too.</summary>
public sealed class BallStage : MomentStage
{
    private const float Before = 105, Radius = 45, KickSeconds = 0.46f, RollSeconds = 0.9f;

    private readonly List<SkeletonRenderer> _players = [];

    public SkeletonRenderer playmate = null!;
    public Node ball = null!;

    /// <summary>Where the third one stops to ask, and from where he plays.</summary>
    public Vector2 place, pitch;

    protected override void OnCreate()
    {
        base.OnCreate();
        playmate.Skeleton.ScaleX = -1;
        ball.Position = Foot(friend, playmate);
    }

    protected override async Task Happen()
    {
        _players.AddRange([friend, playmate]);
        Play().Forget();
        await speaker.Go(new(place, 0), Gait.Run, Visit);
        await Say(hi);
    }

    protected override async Task GoOn()
    {
        await speaker.Go(new(pitch, 0), Gait.Run, Visit);
        _players.AddRange([friend, speaker]);
        await Pause(4 * (KickSeconds + RollSeconds));
        Cheer();
    }

    private async Task Play()
    {
        for (var turn = 0; ; turn++)
        {
            var (one, next) = (_players[turn % _players.Count], _players[(turn + 1) % _players.Count]);
            one.Skeleton.ScaleX = Way(one, next);
            ball.Position = Foot(one, next);
            one.State.PlayOnce("kick");
            await Wait.Seconds(KickSeconds, Visit);
            SoundLoader.PlaySfxFromKey(SE403_SoundKey.kick);
            var to = Foot(next, one);
            ball.SpinBy(-Way(one, next) * 360, RollSeconds);
            await ball.MoveTo(to, RollSeconds).Finished(Visit);
        }
    }

    private static int Way(SkeletonRenderer from, SkeletonRenderer to) => from.Node.Position.X < to.Node.Position.X ? 1 : -1;

    /// <summary>Where the ball lies before somebody who looks at somebody else.</summary>
    private static Vector3 Foot(SkeletonRenderer one, SkeletonRenderer other) => one.Node.Position + new Vector3(Way(one, other) * Before, Radius, 0);
}
