namespace Tovana.Modules.Assets.Trace;

/// <summary>Puts things that can be turned into a scene.</summary>
public static class TurnScene
{
    private const float Knob = 104, Width = 30;

    /// <summary>A ring with a handle on top. What hangs below it turns with it.</summary>
    /// <param name="onlyWay">Where it only goes one way: 1 with the clock, -1 against it.</param>
    public static TurnInput TurnRing(this Node parent, Vector2 at, float radius, Color color, int order = 40, int onlyWay = 0)
    {
        var turn = new Node("turning ring", parent) { LocalPosition = new(at, 0) }.Add<TurnInput>(turn => turn.radius = radius);
        (turn.isOneWay, turn.isShownBack) = (onlyWay != 0, onlyWay < 0);
        turn.Node.Picture(Ring(radius, color, onlyWay), default, 2 * (radius + Knob), order);
        return turn;
    }

    private static Picture Ring(float radius, Color color, int onlyWay) => Picture.Draw($"turning ring {radius} {color} {onlyWay}", 2 * (radius + Knob), 2 * (radius + Knob), p =>
    {
        p.Stroke(Shape.Circle(radius), Color.White.WithAlpha(0.85f), Width);
        p.Stroke(Shape.Circle(radius), color.WithAlpha(0.55f), 6);
        p.At(0, radius, p =>
        {
            p.Lift(Shape.Circle(Knob / 2));
            p.Fill(Shape.Circle(Knob / 2), Color.White);
            p.Fill(Shape.Circle((Knob / 2) - 8), color);
            if (onlyWay != 0)
            {
                p.Fill(Craft.Box(onlyWay * -12, 0, 40, 14, 5), Color.White);
                p.Fill(Shape.Polygon(new(onlyWay * 36, 0), new(onlyWay * 4, 24), new(onlyWay * 4, -24)), Color.White);
                return;
            }
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Polygon(new(side * 34, 0), new(side * 10, 18), new(side * 10, -18)), Color.White);
        });
    });
}
