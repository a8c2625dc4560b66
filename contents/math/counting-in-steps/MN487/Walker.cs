namespace Tovana.Contents.Math.MN487;

/// <summary>Goes after the child's finger, and may carry a flag with the number that it has reached.</summary>
public sealed class Walker : Component
{
    private static readonly Picture s_flag = Picture.Draw("number flag", 150, 220, static p =>
    {
        p.Fill(Shape.Box(new(-70, -110, 10, 216), 5), Color.Rgb(0x8A5A33));
        p.Fill(Shape.Draw(static o => o.Move(-62, 100).Curve(0, 118, 68, 96).Line(68, 6).Curve(0, 28, -62, 10).Close()), Color.Rgb(0xF2524B));
    });

    private SkeletonRenderer _figure = null!;
    private TextRenderer? _number;
    private Tween? _way;

    /// <summary>Seconds for a whole walk.</summary>
    public float moveDuration = 0.49f;

    /// <summary>Where it stands, seen from a dot.</summary>
    public Vector3 beside;

    public static Walker Add(SkeletonRenderer figure, bool hasFlag) => figure.Node.Add<Walker>(walker =>
    {
        walker._figure = figure;
        figure.Node.Area(new(170, 150), new(0, 95));
        if (!hasFlag)
            return;
        var flag = figure.Node.Picture(s_flag, new(-95, 120), 190, figure.SortingOrder - 1).Node;
        walker._number = flag.Words("0", new(4, 46), 62, Color.White, figure.SortingOrder);
    });

    /// <summary>Goes over these dots to the last of them.</summary>
    public void PlayMove(IReadOnlyList<PathDot> dots)
    {
        _way?.Complete();
        _figure.State.Set(0, "move", loop: true);
        var way = new Sequence(Node);
        foreach (var dot in dots)
            way.Then(Node.MoveTo(dot.Node.Position + beside, moveDuration / dots.Count).Ease(Ease.Linear)).Then(() =>
            {
                if (_number is not null)
                    _number.Text = $"{dot.number}";
                dot.LeaveTrace();
            });
        _way = way.OnComplete(() => _figure.State.Set(0, "idle", loop: true));
    }
}
