namespace Tovana.Modules.Common.Sequences;

/// <summary>A box or a basket, into which things are thrown over its edge, until they look out.</summary>
public sealed class SortBox : SortPlace
{
    private const float RiseSeconds = 0.25f, FallSeconds = 0.3f, MostTurn = 40, Sunk = 0.55f, LooksOut = 0.5f;

    /// <summary>How long a thing flies into it.</summary>
    public float flightSeconds = RiseSeconds + FallSeconds;

    private readonly List<Node> _taken = [];

    private Container _box = null!;

    /// <summary>How large things are in it, next to what they were.</summary>
    private float _shrink;

    /// <summary>How much room each of them has.</summary>
    private float _size;

    /// <param name="vessel">A box or a basket without its lid.</param>
    /// <param name="things">How large the things are that come, and how large they are inside.</param>
    public static SortBox Add(Node parent, Vessel vessel, Vector2 at, float height, (float Outside, float Inside) things, int order)
    {
        var box = parent.Container(vessel with { Lid = null }, at, height, order: order);
        box.Node.Area(vessel.Front.Size * (height / vessel.Front.Size.Y) * new Vector2(1, 1.1f));
        return box.Node.Add<SortBox>(place => (place._box, place._shrink, place._size) = (box, things.Inside / things.Outside, things.Inside));
    }

    public override async Task TakeIn(Node thing)
    {
        // Examples tell what belongs here: they stand straight at the back, and the others come to lie before them.
        var isExample = examples.Contains(thing);
        // The next one may come while this one is still on its way.
        var (spot, lowest) = (_box.Spot(_taken.Count(other => examples.Contains(other) == isExample), _size), _box.Spot(0, _size).Y);
        _taken.Add(thing);
        // They lie on each other in a heap, or the upper ones would hover.
        spot.Y = lowest + (isExample ? _size * LooksOut : (spot.Y - lowest) * Sunk);
        var above = Node.ToWorld(new Vector3(spot.X, _box.Top + (_size / 2), 0));
        thing.ScaleTo(thing.LocalScale * _shrink, RiseSeconds + FallSeconds);
        thing.TurnTo(new Vector3(0, 0, isExample ? 0 : Game.Random.Range(-MostTurn, MostTurn)), RiseSeconds + FallSeconds);
        var slower = flightSeconds / (RiseSeconds + FallSeconds);
        await thing.MoveTo(above, RiseSeconds * slower).Ease(Ease.OutQuad).Finished(Lifetime.Token);
        // From here on the front of the box covers it.
        _box.Lay(thing);
        await thing.MoveLocalTo(new Vector3(spot, 0), FallSeconds * slower).Ease(Ease.InQuad).Finished(Lifetime.Token);
    }
}
