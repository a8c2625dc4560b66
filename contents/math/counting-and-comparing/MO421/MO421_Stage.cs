namespace Tovana.Contents.Math.MO421;

/// <summary>The cart stops before an animal, and the child finds the basket with the fruit that it lacks.</summary>
public sealed class MO421_Stage : AskingStage, IKnowsNextMoves
{
    private const float FarAway = 1700, WalkSeconds = 2.4f;

    public SkeletonRenderer hero = null!, animal = null!;

    /// <summary>The cart, with the hero who pushes it.</summary>
    public Node cart = null!;

    public Node[] baskets = [];
    public int answerIndex;

    /// <summary>How many the animal wants.</summary>
    public Node speechBubble = null!;

    /// <summary>The plate with what it has, and the one for what it lacks.</summary>
    public Node first = null!, second = null!;

    /// <summary>What is on the second plate before the answer, and after it.</summary>
    public Node question = null!, missing = null!;

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    protected override IEnumerable<Node> Choices => baskets;

    private Node Right => baskets[answerIndex];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(Right)] : [];

    protected override async Task Run()
    {
        foreach (var basket in baskets)
            WhenTapped(basket, () => (basket == Right ? Clear() : Fail(basket)).Forget());
        WhenTapped(animal.Node, () =>
        {
            SoundLoader.PlaySfxFromKey(MO421_SoundKey.mn408_04_pop);
            animal.State.PlayOnce("jump");
        });
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.mn409_10_wagon_02);
        hero.State.Set(0, "walk", loop: true);
        cart.MoveLocalTo(Vector3.Zero, WalkSeconds);
        await Task.WhenAll(Pause(WalkSeconds), IsFirstStage ? Say(MO421_SoundKey.kr_mo421_na_01) : Task.CompletedTask);
        hero.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.mn408_04_pop);
        PopUp(speechBubble);
        await Pause(0.5f);
        await Explain(task, speechBubble, first, second);
        OpenTurn();
    }

    protected override void OnCreate()
    {
        speechBubble.IsSwitchedOn = missing.IsSwitchedOn = false;
        cart.LocalPosition = new(-FarAway, 0, 0);
    }

    private Task Fail(Node basket)
    {
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.c0361_12_blockfail);
        basket.SayNo();
        hero.State.PlayOnce("wrong");
        return TryAgain(Right);
    }

    private async Task Clear()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.c0362_10_success_02);
        hero.State.Set(0, "clear", loop: true);
        Right.MoveTo(second.Position, 0.6f);
        Right.ScaleTo(0, 0.7f);
        await Pause(MathF.Max(0.6f, hero.Call(Cry.Joy)));
        question.IsSwitchedOn = false;
        PopUp(missing);
        await Pause(0.6f);
        await Explain(sum, first, second, speechBubble);
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.Munch);
        animal.State.Set(0, "eat", loop: true);
        await Pause(1.5f);
        await Pause(animal.Call(Cry.Yummy));
        animal.State.Set(0, "clear", loop: true);
        await Say(MO421_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }
}
