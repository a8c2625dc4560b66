namespace Tovana.Contents.Math.Polygons;

/// <summary>A lecture about shapes and the number of their sides.</summary>
public abstract class PolygonsScene : Lecture
{
    /// <summary>Where living shapes end below, and how large those are that are carried.</summary>
    public const float Bottom = -150, RiderSize = 0.5f;

    protected const float CounterEdge = -212;

    private const float HeroGround = -330, BeltTop = -125, PiecesAt = -385, Apart = 30, TouchMargin = 8;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Blue, Colors.Green, Colors.Orange, Colors.Purple, Colors.Pink];

    /// <summary>A living shape, from its lowest point on; all of them reach down as far.</summary>
    protected static ShapeFriend Friend(string name, Color color, params Vector2[] corners)
    {
        var drop = new Vector2(0, Bottom - corners.Min(static corner => corner.Y));
        return ShapeFriend.WithCorners(name, color, [.. corners.Select(corner => corner + drop)]);
    }

    /// <summary>Lets a large one sit on the ground.</summary>
    protected static LivingShape Sit(Node stage, ShapeFriend hero, float x) => LivingShape.Add(stage, hero, new(x, HeroGround - Bottom), order: 10);

    /// <summary>A small one, to be carried.</summary>
    protected static Node Rider(Node stage, ShapeFriend friend, Vector2 foot)
    {
        var rider = LivingShape.Add(stage, friend, foot - new Vector2(0, Bottom * RiderSize), RiderSize, order: 30);
        rider.Touchable(TouchMargin);
        return rider.Node;
    }

    /// <summary>Boxes on a belt, whose lids are filled with shapes from the counter.</summary>
    internal static void AddBoxes(LidStage stage, Backdrop place, LidLook look, Color belt, SkeletonData friend, params LidRound[] rounds)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(friend, new(-510, BeltTop - 70), 1.25f, order: 5);
        stage.belt = stage.Node.Belt(new(0, BeltTop - Belt.Top), 3400, belt, order: 10);
        stage.Node.AddTabletop(Colors.Wood, order: 50, CounterEdge);
        stage.boxes = [.. rounds.Select(round =>
        {
            var box = LidBox.Add(stage.Node, look, round.Plan, round.Side, round.Missing, new(0, BeltTop), order: 20);
            (box.task, box.wanted, box.ending) = (round.Task, round.Wanted, round.Ending);
            box.pieces = [.. Lay(stage.Node, look, round.Side, round.Offer)];
            return box;
        })];
        stage.choices.AddRange(stage.boxes.SelectMany(static box => box.pieces));
        stage.places.AddRange(stage.boxes.SelectMany(static box => box.Places));
    }

    /// <summary>Shapes on the counter before the child, side by side, however wide each is.</summary>
    internal static Node[] Lay(Node stage, LidLook look, float side, Polygon[] shapes)
    {
        Rect[] areas = [.. shapes.Select(shape => shape.Outline(side).Bounds)];
        var x = -(areas.Sum(static area => area.Width) + (Apart * (areas.Length - 1))) / 2;
        return [.. shapes.Select((shape, i) =>
        {
            var (picture, area) = (look.Piece(shape, side, s_colors[i % s_colors.Length]), areas[i]);
            var piece = stage.Picture(picture, new(x - area.Left, PiecesAt - area.Center.Y), picture.Size.Y, order: 60).Node;
            x += area.Width + Apart;
            piece.Name = $"{shape.Sides} sides";
            piece.Area(area.Size + new Vector2(2 * TouchMargin), area.Center);
            piece.Add<PolygonPiece>(own => own.shape = shape);
            return piece;
        })];
    }
}
