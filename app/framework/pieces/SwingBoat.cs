using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A ship that swings to and fro: a turn is once each way.</summary>
public sealed class SwingBoat : FairRide
{
    private const float Ground = -480, Lean = 24;

    private Node _pivot = null!;

    internal static SwingBoat Add(Node parent, int seats, Vector2 at, int order)
    {
        var boat = Add<SwingBoat>(parent, at, order);
        var size = Math.Clamp(5.6f / seats, 0.5f, 0.85f);
        var top = Ground + 50 + (OpenVehicles.ShipHangs * size);
        boat.Node.Picture(Frame(top - Ground), new(0, (top + Ground) / 2), top - Ground + 60, order: -1);
        boat._pivot = new Node("pivot", boat.Node) { LocalPosition = new(0, top, 0) };
        var ship = boat.AddCar(OpenVehicles.SwingingShip(seats), size);
        ship.Node.SetParent(boat._pivot);
        ship.Node.LocalPosition = new(0, -OpenVehicles.ShipHangs * size, 0);
        return boat;
    }

    protected override void Place() => _pivot.LocalAngles = new(0, 0, MathF.Sin(Turns * MathF.Tau) * Lean);

    private static Picture Frame(float height) => Picture.Draw($"frame of a swing boat {height}", 900, height + 60, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(0, height / 2).Line(side * 360, -height / 2)), Color.Rgb(0x6F7FA8), 26);
            p.Solid(Shape.Box(new((side * 360) - 70, (-height / 2) - 22, 140, 36), 16), Color.Rgb(0x6F7FA8), 9);
        }
        p.Fill(Shape.Circle(new(0, height / 2), 30), Color.Rgb(0xFFC53D));
    });
}
