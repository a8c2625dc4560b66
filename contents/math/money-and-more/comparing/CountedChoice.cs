namespace Tovana.Contents.Math.Comparing;

/// <summary>
/// One of two that are compared, with things to count on it. Whoever counts them with its finger has chosen it with the first touch, and not again with each
/// of the others.
/// </summary>
public sealed class CountedChoice : Component
{
    /// <summary>Small children count slowly.</summary>
    private const float CountsOnWithin = 3.2f;

    private double _countedUntil;

    /// <summary>Tells that it was the wrong one.</summary>
    public static void Refuse(Node choice) => choice.GetOrAdd<CountedChoice>().AwaitNext();

    protected override void OnCreate() => Node.Get<ClickableObject>()!.ClickPredicate += (_, _) => Game.Clock.Time > _countedUntil;

    protected override void OnUpdate()
    {
        if (Game.Clock.Time <= _countedUntil && Game.Input.WentDown())
            AwaitNext();
    }

    private void AwaitNext() => _countedUntil = Game.Clock.Time + CountsOnWithin;
}
