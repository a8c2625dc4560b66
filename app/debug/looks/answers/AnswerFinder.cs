using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.SchoolDebug.Robot;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Finds what a child might answer at a moment.</summary>
internal sealed class AnswerFinder
{
    public const string Touches = "touches";

    /// <summary>Nearer to where it lies it would only be touched.</summary>
    private const float ShortestWay = 150;

    private readonly Game _game;
    private readonly PointerTarget[] _targets;
    private readonly DropPlace[] _places;
    private readonly Move[] _moves;
    private readonly Dictionary<Node, string> _names;

    public AnswerFinder(Game game)
    {
        _game = game;
        _targets = [.. game.Input.FindTargets().Where(static target => target.Node.FindAbove<BaseMonoSingleton>() is null)];
        _places = [.. game.Scenes.FindAll<DropPlace>(Among.Active)];
        _moves = [.. game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves())];
        _names = ThingNames.Of(_targets.Select(static target => target.Node).Concat(_places.Select(static place => place.Node)));
    }

    private static CommonUIManager Buttons => CommonUIManager.Instance;

    /// <summary>What is to be carried now, if it can be taken.</summary>
    private PointerTarget RightThing =>
        _moves.OfType<Move.Drag>().Select(move => Array.Find(_targets, target => target is { Kind: PointerTargetKind.Drag, IsReachable: true } && IsPartOf(target.Node, move.Thing))).FirstOrDefault(static target => target.Node is not null);

    /// <summary>All that is wrong, as far as the lecture knows.</summary>
    public IEnumerable<OpenAnswer> Wrong() => [.. Touched(), .. Typed(), .. Tick(), .. Carried()];

    /// <summary>
    /// Lets go of the right thing on all that is seen around its place, and at the edges of the place itself. Where the words name one of these, it should take
    /// the thing, too.
    /// </summary>
    /// <param name="isKnown">Whether it is known already what becomes of a thing that is let go there.</param>
    public IEnumerable<OpenAnswer> Beside(Func<string, bool> isKnown)
    {
        if (RightThing is not { Node: { } thing } right || _game.Screen.MainCamera is not { } camera)
            yield break;
        foreach (var other in Around(thing))
        {
            var name = NameOf(other);
            if (isKnown(name))
                continue;
            foreach (var part in SeenPart.Of(other, _game))
                if (Vector2.Distance(part.OnScreen, right.Point) > ShortestWay && !Array.Exists(_places, place => place.Covers(camera.ScreenToWorld(part.OnScreen))))
                    yield return new($"lets go of {NameOf(thing)} on", part.IsMiddle ? name : $"{name} at its {part.Name}", () => _game.Input.Drag(right.Point, part.OnScreen), name);
        }
    }

    /// <summary>Lets go of the right thing wherever one sees a place that refuses it, also beside the area of that.</summary>
    public IEnumerable<OpenAnswer> OnRefusing() =>
        RightThing is not { Node: { } thing } right || thing.Get<LoosePiece>() is not { } piece ? [] :
            from place in _places
            where place.IsFree && !place.Node.IsBelow(thing) && !place.Takes(piece) && !place.Wants(piece)
            from part in SeenPart.Of(place.Node, _game)
            where Vector2.Distance(part.OnScreen, right.Point) > ShortestWay
            select new OpenAnswer($"lets go of {NameOf(thing)} on", $"{NameOf(place.Node)} at its {part.Name}", () => _game.Input.Drag(right.Point, part.OnScreen)) { IsRefused = true };

    /// <summary>Where something is to be touched, all else that can be.</summary>
    private IEnumerable<OpenAnswer> Touched()
    {
        var right = _moves.OfType<Move.Tap>().ToArray();
        return right.Length == 0 ? [] :
            from target in _targets
            where target is { Kind: PointerTargetKind.Tap, IsReachable: true } && target.Node.Get<LoosePiece>() is null && !Array.Exists(right, move => IsPartOf(target.Node, move.Thing))
            select new OpenAnswer(Touches, NameOf(target.Node), () => _game.Input.Tap(target.Point));
    }

    private IEnumerable<OpenAnswer> Typed() =>
        from typed in _game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.Mistakes()).OfType<Move.Type>()
        select new OpenAnswer("types", typed.Text, new RobotHands(_game).Prepare(typed)!.Make);

    /// <summary>The tick before all is done.</summary>
    private IEnumerable<OpenAnswer> Tick()
    {
        if (_moves.Length == 0 || _moves.OfType<Move.Confirm>().Any() || !Buttons.ShownButtons.Contains(CommonUIButtonType.ConfirmButton))
            yield break;
        yield return new(Touches, "the tick", static () =>
        {
            Buttons.Click(CommonUIButtonType.ConfirmButton);
            return Task.CompletedTask;
        });
    }

    /// <summary>What is carried to a place that doesn't want it, or that is taken.</summary>
    private IEnumerable<OpenAnswer> Carried() =>
        from target in _targets
        where target is { Kind: PointerTargetKind.Drag, IsReachable: true }
        let piece = target.Node.Get<LoosePiece>()
        where piece is { IsLoose: true }
        from place in _places
        where !place.Node.IsBelow(target.Node) && !((place.IsFree || place.Exchanges) && place.Wants(piece)) && PointOf(place) is not null
        select new OpenAnswer($"carries {NameOf(target.Node)} to", $"{NameOf(place.Node)}{(place.IsFree ? "" : " that is taken")}", () => _game.Input.Drag(target.Point, PointOf(place)!.Value));

    /// <summary>Where one lets go of something that is meant for this place; null where it can't be seen, or takes nothing.</summary>
    private Vector2? PointOf(DropPlace place)
    {
        if (Array.Find(_targets, target => target.Kind == PointerTargetKind.Drop && target.Node == place.Node) is { Node: not null } open)
            return place.Aim is { } aim ? _game.Screen.MainCamera?.WorldToScreen(aim.Position) : open.Area.Center;
        if (place.Pieces.FirstOrDefault(static piece => piece.IsAlive) is not { } lies || _game.Screen.MainCamera is not { } camera)
            return null;
        var (point, size) = (camera.WorldToScreen(lies.Node.ExGetSeenMiddle()), _game.Screen.Size);
        return point.X > 0 && point.Y > 0 && point.X < size.X && point.Y < size.Y ? point : null;
    }

    /// <summary>Friends and vehicles, and what one sees of the right places: the boxes, and the boards on which they are.</summary>
    private IEnumerable<Node> Around(Node thing)
    {
        var right = _places.Where(place => place.IsFree && thing.Get<LoosePiece>() is { } piece && place.Wants(piece)).Select(static place => place.Node);
        var looks = right.SelectMany(static place => new[] { place, place.Parent }).OfType<Node>().Where(static node => node.Get<Renderer>() is not null);
        return looks.Concat(new TaskSight(_game).Figures()).Distinct().Where(other => !IsPartOf(other, thing) && other.FindAbove<DragEventObject>() is null);
    }

    private string NameOf(Node thing) => _names.TryGetValue(thing, out var name) ? name : ThingNames.Of(thing);

    private static bool IsPartOf(Node one, Node other) => one == other || one.IsBelow(other) || other.IsBelow(one);
}
