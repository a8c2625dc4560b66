namespace Tovana.Contents.Social.SE602;

/// <summary>Two friends throw a ball to each other in a pool, and a girl would like to play, too.</summary>
public sealed class JoinStage : MomentStage, IShowsOnCard
{
    private const float Overhead = 60, Throw = 110, ThrowSeconds = 0.9f;

    private readonly List<SkeletonRenderer> _players = [];

    public SkeletonRenderer playmate = null!;
    public SE602_Pool pool = null!;
    public Node ball = null!;

    /// <summary>Where the girl stops.</summary>
    public Vector2 place;

    Node IShowsOnCard.OnCard => pool.Node;

    protected override bool RepeatsExample => true;

    protected override async Task Happen()
    {
        _players.AddRange([playmate, friend]);
        Play().Forget();
        await speaker.Go(new(place, 0), Gait.Walk, Visit);
        await Say(hi);
    }

    protected override async Task GoOn()
    {
        await pool.Enter(speaker, 0, Visit);
        SoundLoader.PlaySfxFromKey(SE602_SoundKey.splash);
        _players.Insert(1, speaker);
        SoundLoader.PlaySfxFromKey(SE602_SoundKey.together);
        Cheer();
        await Pause(1);
    }

    private async Task Play()
    {
        ball.Position = Above(playmate);
        for (var turn = 1; ; turn++)
        {
            var next = _players[turn % _players.Count];
            await ball.JumpTo(Above(next), Throw, ThrowSeconds).Finished(Visit);
            SoundLoader.PlaySfxFromKey(SE602_SoundKey.bounce);
        }
    }

    private static Vector3 Above(SkeletonRenderer player) => player.Node.Position + new Vector3(0, (player.LocalBounds.Height * player.Node.Scale.Y) + Overhead, 0);
}
