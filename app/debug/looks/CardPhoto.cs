using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>
/// Takes the picture by which a child knows a lecture. It looks on while the robot plays the beginning, and keeps the moment in which friends
/// and the thing that it is about are seen best, from so near that they fill the card.
/// </summary>
public sealed class CardPhoto
{
    private const float Reaction = 1.3f, Margin = 30, LeastFriend = 100;

    /// <summary>The least height of what is shown, with a friend beside the thing and without.</summary>
    private const float Nearest = 440, Wide = 640;

    private const int Moments = 8, Stages = 2;
    private const float LongestPlay = 90, Between = 1.5f;

    /// <summary>A film that is only watched never gives the child a turn: it is seen from then on.</summary>
    private const float LongestIntro = 8;

    /// <summary>With less to see of friends it goes on looking, also when it isn't the child's turn.</summary>
    private const float Enough = 0.5f;

    /// <summary>A friend behind a closed shutter isn't seen: so much of its place has to change when it is taken away.</summary>
    private const float LeastSeen = 0.15f;
    private const int SmallHeight = 180, MostFriends = 6;

    /// <summary>The first moment is the child's own: a later one has to show clearly more.</summary>
    private const float Advantage = 0.35f;

    private readonly Game _game;
    private Texture? _best;
    private float _score;
    private int _moments;
    private double _last;
    private bool _hadTurn;

    private CardPhoto(Game game) => _game = game;

    private Rect Sight => new(0, 0, _game.Screen.Width, Screen.Height);

    private bool IsDone => (_moments >= Moments && _score >= Enough) || _game.Scenes.Find<IShowsStage>() is not { } lecture || lecture.StageNow >= Stages;

    /// <summary>Takes it anew.</summary>
    public static Texture Take(Lecture lecture)
    {
        using var run = new LectureRun(lecture);
        run.Open();
        using var here = run.Game.Enter();
        var photo = new CardPhoto(run.Game);
        var robot = new Robot.Robot(run.Game, PlayStyle.Right) { Reaction = Reaction };
        robot.Looked += photo.TakeTurn;
        robot.Touched += _ => photo.Look(run.Game.Input.FindTargets());
        var begin = run.Game.Clock.RealTime;
        robot.PlayUntil(() =>
        {
            var now = run.Game.Clock.RealTime;
            if ((photo._hadTurn ? photo._score < Enough : now - begin > LongestIntro) && now - photo._last > Between)
                photo.Look(run.Game.Input.FindTargets());
            return photo.IsDone || now - begin > LongestPlay;
        });
        return photo._best!;
    }

    private void TakeTurn(IReadOnlyList<PointerTarget> targets)
    {
        if (!_hadTurn)
            (_hadTurn, _score) = (true, -Advantage);
        Look(targets);
    }

    private void Look(IReadOnlyList<PointerTarget> targets)
    {
        if (Photographer.IsCovered(_game) || PopupManager.Instance.Popup is not null || _game.Scenes.Find<IShowsOnCard>() is { IsWorthShowing: false })
            return;
        _moments++;
        _last = _game.Clock.RealTime;
        var friends = FriendsInSight().ToArray();
        var frame = Frame(ThingOf(targets), friends);
        // Two friends who fill half of the height are as good as it gets.
        var score = MathF.Min(2, friends.Where(friend => frame.Contains(friend.Center)).Sum(friend => MathF.Min(1, 2 * friend.Height / frame.Height)));
        if (_best is not null && score < _score + Advantage)
            return;
        _best?.Dispose();
        (_best, _score) = (Photograph(frame), score);
    }

    private Texture Photograph(Rect frame)
    {
        // Buttons, marks and the pointing hand are the same in all lectures, and the stars of praise fly before what counts.
        Node[] hidden = [CommonUIManager.Instance.Node, .. _game.Scenes.FindAll<Canvas>().Where(static canvas => canvas.Mode == CanvasMode.Overlay).Select(static canvas => canvas.Node), .. _game.Scenes.FindAll<ParticleSystem>().Where(static burst => !burst.PlaysAtOnce).Select(static burst => burst.Node), .. _game.Scenes.FindAll<ISkeletonView>().Where(static figure => figure.Skeleton.Data == Things.HandFigure).Select(static hand => hand.Node)];
        var shown = Array.FindAll(hidden, static node => node.IsSwitchedOn);
        Array.ForEach(shown, static node => node.IsSwitchedOn = false);
        using var whole = _game.Screen.TakePicture();
        Array.ForEach(shown, static node => node.IsSwitchedOn = true);
        using var part = whole.Cut(new((int)frame.X, (int)frame.Y, (int)frame.Width, (int)frame.Height));
        return part.Resize(LecturePictures.Width, LecturePictures.Height);
    }

    /// <summary>The part of the screen that tells most: what is to be touched, and the friend beside it.</summary>
    private Rect Frame(Rect thing, Rect[] friends)
    {
        const float Shape = (float)LecturePictures.Width / LecturePictures.Height;
        var friend = friends.OrderByDescending(friend => friend.Height - (0.4f * Vector2.Distance(friend.Center, thing.Center))).FirstOrDefault(thing);
        var both = Rect.FromEdges(MathF.Min(thing.Left, friend.Left), MathF.Min(thing.Bottom, friend.Bottom), MathF.Max(thing.Right, friend.Right), MathF.Max(thing.Top, friend.Top)).Grow(Margin);
        var isAlone = Vector2.Distance(friend.Center, thing.Center) < friend.Height / 4;
        // What a friend says is seen whole, also where the card shows more than both.
        foreach (var bubble in Bubbles())
            if (bubble.Overlaps(Around(both)))
                both = Rect.FromEdges(MathF.Min(both.Left, bubble.Left), both.Bottom, MathF.Max(both.Right, bubble.Right), MathF.Max(both.Top, bubble.Top));
        return Around(both);

        Rect Around(Rect area)
        {
            var height = Math.Clamp(MathF.Max(area.Height, area.Width / Shape), isAlone ? Wide : Nearest, Sight.Height);
            var size = new Vector2(height * Shape, height);
            var corner = Vector2.Clamp(area.Center - (size / 2), Vector2.Zero, Sight.Size - size);
            return new(corner.X, corner.Y, size.X, size.Y);
        }
    }

    private Rect ThingOf(IReadOnlyList<PointerTarget> targets)
    {
        if (_game.Scenes.Find<IShowsOnCard>()?.OnCard?.ExGetSeenArea() is { } subject)
            return OnScreen(_game.Screen.MainCamera!, subject);
        var next = _game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).FirstOrDefault() switch
        {
            Move.Tap tap => tap.Thing,
            Move.Drag drag => drag.Thing,
            Move.Hold hold => hold.Thing,
            _ => null,
        };
        var things = targets.Where(static target => target.Kind != PointerTargetKind.Drop && target.Node.FindAbove<BaseMonoSingleton>() is null).ToArray();
        var thing = things.FirstOrDefault(target => next is not null && (target.Node == next || target.Node.IsBelow(next) || next.IsBelow(target.Node)), things.FirstOrDefault(static target => target.IsReachable));
        return thing.Node is null ? Rect.Around(Sight.Center, new(Wide)) : thing.Area;
    }

    private IEnumerable<Rect> Bubbles() => _game.Screen.MainCamera is not { } camera ? [] :
        _game.Scenes.FindAll<SpriteRenderer>()
            .Where(static part => part.Node.IsActive && part.Color.A > 0.95f && part.Sprite?.Name.Contains("Bubble", StringComparison.Ordinal) == true)
            .Select(part => OnScreen(camera, part.Bounds));

    /// <summary>All who have a face and are seen well.</summary>
    private IEnumerable<Rect> FriendsInSight()
    {
        if (_game.Screen.MainCamera is not { } camera)
            yield break;
        using var all = _game.Screen.TakePicture(SmallHeight);
        foreach (var (figure, area) in _game.Scenes.FindAll<SkeletonRenderer>()
            .Where(static figure => figure.Node.IsActive && figure.Color.A > 0.95f && figure.Data?.FindSlot("eyes") >= 0)
            .Select(figure => (Figure: figure, Area: OnScreen(camera, figure.Bounds)))
            .Where(one => one.Area.Height > LeastFriend && one.Area.Left > -one.Area.Width / 4 && one.Area.Right < Sight.Right + (one.Area.Width / 4) && one.Area.Top < Sight.Top + (one.Area.Height / 4) && one.Area.Bottom > -one.Area.Height / 2)
            .OrderByDescending(static one => one.Area.Height).Take(MostFriends))
            if (ShareSeen(figure, area, all) > LeastSeen)
                yield return area;
    }

    private float ShareSeen(SkeletonRenderer figure, Rect area, Texture all)
    {
        var color = figure.Color;
        figure.Color = color.WithAlpha(0);
        using var others = _game.Screen.TakePicture(SmallHeight);
        figure.Color = color;
        var scale = SmallHeight / Screen.Height;
        var (before, after, changed) = (all.GetPixels(), others.GetPixels(), 0);
        for (var y = Math.Max(0, (int)(area.Bottom * scale)); y < Math.Min(all.Height, (int)(area.Top * scale)); y++)
            for (var x = Math.Max(0, (int)(area.Left * scale)); x < Math.Min(all.Width, (int)(area.Right * scale)); x++)
                if (before[(y * all.Width) + x] != after[(y * all.Width) + x])
                    changed++;
        return changed / (area.Width * area.Height * scale * scale);
    }

    private static Rect OnScreen(Camera camera, Rect area)
    {
        var (low, high) = (camera.WorldToScreen(new(area.Left, area.Bottom, 0)), camera.WorldToScreen(new(area.Right, area.Top, 0)));
        return Rect.FromEdges(low.X, low.Y, high.X, high.Y);
    }
}
