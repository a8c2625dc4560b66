namespace Tovana.Contents.Math.MO421;

/// <summary>The cart stops before an animal, and the child finds the basket with the fruit that it lacks.</summary>
public sealed class MO421_Stage : AskingStage
{
    /// <summary>How long the cart rolls, and from how far away it comes.</summary>
    public const float WalkSeconds = 2.4f, FarAway = 1700;

    private const float FadeSeconds = 0.3f, EatSeconds = 1.5f;

    public SkeletonRenderer animal = null!;

    public Node[] baskets = [];
    public int answerIndex;

    /// <summary>How many the animal wants.</summary>
    public Node speechBubble = null!;

    /// <summary>The plate with what it has, and the one for what it lacks.</summary>
    public Node first = null!, second = null!;

    /// <summary>What is on the second plate before the answer, and after it.</summary>
    public Node question = null!, missing = null!;

    /// <summary>The keys of the sum, and of how the missing ones are found with one's fingers.</summary>
    public string sum = "", fingers = "";

    protected override IEnumerable<Node> Choices => baskets;

    private Node Right => baskets[answerIndex];

    private MO421_ShareData Share => (MO421_ShareData)shareData!;

    private SkeletonRenderer Hero => Share.hero;

    protected override async Task Run()
    {
        WhenTapped(animal.Node, () =>
        {
            // Whoever jumps already, eats or dances goes on with it.
            if (animal.State.Current()?.Is("idle") != true)
                return;
            SoundLoader.PlaySfxFromKey(MO421_SoundKey.mn408_04_pop);
            animal.State.PlayOnce("clear");
        });
        if (Share.cart.LocalPosition.X < 0)
            await Come();
        Hero.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.mn408_04_pop);
        PopUp(baskets.Prepend(speechBubble));
        await Pause(0.5f);
        GiveTask(task, speechBubble, first, second);
        // Whom the sum doesn't help counts on its fingers.
        await Find(baskets, basket => basket == Right, _ => Misses % 2 == 0 ? fingers : "", Regret(MO421_SoundKey.c0361_12_blockfail, Hero) + (_ =>
        {
            SoundLoader.PlaySfxFromKey(MO421_SoundKey.fail_cha);
            SwellForHelp(Right);
        }));
        await Clear();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var hidden in baskets.Append(speechBubble).Append(missing))
            hidden.IsSwitchedOn = false;
    }

    private async Task Come()
    {
        animal.State.PlayOnce("jump");
        await Say(MO421_SoundKey.kr_mo421_na_01);
        await Pause(1.5f);
        Share.cart.MoveLocalTo(Vector3.Zero, WalkSeconds).Ease(Ease.Linear);
        Roll();
        await Task.WhenAll(Pause(WalkSeconds), Say(MO421_SoundKey.HereItComes));
    }

    private void Roll()
    {
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.mn409_10_wagon_02);
        Hero.State.Set(0, "walk", loop: true);
    }

    private async Task Clear()
    {
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.c0362_10_success_02);
        foreach (var friend in new[] { Hero, animal })
            friend.State.Set(0, "clear", loop: true);
        Burst(Right);
        Right.MoveTo(second.Position, 0.6f);
        Right.ScaleTo(0, 0.7f);
        await Pause(MathF.Max(0.6f, Hero.Call(Cry.Joy)));
        question.IsSwitchedOn = false;
        PopUp(missing);
        await Pause(0.6f);
        await Explain(sum, first, second, speechBubble);
        await Eat();
        if (!IsLastStage)
        {
            foreach (var basket in baskets.Where(basket => basket != Right))
                basket.ExFadeActive(false, FadeSeconds);
            await Pause(FadeSeconds);
            Roll();
            if (IsFirstStage)
                SoundLoader.PlayFromKey(MO421_SoundKey.GoOn);
        }
    }

    private async Task Eat()
    {
        SoundLoader.PlaySfxFromKey(MO421_SoundKey.Munch);
        animal.State.Set(0, "eat", loop: true);
        await Pause(EatSeconds);
        await Pause(animal.Call(Cry.Yummy));
        animal.State.Set(0, "clear", loop: true);
    }
}
