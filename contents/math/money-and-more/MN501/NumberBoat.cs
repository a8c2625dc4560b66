namespace Tovana.Contents.Math.MN501;

/// <summary>A sailing boat with a number on its sail.</summary>
public sealed class NumberBoat : Component
{
    private const float Size = 0.85f;

    public Ride Ride { get; private set; } = null!;

    public Node Number { get; private set; } = null!;

    public static NumberBoat Add(Node parent, int number, Color color, SkeletonData[] crew, Vector2 at)
    {
        var boat = new Node($"boat {number}", parent) { LocalPosition = new(at, 0) }.Add<NumberBoat>();
        boat.Node.Picture(s_sail.Tint(Color.Lerp(color, Color.White, 0.8f)), new(0, 310), 460, order: 2);
        boat.Number = boat.Node.Words($"{number}", new(0, 345), 220, color.Darker(0.15f), order: 3).Node;
        boat.Ride = boat.Node.Ride(OpenVehicles.Boat(3, color), Vector2.Zero, Size, order: 4);
        foreach (var (i, friend) in crew.Index())
            boat.Ride.Seat(friend, i * 2);
        return boat;
    }

    private static readonly Picture s_sail = Picture.Draw("sail", 340, 460, static p =>
    {
        p.Fill(Craft.Box(0, 0, 14, 460, 7), Colors.Wood);
        p.Solid(Shape.Draw(static o => o.Move(-150, 200).Line(150, 200).Curve(178, 40, 150, -120).Line(-150, -120).Curve(-122, 40, -150, 200).Close()), Color.White, 10);
    });
}
