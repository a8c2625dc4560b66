namespace Tovana.Contents.Exp.E0561;

/// <summary>The other guess: fairies live in a computer. Each comes out when it is touched, and tells what it does all day.</summary>
public sealed class E0561_InteractiveFairy : E0561_Guess
{
    private const float FlySeconds = 0.6f, Nearness = 1.8f;
    private const int OrderInFront = 60;

    /// <summary>Who they are, and what they say.</summary>
    public IReadOnlyDictionary<Node, (SkeletonRenderer Figure, Sayings Lines)> fairies = new Dictionary<Node, (SkeletonRenderer, Sayings)>();

    /// <summary>Where a fairy speaks: before the screen.</summary>
    public Vector2 front;

    private Dictionary<Node, (Vector3 Home, int Order)> _homes = [];

    public override string Request => E0561_SoundKey.kr_E0561_jo_01;

    public override async Task Tell(Node touched, Func<string, Task> say)
    {
        // Whoever has met enough of them needn't hear out the last one.
        things.ShowButton();
        var (figure, lines) = fairies[touched];
        figure.SortingOrder = OrderInFront;
        figure.State.Set(0, "fly", loop: true);
        SoundLoader.PlaySfxFromKey(E0561_SoundKey.Wings);
        Fly(touched, new(front, 0), Nearness);
        try
        {
            await say(lines.Next());
        }
        finally
        {
            // Also when the child goes on before she has finished.
            var (home, order) = _homes[touched];
            Fly(touched, home, 1).OnComplete(() =>
            {
                figure.State.Set(0, "idle", loop: true);
                figure.SortingOrder = order;
            });
        }
        await Wait.Seconds(FlySeconds, Lifetime.Token);
    }

    protected override void OnCreate() => _homes = fairies.ToDictionary(static fairy => fairy.Key, static fairy => (fairy.Key.LocalPosition, fairy.Value.Figure.SortingOrder));

    /// <summary>She may still be on her way to somewhere else.</summary>
    private Tween Fly(Node fairy, Vector3 to, float size)
    {
        Game.Tweens.Kill(fairy);
        fairy.ScaleTo(size, FlySeconds);
        return fairy.MoveLocalTo(to, FlySeconds);
    }
}
