namespace Tovana.Contents.Coding.C1262;

/// <summary>Tyres roll in from both sides, and faster to where the device is tilted.</summary>
public sealed class TyreWorld : ToyWorld
{
    private const float Size = 180, Speed = 600, TiltPower = 400, Edge = 1100;

    private static readonly Picture s_tyre = Picture.Draw("black tyre", 200, 200, static p =>
    {
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            p.Fill(Shape.Circle(new(cos * 84, sin * 84), 15), Colors.Ink.Darker(0.45f));
        }
        p.Fill(Shape.Circle(88), Colors.Ink.Darker(0.3f));
        p.Stroke(Shape.Circle(70), Colors.Ink.Lighter(0.15f), 6);
        p.Fill(Shape.Circle(52), Colors.Steel.Lighter(0.3f));
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            p.Fill(Shape.Circle(new(cos * 31, sin * 31), 11), Colors.Steel.Darker(0.3f));
        }
        p.Fill(Shape.Circle(12), Colors.Red);
    });

    private readonly Dictionary<Node, float> _speeds = [];

    protected override Node Make()
    {
        // Each side has its own lanes.
        var (side, lane) = (Game.Random.Pick([-1, 1]), Game.Random.Range(0, 3));
        var tyre = Node.Picture(s_tyre, new(side * Edge, -175 - (lane * 85) - (side * 21)), Size, ThingOrder + lane).Node;
        _speeds[tyre] = -side * Speed;
        return tyre;
    }

    protected override void OnUpdate()
    {
        var (seconds, tilt) = (Game.Clock.Step, Game.Input.Tilt.CurrentValue.X);
        foreach (var tyre in Toys.ToArray())
        {
            // However it is tilted, none of them comes to a stop.
            tyre.LocalPosition += new Vector3((_speeds[tyre] + (tilt * TiltPower)) * seconds, 0, 0);
            tyre.LocalAngles = new(0, 0, float.RadiansToDegrees(-tyre.LocalPosition.X / (Size / 2)));
            if (MathF.Abs(tyre.LocalPosition.X) <= Edge + Size)
                continue;
            Forget(tyre);
            _speeds.Remove(tyre);
            tyre.Destroy();
        }
    }
}
