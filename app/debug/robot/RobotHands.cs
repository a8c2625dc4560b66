using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Does what a child does, with real input.</summary>
internal sealed class RobotHands
{
    private const int RowsOfScrub = 12;
    private const float PenStep = 25, ShareOfPad = 0.7f, ShareOfThing = 0.98f, SecondsBetweenKeys = 0.2f;

    private const float DegreesBetweenTaps = 100;

    private static readonly float[] s_heights = [0.5f, 0.3f, 0.15f, 0.7f, 0.85f];

    private readonly Game _game;
    private readonly RobotVoice _voice;
    private int _taps;

    public RobotHands(Game game)
    {
        (_game, _voice) = (game, new RobotVoice(game));
        game.Services.Set<ISoundInput>(_voice);
        game.Services.Get<HostScript>().NextWords ??= _ => _voice.TakeWords();
    }

    /// <summary>How far the finger slides while it taps, each time another way.</summary>
    public float Tremble { get; init; }

    /// <summary>The gesture for this move, or null when it can't be made now.</summary>
    public RobotTouch? Prepare(Move move) => move switch
    {
        Move.Tap(var thing) => On(Find(thing, PointerTargetKind.Tap), target => Tap(target.Point)),
        Move.Type(_, var keys) => new(() => Type(keys)),
        Move.Drag(var thing, var to) => On(Find(thing, PointerTargetKind.Drag), target => _game.Input.Drag(target.Point, OnScreen(to()))),
        Move.Hold(var thing, var seconds) => On(Find(thing, PointerTargetKind.Tap) ?? Find(thing, PointerTargetKind.Drag), target => _game.Input.Hold(PlaceOn(target, thing), seconds)),
        Move.Scrub(var thing) => On(Find(thing), target => _game.Input.Draw(Rows(Rect.Around(target.Area.Center, target.Area.Size * ShareOfThing)))),
        Move.Trace(var way) => new(() => _game.Input.Draw([.. way.Select(OnScreen)], PenStep)),
        Move.Write(var text, var pad) => On(Find(pad), target => Write(text, target.Area)),
        Move.Tilt(var way, var seconds) => new(() => Tilt(way, seconds)),
        Move.Speak(var seconds, var words) => new(() => Speak(seconds, words)),
        Move.Confirm => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.ConfirmButton) ? new(Confirm) : null,
        Move.Wait(var seconds) => new(() => Wait.Seconds(seconds)),
        _ => throw new NotSupportedException($"{move}"),
    };

    public Vector2 OnScreen(Vector3 place) => _game.Screen.MainCamera?.WorldToScreen(place) ?? new Vector2(place.X, place.Y);

    public Task Tap(Vector2 point) => Tremble > 0 ? _game.Input.Drag(point, point + (Tremble * Angles.Towards(DegreesBetweenTaps * _taps++))) : _game.Input.Tap(point);

    private static Task Confirm()
    {
        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        return Task.CompletedTask;
    }

    private static Vector2[] Rows(Rect area) => [.. Enumerable.Range(0, RowsOfScrub * 2).Select(i =>
        new Vector2((i + 1) / 2 % 2 == 0 ? area.Left : area.Right, area.Bottom + (area.Height * (i / 2) / (RowsOfScrub - 1))))];

    private async Task Type(IReadOnlyList<Node> keys)
    {
        foreach (var key in keys)
        {
            if (Find(key, PointerTargetKind.Tap) is { } target)
                await Tap(target.Point);
            await Wait.Seconds(SecondsBetweenKeys);
        }
    }

    private async Task Write(string text, Rect pad)
    {
        foreach (var stroke in DigitStrokes.Of(text, Rect.Around(pad.Center, pad.Size * ShareOfPad)))
            await _game.Input.Draw(stroke, PenStep);
    }

    private async Task Tilt(Vector2 way, float seconds)
    {
        _game.Input.SetTilt(Vector3.Normalize(new Vector3(way, 0)));
        await Wait.Seconds(seconds);
        _game.Input.SetTilt(-Vector3.UnitY);
    }

    private Task Speak(float seconds, string words)
    {
        _voice.Speak(seconds, words);
        return Wait.Seconds(seconds);
    }

    private static RobotTouch? On(PointerTarget? thing, Func<PointerTarget, Task> gesture) =>
        thing is { } target ? new(() => gesture(target), target) : null;

    /// <summary>A place on a wide ground is held there, above or below whatever else can be touched: behind a car, say, one would brake.</summary>
    private Vector2 PlaceOn(PointerTarget ground, Node thing)
    {
        if (thing == ground.Node || !thing.IsBelow(ground.Node))
            return ground.Point;
        var (place, others) = (OnScreen(thing.Position), _game.Input.FindTargets().Where(other => other.Node != ground.Node).ToArray());
        return s_heights.Select(height => place with { Y = height * _game.Screen.Size.Y }).Prepend(place)
            .FirstOrDefault(point => ground.Area.Contains(point) && !Array.Exists(others, other => other.Area.Contains(point)), ground.Point);
    }

    /// <summary>The part of a thing that hears of this, or of anything.</summary>
    private PointerTarget? Find(Node thing, PointerTargetKind? kind = null)
    {
        foreach (var target in _game.Input.FindTargets())
            if ((kind ?? target.Kind) == target.Kind && target.IsReachable && (target.Node == thing || target.Node.IsBelow(thing) || thing.IsBelow(target.Node)))
                return target;
        return null;
    }
}
