namespace Tovana.Contents.Math.Comparing;

/// <summary>
/// One of two that are compared, with things to count on it. Whoever counts them with its finger has chosen it with the first touch, and not again with each
/// of the others. Whoever touches the same spot again doesn't count: it means its choice.
/// </summary>
public sealed class CountedChoice : Component
{
    /// <summary>Small children count slowly.</summary>
    private const float CountsOnWithin = 3.2f;

    /// <summary>Closer than any two things that are counted.</summary>
    private const float SameSpot = 45;

    private double _countedUntil;
    private Vector2 _touched;
    private bool _isSameSpot;

    private Vector2 Finger => Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position).AsVector2();

    /// <summary>Tells that it was the wrong one.</summary>
    public static void Refuse(Node choice) => choice.GetOrAdd<CountedChoice>().AwaitNext();

    protected override void OnCreate() => Node.Get<ClickableObject>()!.ClickPredicate += (_, _) => _isSameSpot || Game.Clock.Time > _countedUntil;

    protected override void OnUpdate()
    {
        if (!Game.Input.WentDown())
            return;
        _isSameSpot = Vector2.Distance(Finger, _touched) < SameSpot;
        if (Game.Clock.Time <= _countedUntil)
            AwaitNext();
    }

    private void AwaitNext() => (_countedUntil, _touched) = (Game.Clock.Time + CountsOnWithin, Finger);
}
