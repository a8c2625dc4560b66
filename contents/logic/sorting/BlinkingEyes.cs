namespace Tovana.Contents.Logic.Sorting;

/// <summary>Two eyes for a thing that is alive: they blink now and then, and close when it laughs.</summary>
public sealed class BlinkingEyes : Component
{
    private const float SecondsToBlink = 3, BlinkSeconds = 0.22f;

    private Node _open = null!, _glad = null!;

    /// <param name="size">How high the eyes are; both together are three times as wide.</param>
    public static BlinkingEyes Add(Node parent, Vector2 at, float size, int order)
    {
        var eyes = new Node("eyes", parent) { LocalPosition = new(at, 0) }.Add<BlinkingEyes>();
        eyes._open = eyes.Node.Picture(s_open, default, size, order).Node;
        eyes._glad = eyes.Node.Picture(s_glad, default, size, order).Node;
        eyes.Laugh(false);
        return eyes;
    }

    public void Laugh(bool isLaughing) => (_open.IsSwitchedOn, _glad.IsSwitchedOn) = (!isLaughing, isLaughing);

    /// <summary>No two blink in the same measure.</summary>
    protected override void OnCreate() => Tween.Between(0, 1, SecondsToBlink * Game.Random.Range(0.8f, 1.4f), static _ => { }).On(Node).Repeat()
        .OnLeg(() => _open.Pulse(new Vector2(1, 0.08f), BlinkSeconds));

    private static readonly Picture s_open = Picture.Draw("open eyes", 210, 70, static p =>
    {
        foreach (var x in new[] { -62, 62 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 0), new(64, 68))), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(x, -3), new(36, 44))), Colors.Ink);
            p.Fill(Shape.Circle(new(x + 8, 8), 8), Color.White);
        }
    });

    private static readonly Picture s_glad = Picture.Draw("glad eyes", 210, 70, static p =>
    {
        foreach (var x in new[] { -62, 62 })
            p.Stroke(Shape.Draw(o => o.Move(x - 26, -14).Curve(x - 18, 26, x + 18, 26, x + 26, -14)), Colors.Ink, 12);
    });
}
