namespace Tovana.Contents.Logic.LR603;

/// <summary>An animal gets what it likes to eat. Another one is hungry, too.</summary>
public sealed class LR603_Stage : PartnerStage
{
    /// <summary>Who hops where others walk.</summary>
    private const string Hopper = "rabbit";
    private const float FallAfter = 1.6f, FallHeight = 700, FallSeconds = 1.2f, StartledAfter = 0.15f, LookSeconds = 0.5f, MoveSeconds = 0.9f, EatSeconds = 1.1f, BiteSeconds = 0.25f, HopHeight = 60, JumpSeconds = 0.7f, FadeSeconds = 1, SwallowSeconds = 1.3f;

    /// <summary>Who shows how, and its food.</summary>
    public SkeletonRenderer hero1 = null!;
    public SpriteRenderer goal1 = null!;

    /// <summary>Reminds of what the first one has eaten.</summary>
    public Node thought = null!;

    /// <summary>Who is hungry, too.</summary>
    public SkeletonRenderer hero2 = null!;

    /// <summary>Whose food jumps to its mouth.</summary>
    public bool jumps1, jumps2;

    /// <summary>What is said of the first two.</summary>
    public string pair = "";

    protected override PartnerSounds Sounds { get; } = new(LR603_SoundKey.fail, LR603_SoundKey.basket, LR603_SoundKey.stageClear, LR603_SoundKey.good);

    protected override (float Pictures, float Tray) StaySeconds => (0, 1);

    protected override float FlightHeight => 300;

    protected override void OnCreate()
    {
        base.OnCreate();
        goal1.Node.IsSwitchedOn = false;
        hero2.Node.LocalScale = thought.LocalScale = default;
    }

    protected override async Task ShowPair()
    {
        await Pause(FallAfter);
        await Fall();
        var said = Say(pair);
        await Pause(LookSeconds);
        await Eat(hero1, goal1, jumps1);
        thought.PopUp(0.5f);
        await said;
    }

    protected override async Task Come()
    {
        await hero2.Node.PopUp(0.5f).Finished(Visit);
        SoundLoader.PlaySfxFromKey(LR603_SoundKey.bubble);
        hero2.State.PlayOnce("curious");
    }

    protected override void Sigh() => hero2.State.PlayOnce("wrong");

    protected override async Task Join()
    {
        await Pause(0.3f);
        await Eat(hero2, partner, jumps2);
    }

    /// <summary>The next place comes into sight while the picture of this one fades.</summary>
    protected override async Task Leave()
    {
        await Pause(SwallowSeconds);
        if (IsLastStage)
            return;
        var covered = new TaskCompletionSource();
        VaskScreenshotFadeout.From(_share.Node).StartFade(covered.SetResult, fadeDuration: FadeSeconds);
        await covered.Task;
    }

    private async Task Fall()
    {
        var (food, bounces) = (goal1.Node, new[] { 0.4f, 0.45f });
        food.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(LR603_SoundKey.basket);
        food.MoveTo(food.Position, FallSeconds).From(food.Position + new Vector3(0, FallHeight, 0)).Ease(Ease.OutBounce);
        foreach (var (i, wait) in bounces.Index())
        {
            await Pause(wait);
            SoundLoader.PlaySfxFromKey(LR603_SoundKey.foodDrop2);
            if (i == 0)
                hero1.State.PlayOnce("surprise");
        }
        await Pause(StartledAfter);
        // The animal is startled.
        SoundLoader.PlaySfxFromKey(LR603_SoundKey.rabbit);
        await Pause(FallSeconds - StartledAfter - bounces.Sum());
    }

    /// <summary>Goes to its food, which gets smaller with each bite.</summary>
    /// <param name="jumps">Whether the food jumps to its mouth first.</param>
    private async Task Eat(SkeletonRenderer animal, Renderer food, bool jumps)
    {
        var place = food.Bounds.Right + (animal.Bounds.Width * 0.4f);
        if (animal.Data!.Name == Hopper)
            await Hop(animal.Node, place);
        else
            await Walk(animal, place, MoveSeconds);
        var size = 1f;
        if (jumps)
        {
            size = 0.55f;
            var area = animal.Bounds;
            food.Node.ScaleTo(size, JumpSeconds);
            food.Node.TurnTo(new(0, 0, 25), JumpSeconds);
            await food.Node.JumpTo(new Vector2(area.Left + (area.Width * 0.08f), area.Bottom + (area.Height * 0.15f)), 100, JumpSeconds).Finished(Visit);
        }
        animal.State.Set(0, "eat", loop: true);
        SoundLoader.PlaySfxFromKey(LR603_SoundKey.eat);
        foreach (var left in new[] { 0.75f, 0.45f, 0 })
        {
            await Pause((EatSeconds / 3) - BiteSeconds);
            await food.Node.ScaleTo(left * size, BiteSeconds).Finished(Visit);
        }
    }

    private async Task Hop(Node animal, float to)
    {
        const int Hops = 3;
        var way = new Vector3((to - animal.Position.X) / Hops, 0, 0);
        for (var i = 0; i < Hops; i++)
        {
            SoundLoader.PlaySfxFromKey(LR603_SoundKey.rabbit);
            await animal.JumpTo(animal.Position + way, HopHeight, MoveSeconds / Hops).Finished(Visit);
        }
    }
}
