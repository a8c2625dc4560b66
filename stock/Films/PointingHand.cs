namespace Tovana.Stock;

/// <summary>The hand that shows in a storyboard what to do with a finger. What it shows takes its time.</summary>
public sealed class PointingHand(Storyboard story)
{
    private const float ComeSeconds = 0.4f, Rest = 0.35f, TouchSeconds = 0.36f, PressSeconds = 0.45f, GoAfter = 0.6f;
    private const int AboveAll = 100;

    private static readonly Vector2 s_comesFrom = new(160, -200);

    private static SkeletonRenderer Figure => FilmSet.Current.Hand ??= Build();

    /// <summary>Taps a thing; what follows begins when the finger touches it.</summary>
    public void Tap(Actor thing)
    {
        Come(thing.Middle);
        story.Do(static () => Figure.State.Set(0, "tap"));
        story.Wait(TouchSeconds);
        story.Do(Go);
    }

    /// <summary>Takes a thing to a place; what follows begins when it is there.</summary>
    public void Drag(Actor thing, Vector2 to, float seconds = 1.4f)
    {
        Come(thing.Middle);
        story.Do(static () => Figure.State.Set(0, "press"));
        story.Wait(PressSeconds);
        thing.Slide(to, seconds);
        story.Do(() => Figure.Node.MoveLocalTo(Under(to), seconds).Ease(Ease.InOutSine));
        story.Wait(seconds);
        story.Do(static () => Figure.State.Set(0, "release"));
        story.Do(Go);
    }

    private void Come(Vector2 to)
    {
        story.Do(() =>
        {
            var hand = Figure;
            hand.Color = Color.White.WithAlpha(0);
            hand.FadeTo(1, ComeSeconds);
            hand.Node.LocalPosition = new(Under(to) + s_comesFrom, 0);
            hand.Node.MoveLocalTo(Under(to), ComeSeconds).Ease(Ease.OutSine);
            hand.State.Set(0, "idle", loop: true);
        });
        story.Wait(ComeSeconds + Rest);
    }

    private static void Go() => Figure.FadeTo(0, ComeSeconds).After(GoAfter);

    /// <summary>Where the hand is when its fingertip is at a point.</summary>
    private static Vector2 Under(Vector2 point)
    {
        var tip = Figure.Bone("ring").LocalPosition;
        return point - new Vector2(tip.X, tip.Y);
    }

    private static SkeletonRenderer Build() => new Node("hand").Add<SkeletonRenderer>(static hand =>
        (hand.Data, hand.SortingLayer, hand.SortingOrder) = (Things.HandFigure, SortingLayers.Foreground, AboveAll));
}
