namespace Tovana.Modules.MakePath;

/// <summary>A piece of road: to which sides it leads, and the only one that lets somebody in, where it can be driven one way.</summary>
public readonly record struct RoadTile(Sides Direction, Sides InDirection = Sides.None)
{
    private const float ArrowFrom = 0.4f, ArrowTo = 0.9f, ArrowStep = 0.1f, ArrowWidth = 24, HeadLength = 50, HeadWidth = 40;

    public static implicit operator RoadTile(Sides direction) => new(direction);

    /// <summary>One that leads only this way. An arrow on it says so.</summary>
    public static RoadTile OneWay(Sides from, Sides to) => new(from | to, from);

    /// <summary>Where somebody comes out who goes in at this side; nowhere, if it doesn't let anybody in there.</summary>
    public Sides GetOutputDirection(Sides input) =>
        Direction.HasFlag(input) && (InDirection == Sides.None || InDirection == input) ? Direction & ~input : Sides.None;

    internal Picture Draw(Paving paving)
    {
        var road = Things.RoadPiece(Direction, paving);
        if (InDirection == Sides.None)
            return road;
        var (from, to) = (InDirection.Step(), GetOutputDirection(InDirection).Step());
        var ahead = Vector2.Normalize((to * MathF.Sin(ArrowTo)) - (from * MathF.Cos(ArrowTo)));
        var (neck, side) = (At(ArrowTo), new Vector2(-ahead.Y, ahead.X) * HeadWidth);
        return Picture.Draw($"{road} one way from {InDirection}", road.Size.X, road.Size.Y, p =>
        {
            p.Draw(road, Rect.Around(default, road.Size));
            for (var turn = ArrowFrom; turn < ArrowTo; turn += ArrowStep)
                p.Stroke(Shape.Draw(o => o.Move(At(turn).X, At(turn).Y).Line(At(turn + ArrowStep).X, At(turn + ArrowStep).Y)), Color.White, ArrowWidth);
            p.Fill(Shape.Rounded(4, neck + side, neck - side, neck + (ahead * HeadLength)), Color.White);
        });

        // The middle of the road, in quarters of a circle: where it leads straight on, that is a line.
        Vector2 At(float turn) => (from + to - (to * MathF.Cos(turn)) - (from * MathF.Sin(turn))) * Things.RoadSize / 2;
    }
}
