namespace Tovana.Modules.Painting;

/// <summary>
/// The line of one finger. It reaches the finger at once, and it is round where the hand went round, however few places the device reports.
/// </summary>
internal sealed class BrushStroke(Vector2 start)
{
    /// <summary>Who turns by more than 60 degrees between two places means a corner.</summary>
    private const float Corner = 0.5f;

    private const float Shortest = 1;

    private Vector2 _at = start, _way;

    /// <summary>Where it has come to.</summary>
    public Vector2 At => _at;

    /// <summary>The line on to these places; where there is none, a dot.</summary>
    public Shape GoOn(IEnumerable<Vector2> places) => Shape.Draw(line =>
    {
        line.Move(_at.X, _at.Y).Line(_at.X, _at.Y);
        foreach (var place in places)
            if (Vector2.Distance(_at, place) > Shortest)
                Bend(line, place);
    });

    private void Bend(Outline line, Vector2 place)
    {
        var (step, third) = (Vector2.Normalize(place - _at), Vector2.Distance(place, _at) / 3);
        var leave = Vector2.Dot(_way, step) > Corner ? _way : step;
        // On a circle the line arrives as much aslant as it left, to the other side. Half as much keeps a trembling hand from swinging.
        var arrive = Vector2.Normalize(step + (2 * Vector2.Dot(leave, step) * step) - leave);
        var (first, second) = (_at + (leave * third), place - (arrive * third));
        line.Curve(first.X, first.Y, second.X, second.Y, place.X, place.Y);
        (_at, _way) = (place, arrive);
    }
}
