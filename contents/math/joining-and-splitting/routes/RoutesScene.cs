namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A whole in three parts: things are added to three groups, and somebody finds a way between things that splits them.</summary>
public abstract class RoutesScene : JoiningScene
{
    private const int Columns = 5, GroundOrder = 1, LineOrder = 5, ThingOrder = 20, TravellerOrder = 60;
    private const float TotalY = 366, TagsY = -425, TagsApart = 300, TravellerHeight = 140, ArrowAt = 112, ArrowSize = 100, Thing = 145, SidesAt = 840;

    private static readonly Vector2 s_apart = new(265, 190), s_lowest = new(0, -250);

    /// <summary>All ways in which three parts make a whole.</summary>
    protected static IEnumerable<string> ThreeParts(int whole) =>
        from first in Enumerable.Range(1, whole - 2) from second in Enumerable.Range(1, whole - first - 1) select $"{first} + {second} + {whole - first - second} = {whole}";

    /// <summary>Places a field of things in rows of five, and the two who find ways between them.</summary>
    /// <param name="ground">The colour of the field.</param>
    /// <param name="thing">What the things look like before they are split.</param>
    /// <param name="looks">What becomes of them: left of the child's way, right of it, and cut off before.</param>
    /// <param name="cutAt">Between which columns the first way leads: in the uppermost row, and below it.</param>
    /// <param name="traveller">Draws a traveller of a colour, on its way up.</param>
    /// <param name="sides">What stands left and right of the field.</param>
    protected static void Route(RouteStage stage, int rows, Color ground, Picture thing, Picture[] looks, (int Above, int Below) cutAt, Func<Color, Picture> traveller, string sound, params string[] sides)
    {
        (stage.whole, stage.looks, stage.isNew, stage.away) = (rows * Columns, looks, true, new(1500, s_lowest.Y));
        var field = Field(ground);
        stage.Node.Picture(field, default, order: GroundOrder);
        foreach (var (i, name) in sides.Index())
            foreach (var side in new[] { -1, 1 })
                stage.Node.Picture(Pictures.Get(name), new(side * SidesAt, 180 - (i * 280)), 190, GroundOrder + 1);
        stage.total = CountTag.Add(stage.Node, null, new(0, TotalY), TrayOrder);
        stage.tags = [.. looks.Zip(Arrange.Row(looks.Length, TagsApart), (look, at) => CountTag.Add(stage.Node, look, at + new Vector2(0, TagsY), TrayOrder))];
        stage.things = [.. Enumerable.Range(0, rows * Columns).Select(i =>
            stage.Node.Picture(thing, new Vector2((i % Columns) - 2, rows - (i / Columns) - 0.5f) * s_apart + s_lowest, Thing, ThingOrder + i))];
        stage.first = Add(stage.Node, traveller(Colors.Blue), Colors.Blue, At(cutAt.Above, 3), sound);
        stage.firstWay = cutAt.Above == cutAt.Below ? [At(cutAt.Above, 0)] : [At(cutAt.Above, 2), At(cutAt.Below, 2), At(cutAt.Below, 0)];
        var own = Add(stage.Node, traveller(Colors.Red), Colors.Red, At(0, 3), sound);
        own.Node.Area(new(210, 210));
        stage.crossings = own.Node.Add<Crossings>(crossings =>
        {
            (crossings.traveller, crossings.first, crossings.apart) = (own, At(0, 2), s_apart);
            crossings.arrows = [.. new[] { new Vector2(0, -1), new(1, 0), new(-1, 0) }.Select(way =>
            {
                var arrow = own.Node.Picture(s_arrow, way * ArrowAt, ArrowSize, TravellerOrder + 5).Node;
                arrow.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
                arrow.Area(new(ArrowSize + 4));
                return arrow.Add<ClickableObject>();
            })];
        });
    }

    /// <summary>A place between two columns, and so many rows above the lowest way.</summary>
    private static Vector2 At(int column, int row) => (new Vector2(column - 1.5f, row) * s_apart) + s_lowest;

    private static Traveller Add(Node parent, Picture look, Color color, Vector2 at, string sound)
    {
        var node = new Node("traveller", parent) { LocalPosition = new(at, 0) };
        var figure = node.Picture(look, default, TravellerHeight, TravellerOrder).Node;
        figure.LocalAngles = new(0, 0, 180);
        var line = new Node("way", parent).Add<LineRenderer>(line =>
            (line.StartWidth, line.EndWidth, line.Color, line.FollowsNode, line.SortingLayer, line.SortingOrder) = (26, 26, color.Lighter(0.25f), true, SortingLayers.Object, LineOrder));
        return node.Add<Traveller>(own => (own.figure, own.line, own.dot, own.sound) = (figure, line, Dot(color), sound));
    }

    private static Picture Dot(Color color) => Picture.Draw($"end of a way {color}", 60, 60, p =>
    {
        p.Fill(Shape.Circle(default, 28), color);
        p.Fill(Shape.Circle(default, 13), Color.White);
    });

    /// <summary>A field from above, with all ways that one can go.</summary>
    private static Picture Field(Color ground) => Picture.Draw($"field of ways {ground}", Backdrop.Width, 1200, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, 1200), ground);
        for (var i = 0; i < 90; i++)
            p.Fill(Shape.Ellipse(Rect.Around(new((i * 397 % 2400) - 1200, (i * 263 % 1200) - 600), new(70, 26))), ground.Lighter(0.14f));
        foreach (var (width, color) in new[] { (58f, ground.Darker(0.1f)), (46f, ground.Sunny(0.62f)) })
        {
            for (var column = 0; column < Columns - 1; column++)
                p.Stroke(Shape.Polygon(At(column, column is 0 or Columns - 2 ? 3 : 2), At(column, 0)), color, width);
            for (var row = 0; row < 3; row++)
                p.Stroke(Shape.Polygon(At(0, row), At(Columns - 2, row)), color, width);
        }
    });

    private static readonly Picture s_arrow = Picture.Draw("arrow of a way", 110, 110, static p =>
    {
        p.Solid(Shape.Circle(default, 50), Colors.Yellow, 8);
        p.Fill(Shape.Rounded(6, new(-26, 9), new(0, 9), new(0, 26), new(32, 2), new(0, -22), new(0, -5), new(-26, -5)), Colors.Ink);
    });
}
