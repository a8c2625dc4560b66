/*
 * Seats seven silhouettes in a row and makes them hop on demand. Add fills _people, and Cheer
 * moves whoever is in it; the four pictures are drawn once and shared by the seats.
 */
namespace Tovana.Contents.Exp.E0862;

/// <summary>People who sit before the stage and wait for the concert. One sees them from behind, and they hop when a lamp shines.</summary>
public sealed class WaitingPeople : Component
{
    private const float Hop = 46, HopSeconds = 0.5f, Y = -500;
    private const int Hops = 3;

    /// <summary>
    /// Look is an index into s_looks and must stay within 0 to 3.
    /// </summary>
    private static readonly (float X, int Look)[] s_seats = [(-900, 1), (-765, 0), (-630, 2), (-490, 3), (-355, 1), (720, 2), (850, 0)];

    private static readonly Picture[] s_looks = [.. Enumerable.Range(0, 4).Select(Draw)];

    private readonly List<Node> _people = [];

    internal static WaitingPeople Add(Node stage, int order)
    {
        var people = new Node("people", stage).Add<WaitingPeople>();
        foreach (var (x, look) in s_seats)
            people._people.Add(people.Node.Picture(s_looks[look], new(x, Y), order: order).Node);
        return people;
    }

    public void Cheer()
    {
        // Each hops three times on its own spot, 1.5 seconds in all. Starts are 0, 0.12 and 0.24
        // seconds late in turn, so neighbours don't move as one.
        foreach (var (i, person) in _people.Index())
            person.JumpTo(person.Position, Hop, HopSeconds * Hops, Hops).After(i % 3 * 0.12f);
    }

    private static Picture Draw(int look) => Picture.Draw($"somebody from behind {look}", 170, 220, p =>
    {
        var color = Color.Rgb(0x2A2150);
        // The body reaches down to -151, below the picture's edge at -110, so its lower round
        // corners aren't seen.
        p.Fill(Craft.Box(0, -96, 160, 110, 50), color);
        p.Fill(Shape.Circle(new(0, 6), 56), color);
        foreach (var side in new[] { -1, 1 })
            switch (look)
            {
                case 0:
                    p.Fill(Shape.Circle(new(side * 44, 50), 21), color);
                    break;
                case 1:
                    p.Fill(Shape.Polygon(new(side * 16, 44), new(side * 54, 22), new(side * 50, 94)), color);
                    break;
                case 2:
                    p.At(Craft.Turned(side * 24, 66, side * -12), p => p.Fill(Shape.Ellipse(Rect.Around(default, new(28, 84))), color));
                    break;
                default:
                    // This shape sits in the middle whatever side is, so the second pass paints
                    // the same spot again.
                    p.Fill(Shape.Circle(new(0, 70), 24), color);
                    break;
            }
        p.Stroke(Shape.Draw(static o => o.Move(-44, 38).Curve(-20, 66, 20, 66, 44, 38)), Color.Rgb(0x6E5BB0, 0.6f), 5);
    });
}
