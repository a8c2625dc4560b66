namespace Tovana.Contents.Logic.Railways;

/// <summary>
/// A railway on pillars, seen from the side: rails in a row, up and down, of which one is missing. Its left end is the node's place.
/// </summary>
public sealed class RailWay : Component
{
    private const int PillarOrder = 8, RailOrder = 10;

    private RailKind[] _rails = [];
    private int _gap;
    private Color _girder;

    /// <summary>The whole way, over the gap, too.</summary>
    public Track Track { get; private set; } = null!;

    /// <summary>How far along the way the gap begins.</summary>
    public float GapAt { get; private set; }

    /// <summary>Where the missing rail belongs: its middle.</summary>
    public Node Gap { get; private set; } = null!;

    /// <summary>What is missing.</summary>
    public RailKind Missing => _rails[_gap];

    /// <summary>Where the track goes on behind the gap, seen from its start.</summary>
    public Vector2 GapEnd => JointAt(_gap + 1);

    /// <param name="start">Where the rails begin at the left.</param>
    /// <param name="foot">How low the pillars reach.</param>
    /// <param name="gap">Which of the rails is missing.</param>
    public static RailWay Add(Node parent, Vector2 start, float foot, Color girder, int gap, params IReadOnlyList<RailKind> rails)
    {
        var railway = new Node("railway", parent) { LocalPosition = new(start, 0) }.Add<RailWay>();
        (railway._rails, railway._gap, railway._girder) = ([.. rails], gap, girder);
        railway.Build(foot - start.Y);
        return railway;
    }

    /// <summary>Where the middle of a rail comes to lie that begins at the gap's left end, whether it fits or not.</summary>
    public Vector2 SpotOf(RailKind kind) => Gap.Position.AsVector2() + kind.Middle() - Missing.Middle();

    private void Build(float foot)
    {
        Track = Measure(_rails.Length);
        GapAt = Measure(_gap).Length;
        Gap = new Node("gap", Node) { LocalPosition = new(JointAt(_gap) + Missing.Middle(), 0) };
        Gap.Area(new(Rails.Length + 40, Rails.Rise + 180));
        for (var i = 0; i < _rails.Length; i++)
        {
            var joint = JointAt(i);
            var pillar = Pillar(joint.Y - foot - 40);
            Node.Picture(pillar, new(joint.X, foot + (pillar.Size.Y / 2)), order: PillarOrder);
            if (i == _gap)
                continue;
            var rail = _rails[i].Draw(_girder);
            Node.Picture(rail, joint + _rails[i].Middle(), order: RailOrder);
        }
    }

    private Vector2 JointAt(int rail) => new(rail * Rails.Length, _rails.Take(rail).Sum(static kind => kind.Climb()));

    private Track Measure(int rails)
    {
        var way = Enumerable.Range(0, rails).SelectMany(i => _rails[i].Way(JointAt(i))).Select(static point => new Vector3(point, 0));
        return Route.Bent([.. way]).From(Vector3.Zero);
    }

    /// <summary>A pillar of stones with a wide head on which two rails lie.</summary>
    private static Picture Pillar(float height) => Picture.Draw($"pillar {height:0}", 96, height, p =>
    {
        var (stone, top) = (Color.Rgb(0xD9B48F), height / 2);
        var column = Shape.Rounded(4, new(-24, top - 20), new(24, top - 20), new(34, -top), new(-34, -top));
        p.Fill(column, stone);
        p.Within(column, p =>
        {
            for (var (row, y) = (0, top - 48); y > -top; (row, y) = (row + 1, y - 28))
            {
                p.Fill(Craft.Box(0, y, 80, 4), stone.Darker(0.16f));
                p.Fill(Craft.Box(row % 2 == 0 ? -8 : 10, y + 14, 4, 28), stone.Darker(0.16f));
            }
            p.Fill(Craft.Box(28, 0, 22, height), Colors.Ink.WithAlpha(0.1f));
        });
        p.Solid(Craft.Box(0, top - 13, 84, 24, 8), stone.Darker(0.08f), 5);
    });
}
