using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Does what a child does, with real input.</summary>
internal sealed class RobotHands
{
    private const int RowsOfScrub = 12;
    private const float PenStep = 25, ShareOfPad = 0.7f;

    private readonly Game _game;
    private readonly RobotVoice _voice;

    public RobotHands(Game game)
    {
        (_game, _voice) = (game, new RobotVoice(game));
        game.Services.Set<ISoundInput>(_voice);
    }

    /// <summary>The gesture for this move, or null when it can't be made now.</summary>
    public Func<Task>? Prepare(Move move) => move switch
    {
        Move.Tap(var thing) when PointOf(thing, PointerTargetKind.Tap) is { } point => () => _game.Input.Tap(point),
        Move.Drag(var thing, var to) when PointOf(thing, PointerTargetKind.Drag) is { } from => () => _game.Input.Drag(from, OnScreen(to())),
        Move.Hold(var thing, var seconds) when (PointOf(thing, PointerTargetKind.Tap) ?? PointOf(thing, PointerTargetKind.Drag)) is { } point =>
            () => _game.Input.Hold(point, seconds),
        Move.Scrub(var thing) when AreaOf(thing) is { } area => () => _game.Input.Draw(Rows(area)),
        Move.Trace(var way) => () => _game.Input.Draw([.. way.Select(OnScreen)], PenStep),
        Move.Write(var text, var pad) when AreaOf(pad) is { } area => () => Write(text, area),
        Move.Tilt(var way, var seconds) => () => Tilt(way, seconds),
        Move.Speak(var seconds) => () => Speak(seconds),
        Move.Confirm when CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.ConfirmButton) => Confirm,
        Move.Wait(var seconds) => () => Wait.Seconds(seconds),
        _ => null,
    };

    public Vector2 OnScreen(Vector3 place) => _game.Screen.MainCamera?.WorldToScreen(place) ?? new Vector2(place.X, place.Y);

    private static Task Confirm()
    {
        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        return Task.CompletedTask;
    }

    private static Vector2[] Rows(Rect area) => [.. Enumerable.Range(0, RowsOfScrub * 2).Select(i =>
        new Vector2((i + 1) / 2 % 2 == 0 ? area.Left : area.Right, area.Bottom + (area.Height * (i / 2) / (RowsOfScrub - 1))))];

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

    private Task Speak(float seconds)
    {
        _voice.Speak(seconds);
        return Wait.Seconds(seconds);
    }

    private Vector2? PointOf(Node thing, PointerTargetKind kind)
    {
        foreach (var target in _game.Input.FindTargets())
            if (target.Kind == kind && target.IsReachable && (target.Node == thing || target.Node.IsBelow(thing) || thing.IsBelow(target.Node)))
                return target.Point;
        return null;
    }

    private Rect? AreaOf(Node thing) => _game.Input.FindTargets()
        .Where(target => target.Node == thing || target.Node.IsBelow(thing)).Select(static target => (Rect?)target.Area).FirstOrDefault();
}
