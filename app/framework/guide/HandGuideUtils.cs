using Tovana.Common.Extensions;

namespace Tovana.Common.Utils;

/// <summary>The demonstrations that most lectures need.</summary>
public static class HandGuideUtils
{
    private const float Rest = 0.25f, MoveSeconds = 1;

    /// <summary>So many units a second, so that a child can follow with its eyes.</summary>
    private const float PaceOfTrace = 700;
    private const int StrokesOfScrub = 5;

    /// <summary>On something larger the hand rubs in the middle.</summary>
    private const float WidestScrub = 1240;

    /// <summary>Taps once, or as often as the child shall.</summary>
    public static LectureHandGuide? Click(LectureHandGuide? hand, Vector3 startPosition, int taps = 1)
    {
        Begin(hand)?.ShowAt(startPosition).Delay(Rest);
        for (; taps > 1; taps -= 2)
            hand?.Click2();
        if (taps == 1)
            hand?.Click1();
        return hand?.Delay(Rest).Hide();
    }

    public static LectureHandGuide? Drag(LectureHandGuide? hand, Vector3 startPosition, Vector3 endPosition, float moveDuration) =>
        Begin(hand)?.ShowAt(startPosition).Delay(Rest).PressDown().Move(endPosition, moveDuration).PressUp().Delay(Rest).Hide();

    public static LectureHandGuide? PressDown(LectureHandGuide? hand, Vector3 startPosition, float hideDelay) =>
        Begin(hand)?.ShowAt(startPosition).Delay(Rest).PressDown().Delay(hideDelay).Hide().AppendCallback(() => hand!.Node.LocalScale = Vector3.One);

    /// <summary>Taps at the button with the tick, if it is there; ends with that. It lies over the scene, so it has a hand of its own.</summary>
    public static async Task ShowTick(CancellationToken token)
    {
        if (!CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.ConfirmButton))
            return;
        var button = CommonUIManager.Instance.CommonUIButtons.PlaceOf(CommonUIButtonType.ConfirmButton);
        var hand = LectureHandGuide.Create(button.Parent);
        try
        {
            await Click(hand, button.Position)!.SequenceToUniTask(token);
        }
        finally
        {
            if (hand.IsAlive)
                hand.Node.Destroy();
        }
    }

    /// <summary>Shows a move; null for one that no hand can show.</summary>
    public static LectureHandGuide? Show(LectureHandGuide? hand, Move? move) => move switch
    {
        Move.Tap(var thing) => Click(hand, GripOf<IPointerClick>(thing, PointerTargetKind.Tap)),
        Move.Drag(var thing, var to) => Drag(hand, GripOf<IDrag>(thing, PointerTargetKind.Drag), to(), MoveSeconds),
        Move.Hold(var thing, var seconds) => PressDown(hand, thing.ExGetSeenMiddle(), seconds),
        Move.Trace { Way.Count: > 0 } trace => Trace(hand, trace.Way),
        Move.Scrub(var thing) when thing.Get<Collider>() is { Bounds: var area } => Trace(hand, [.. Enumerable.Range(0, StrokesOfScrub).Select(stroke => new Vector3(area.Center.X + (MathF.Min(area.Width, WidestScrub) * (stroke % 2 == 0 ? -0.5f : 0.5f)), area.Center.Y, 0))]),
        _ => null,
    };

    /// <summary>The middle of a thing; where a touch would reach something else there, the nearest place on which it doesn't.</summary>
    private static Vector3 GripOf<T>(Node thing, PointerTargetKind kind) where T : class
    {
        var (middle, input) = (thing.ExGetSeenMiddle(), Game.Current.Input);
        return thing.Rect is null && Game.Current.Screen.MainCamera is { } camera
            && input.Events?.NodeAt(camera.WorldToScreen(middle))?.FindAbove<T>() is Component other && other.Node != thing
            && input.FindTargets().FirstOrDefault(target => target.Kind == kind && target.Node == thing) is { IsReachable: true } target
            ? camera.ScreenToWorld(target.Point, middle.Z) : middle;
    }

    private static LectureHandGuide? Trace(LectureHandGuide? hand, IReadOnlyList<Vector3> way)
    {
        var length = way.Zip(way.Skip(1)).Sum(static step => Vector3.Distance(step.First, step.Second));
        return Begin(hand)?.ShowAt(way[0]).Delay(Rest).PressDown().MoveAlong(way, MathF.Max(MoveSeconds, length / PaceOfTrace)).PressUp().Delay(Rest).Hide();
    }

    private static LectureHandGuide? Begin(LectureHandGuide? hand)
    {
        hand?.Stop();
        return hand;
    }
}
