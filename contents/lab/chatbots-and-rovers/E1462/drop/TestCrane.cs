namespace Tovana.Contents.Exp.E1462;

/// <summary>A tall crane whose hook goes up and down.</summary>
public sealed class TestCrane : Component
{
    private const float Beam = 385, RopeLength = 100, HookSize = 74;

    private Node _hook = null!, _rope = null!;

    /// <summary>Where the hook can hold something.</summary>
    private static readonly Vector2 s_grip = new(0, -HookSize / 2);

    /// <param name="mast">Where it stands.</param>
    /// <param name="x">Over what its hook hangs.</param>
    internal static TestCrane Add(Node parent, Vector2 mast, float x, int order)
    {
        var node = new Node("test crane", parent);
        node.Picture(s_mast, new(mast.X, (mast.Y + Beam) / 2), Beam - mast.Y, order);
        node.Picture(s_beam, new(mast.X + 430, Beam), 64, order + 1);
        return node.Add<TestCrane>(crane =>
        {
            crane._rope = node.Picture(s_rope, new(x, Beam), RopeLength, order).Node;
            crane._hook = node.Picture(s_hook, new(x, Beam - 60), HookSize, order + 2).Node;
        });
    }

    /// <summary>Lets the hook go up or down, until it holds something there.</summary>
    public Tween HookTo(float y, float seconds) => _hook.MoveLocalYTo(y - s_grip.Y, seconds).Ease(Ease.InOutSine);

    protected override void OnLateUpdate()
    {
        var (up, down) = (Beam, _hook.LocalPosition.Y);
        _rope.LocalPosition = _rope.LocalPosition with { Y = (up + down) / 2 };
        _rope.LocalScale = _rope.LocalScale with { Y = (up - down) / RopeLength };
    }

    private static readonly Picture s_rope = Picture.Draw("rope of a crane", 10, RopeLength, static p => p.Fill(Craft.Box(0, 0, 7, RopeLength), Colors.Ink.Lighter(0.3f)));

    private static readonly Picture s_hook = Picture.Draw("hook", 80, HookSize, static p =>
    {
        p.Solid(Craft.Box(0, 22, 52, 28, 9), Colors.Red, 7);
        p.Stroke(Shape.Draw(static o => o.Move(0, 10).Line(0, -4).Curve(30, -10, 22, -30, 0, -30).Curve(-14, -30, -20, -22, -20, -14)), Colors.Steel.Darker(0.4f), 11);
    });

    private static readonly Picture s_beam = Picture.Draw("beam of a crane", 980, 64, static p =>
    {
        p.Solid(Craft.Box(0, 18, 960, 17, 6), Colors.Yellow, 6);
        p.Solid(Craft.Box(0, -18, 960, 17, 6), Colors.Yellow, 6);
        for (var x = -460; x < 460; x += 80)
        {
            p.Stroke(Shape.Draw(o => o.Move(x, -14).Line(x + 40, 14)), Colors.Yellow.Darker(0.1f), 9);
            p.Stroke(Shape.Draw(o => o.Move(x + 40, 14).Line(x + 80, -14)), Colors.Yellow.Darker(0.1f), 9);
        }
        p.Solid(Craft.Box(-430, -4, 90, 56, 8), Colors.Steel, 8);
    });

    private static readonly Picture s_mast = Picture.Draw("mast of a crane", 110, 760, static p =>
    {
        foreach (var x in new[] { -36, 36 })
            p.Solid(Craft.Box(x, 0, 17, 750, 6), Colors.Yellow, 5);
        for (var y = -370; y < 370; y += 74)
        {
            p.Stroke(Shape.Draw(o => o.Move(-30, y).Line(30, y + 37)), Colors.Yellow.Darker(0.1f), 9);
            p.Stroke(Shape.Draw(o => o.Move(30, y + 37).Line(-30, y + 74)), Colors.Yellow.Darker(0.1f), 9);
        }
        p.Solid(Craft.Box(0, -366, 108, 26, 6), Colors.Steel.Darker(0.2f), 7);
    });
}
