using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>What is to be seen on the screen in one moment of a lecture, as whoever takes a picture of it looks at it.</summary>
public sealed class CardSight
{
    private const float LeastFriend = 100, LeastThing = 50;

    /// <summary>What fills more of the screen is a place, and no thing.</summary>
    private const float LargestThing = 0.6f;

    /// <summary>A friend behind a closed shutter isn't seen: so much of its place has to change when it is taken away.</summary>
    private const float LeastSeen = 0.15f;
    private const int SmallHeight = 180, MostFriends = 6;

    /// <summary>Things to choose from are about as large as each other.</summary>
    private const float MostDifference = 1.5f;

    /// <summary>What it costs to cut something, and what it is worth to show it.</summary>
    private const float LossOfTouchable = 0.7f, LossOfText = 0.5f, LossOfPicture = 0.2f, GainOfChoice = 0.15f, GainOfPlace = 0.35f, GainOfWords = 0.2f, GainOfActor = 0.4f, GainOfProp = 0.2f;

    private const double LongestMoment = 2;

    private readonly Game _game;
    private readonly Camera? _camera;

    /// <param name="targets">What of the lecture can be touched.</param>
    public CardSight(Game game, IReadOnlyList<PointerTarget> targets)
    {
        (_game, _camera) = (game, game.Screen.MainCamera);
        // Out of the child's turn there is none.
        var (part, next) = game.Scenes.Find<IShowsStage>() is { IsOpen: true }
            ? game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves().Select(move => (Part: part, Move: move))).FirstOrDefault() : default;
        PointerTarget[] things = [.. targets.Where(static target => target.Kind != PointerTargetKind.Drop && target.Node.FindAbove<BaseMonoSingleton>() is null)];
        var named = game.Scenes.FindAll<IShowsOnCard>().FirstOrDefault(static part => part.OnCard is not null);
        var isFilmNamed = Films(game).Any(static film => film.Cues.ContainsKey(Storyboard.Card));
        IsNamed = named is not null || isFilmNamed;
        // Of a film one sees as many as there is room for.
        Rect[] actors = [.. Films(game).SelectMany(static film => film.World!.Scenes.FindAll<SkeletonRenderer>()).Where(HasFace).Select(static actor => OnScreen(actor.Game.Screen.MainCamera, actor.Bounds)).Where(area => area.Overlaps(Sight))];
        Rect[] subject = named is null ? [] : [.. named.WithIt.Prepend(named.OnCard!).Select(static node => node.ExGetSeenArea()).OfType<Rect>().Select(OnScreen)];
        if (subject.Length == 0 && actors.Length == 0 && Next(next, things) is { } nextThing)
            subject = [nextThing];
        Frame = new(Sight, subject.Length > 0 ? subject.Aggregate(static (one, other) => one.Union(other)) : null, [.. actors, .. Friends()],
        [
            .. actors.Select(actor => new CardFrame.Thing(actor, 0, isFilmNamed ? GainOfActor : 0)),
            .. things.Select(thing => new CardFrame.Thing(thing.Area, LossOfTouchable, named is null && subject is [var one] && IsLike(one, thing.Area) ? GainOfChoice : 0)),
            .. Places(part as DropPlace, next as Move.Drag), .. Pictures(),
        ]);
    }

    /// <summary>Whether what films show may be on a card: the moment that they name, or a game that is played over them. Of a lecture without any turn all is good.</summary>
    public static bool IsTimeOfFilms(Game game, bool hadTurn) => Films(game).All(film => film.Cues.TryGetValue(Storyboard.Card, out var moment)
        ? film.Time >= moment && film.Time < moment + LongestMoment
        : !hadTurn || game.Scenes.Find<IShowsStage>() is { IsOpen: true });

    /// <summary>Finds the part of it that tells most.</summary>
    public CardFrame Frame { get; }

    /// <summary>Whether the lecture itself says what it is about.</summary>
    public bool IsNamed { get; }

    private Rect Sight => new(0, 0, _game.Screen.Width, Screen.Height);

    private static IEnumerable<VideoPlayer> Films(Game game) => game.Scenes.FindAll<VideoPlayer>().Where(static film => film is { IsPlaying: true, World: not null });

    private static bool HasFace(SkeletonRenderer figure) => figure.Node.IsActive && figure.Color.A > 0.95f && figure.Data?.FindSlot("eyes") >= 0;

    /// <summary>What the child does next.</summary>
    private static Rect? Next(Move? move, PointerTarget[] things)
    {
        var next = move?.Held;
        var thing = things.FirstOrDefault(target => next is not null && (target.Node == next || target.Node.IsBelow(next) || next.IsBelow(target.Node)), things.FirstOrDefault(static target => target.IsReachable));
        return thing.Node is null ? null : thing.Area;
    }

    private static bool IsLike(Rect one, Rect other) =>
        MathF.Max(one.Width, other.Width) < MostDifference * MathF.Min(one.Width, other.Width) && MathF.Max(one.Height, other.Height) < MostDifference * MathF.Min(one.Height, other.Height);

    /// <summary>Where the next thing belongs: the place, and whoever has it.</summary>
    private IEnumerable<CardFrame.Thing> Places(DropPlace? place, Move.Drag? move)
    {
        if (move is null || _camera is not { } camera)
            yield break;
        var at = camera.WorldToScreen(move.To());
        var spot = place?.Node.ExGetSeenArea() is { } seen ? OnScreen(seen) : Rect.Around(at, new(LeastFriend));
        var owner = _game.Scenes.FindAll<SkeletonRenderer>().Select(figure => OnScreen(figure.Bounds)).Where(area => area.Contains(at)).OrderBy(static area => area.Height).FirstOrDefault(spot);
        yield return new(spot.Union(owner), LossOfTouchable, GainOfPlace);
    }

    /// <summary>Bubbles, numbers, and whatever else stands in its place.</summary>
    private IEnumerable<CardFrame.Thing> Pictures() =>
        from part in _game.Scenes.FindAll<Renderer>().Concat(Films(_game).SelectMany(static film => film.World!.Scenes.FindAll<Renderer>()))
        where part is SpriteRenderer or TextRenderer or SkeletonRenderer && part.Enabled && part.Color.A > 0.5f && part.Node.FindAbove<Panorama>() is null
        let area = OnScreen(part.Game.Screen.MainCamera, part.Bounds)
        where MathF.Max(area.Width, area.Height) > LeastThing && area.Width < LargestThing * _game.Screen.Width && area.Height < LargestThing * Screen.Height
        select part switch
        {
            TextRenderer => new CardFrame.Thing(area, LossOfText),
            // What a friend says is seen whole.
            SpriteRenderer { Sprite.Name: { } name } when name.Contains("bubble", StringComparison.OrdinalIgnoreCase) => new(area, 1, GainOfWords),
            // In a moment that its film names, everything is meant.
            _ => new(area, LossOfPicture, part.Game == _game ? 0 : GainOfProp),
        };

    /// <summary>All who have a face and are seen well.</summary>
    private IEnumerable<Rect> Friends()
    {
        var sight = _game.Screen.Size;
        using var all = _game.Screen.TakePicture(SmallHeight);
        foreach (var (figure, area) in _game.Scenes.FindAll<SkeletonRenderer>()
            .Where(HasFace)
            .Select(figure => (Figure: figure, Area: OnScreen(figure.Bounds)))
            .Where(one => one.Area.Height > LeastFriend && one.Area.Left > -one.Area.Width / 4 && one.Area.Right < sight.X + (one.Area.Width / 4) && one.Area.Top < sight.Y + (one.Area.Height / 4) && one.Area.Bottom > -one.Area.Height / 2)
            .OrderByDescending(static one => one.Area.Height).Take(MostFriends))
            if (ShareSeen(figure, area, all) > LeastSeen)
                yield return area;
    }

    private float ShareSeen(SkeletonRenderer figure, Rect area, Texture all)
    {
        var (own, scale, seen) = (OwnPoints.Of(_game, all, figure), SmallHeight / Screen.Height, 0);
        for (var y = Math.Max(0, (int)(area.Bottom * scale)); y < Math.Min(all.Height, (int)(area.Top * scale)); y++)
            for (var x = Math.Max(0, (int)(area.Left * scale)); x < Math.Min(all.Width, (int)(area.Right * scale)); x++)
                if (own[(y * all.Width) + x])
                    seen++;
        return seen / (area.Width * area.Height * scale * scale);
    }

    private Rect OnScreen(Rect area) => OnScreen(_camera, area);

    private static Rect OnScreen(Camera? camera, Rect area)
    {
        if (camera is null)
            return area;
        var (low, high) = (camera.WorldToScreen(new(area.Left, area.Bottom, 0)), camera.WorldToScreen(new(area.Right, area.Top, 0)));
        return Rect.FromEdges(low.X, low.Y, high.X, high.Y);
    }
}
