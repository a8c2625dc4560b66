namespace Tovana.Contents.Exp.E1161;

/// <summary>Two friends throw a ball to each other, whenever the child touches one of them.</summary>
public sealed class E1161_BallGame : Component
{
    private const float Height = 150, Seconds = 0.8f;

    private static readonly string[][] s_calls = [[E1161_SoundKey.Dodu0, E1161_SoundKey.Dodu1], [E1161_SoundKey.Vezo0, E1161_SoundKey.Vezo1]];

    private static readonly string[] s_throws = [E1161_SoundKey.e1161_ball2, E1161_SoundKey.e1161_ball];

    public SkeletonRenderer[] players = [];
    public Node ball = null!;

    private int _holder;

    /// <summary>The ball comes to whoever was touched, if he doesn't have it, and flies on from there.</summary>
    public void Throw(SkeletonRenderer player)
    {
        var from = Array.IndexOf(players, player);
        _holder = 1 - from;
        player.State.PlayOnce("throw");
        SoundLoader.PlaySfxFromKey(s_throws[from]);
        SoundLoader.PlayFromKey(s_calls[from].ExPick());
        ball.Position = HandOf(from);
        ball.JumpTo(HandOf(_holder), Height, Seconds);
    }

    protected override void OnStart() => ball.Position = HandOf(_holder);

    private Vector3 HandOf(int player) => players[player].Node.Position + new Vector3(player == 0 ? 95 : -95, 60, 0);
}
