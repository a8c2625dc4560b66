namespace Tovana.Modules.Drives;

/// <summary>A steering wheel on an interface that turns with the car: half a degree for each unit.</summary>
public sealed class PabboRoadTripUIWheel : Component
{
    private const float Size = 260, DegreesAUnit = 0.5f;

    private DriveCar _car = null!;

    public static Image Add(Component parent, DriveCar car)
    {
        var look = parent.Image(new Sprite(s_wheel));
        look.IsTarget = false;
        look.Node.Add<PabboRoadTripUIWheel>(wheel => wheel._car = car);
        return look;
    }

    protected override void OnUpdate() => Node.LocalAngles -= new Vector3(0, 0, _car.Speed * Game.Clock.Step * DegreesAUnit);

    private static readonly Picture s_wheel = Picture.Draw("steering wheel", Size, Size, static p =>
    {
        const float rim = 105;
        foreach (var angle in new[] { 0, MathF.PI, -MathF.PI / 2 })
            p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(rim * MathF.Cos(angle), rim * MathF.Sin(angle))), Colors.Steel, 26);
        p.Stroke(Shape.Circle(rim), Colors.Ink, 30);
        p.Fill(Shape.Circle(38), Colors.Ink);
        p.Fill(Shape.Circle(22), Colors.Orange);
    });
}
