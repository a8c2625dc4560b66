using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.SchoolDebug.Looks;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether something right counts as right, too, when the child lets go of it on a place that refuses it: on its middle, or anywhere on it, far from its own.</summary>
internal sealed class RefusingPlaces : Onlooker
{
    /// <summary>A point of these small pictures is 10 units wide.</summary>
    private const int PictureHeight = 108;

    /// <summary>What arrives from beside its place may lie beside its corner.</summary>
    private const float Far = LoosePiece.FarthestMiss * 1.6f;

    /// <summary>A finger aims at the middle of what it sees, or at a part of it.</summary>
    private static readonly Vector2[] s_aims = [Vector2.Zero, new(0.4f, 0), new(-0.4f, 0), new(0, 0.4f), new(0, -0.4f)];

    public RefusingPlaces(Game game, Remarks remarks, Robot robot) : base(game, remarks) => robot.Touching += Try;

    private void Try(RobotTouch touch)
    {
        if (touch.Thing is not { Kind: PointerTargetKind.Drag, Node: var thing } || thing.Get<LoosePiece>() is not { IsLoose: true } piece)
            return;
        // A sock that has found its partner flies off with it, and what doesn't fit glides home: nobody aims at that.
        var refusing = Game.Scenes.FindAll<DropPlace>(Among.Active)
            .Where(place => place.IsFree && place.Node.Get<LoosePiece>() is not ({ Enabled: false } or { IsGoingHome: true }) && !place.Node.IsBelow(thing) && !place.Takes(piece) && !place.Wants(piece));
        foreach (var place in refusing)
            if (FindTaker(piece, place) is { } taker && !IsOnTheWay(taker))
                Fault(Stage, $"{NameOf(thing)} counts for {NameOf(taker.Node)} when it is let go on {NameOf(place.Node)}, which refuses it.");
    }

    /// <summary>What still glides there, or home, reaches over other places for a moment.</summary>
    private bool IsOnTheWay(DropPlace place) =>
        place.Looks.SelectMany(static look => look.FindAll<Renderer>(Among.Active)).SelectMany(static part => new[] { part.Node, part.Node.Parent }).Append(place.Node).OfType<Node>().Any(Game.Tweens.IsAnyPlaying);

    private DropPlace? FindTaker(LoosePiece piece, DropPlace place)
    {
        // Places that lie on each other, or nearly so, can't be told apart.
        if (TakerAt(place.Aim?.Position ?? place.Middle) is { } covering && Vector3.Distance(covering.Middle, place.Middle) > LoosePiece.ClearlyNearer)
            return covering;
        return SeenPoints(place).Select(point => TakerAt(point) is { } taker && IsFar(piece, taker, point) ? taker : null).FirstOrDefault(static taker => taker is not null);

        DropPlace? TakerAt(Vector3 point) => piece.FindPlaceAt(point) is { Place: { } taker, IsRight: true } ? taker : null;
    }

    /// <summary>All that is seen of a place: a child brings something to its cup as well as to the word below that.</summary>
    private IEnumerable<Vector3> SeenPoints(DropPlace place) =>
        from look in place.Looks
        from part in look.FindAll<Renderer>(Among.Active)
        where part.Enabled && part.Color.A > 0 && part.SeenBounds.Width > 0
        from aim in s_aims
        let point = new Vector3(part.SeenBounds.Center + (part.SeenBounds.Size * aim), 0)
        where Game.Screen.MainCamera is { } camera && new Rect(0, 0, Game.Screen.Size.X, Game.Screen.Size.Y).Contains(camera.WorldToScreen(point))
        select point;

    /// <summary>Looks at what is really seen of the one who takes it: how large it says it is may be wrong.</summary>
    private bool IsFar(LoosePiece piece, DropPlace taker, Vector3 finger)
    {
        // Whoever is held by the feet stands there.
        Vector3[] held = [finger, finger + piece.Node.Position - piece.Node.ExGetSeenMiddle()];
        if (taker.Node.Get<Collider>() is { IsRunning: true } area && Array.Exists(held, point => Vector2.Distance(area.ClosestPoint(point.AsVector2()), point.AsVector2()) < Far))
            return false;
        using var all = Game.Screen.TakePicture(PictureHeight);
        var own = OwnPoints.Of(Game, all, taker.Looks.SelectMany(static look => look.FindAll<IColored>(Among.Active)));
        var (width, scale) = (all.Width, Game.Screen.Size.Y / PictureHeight);
        Vector2[] onScreen = [.. held.Select(point => Game.Screen.MainCamera!.WorldToScreen(point))];
        return !own.Index().Any(point => point.Item && Array.Exists(onScreen, one => Vector2.Distance(new Vector2(point.Index % width, point.Index / width) * scale, one) < Far));
    }
}
