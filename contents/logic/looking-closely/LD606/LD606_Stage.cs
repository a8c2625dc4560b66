namespace Tovana.Contents.Logic.LD606;

/// <summary>A little one looks for its twin. The child finds it behind the bank, and the two are glad.</summary>
public sealed class LD606_Stage : PopUpStage, IShowsOnCard
{
    private const float LookSeconds = 0.8f, LeapAfter = 0.3f, AsideAfter = 0.2f, LeapSeconds = 0.7f, LeapHeight = 260, AppearSeconds = 0.5f, HeartHeight = 90, FadeSeconds = 0.5f;
    private const int HeartOrder = 45;

    /// <summary>Who looks for somebody.</summary>
    public SkeletonRenderer hero = null!;

    /// <summary>How far the two stand from where the first one stood.</summary>
    public float heroDistance = 110;

    private ParticleSystem _sparkle = null!, _found = null!;

    Node IShowsOnCard.OnCard => hero.Node;

    protected override Node Example => hero.Node;

    protected override (string Up, string Down, string Wrong, string Right) Sounds { get; } =
        (LD606_SoundKey.insectUp, LD606_SoundKey.insectDown, LD606_SoundKey.fail, LD606_SoundKey.good);

    protected override void OnCreate()
    {
        base.OnCreate();
        (_sparkle, _found) = (Node.Effect(Particles.Hearts, order: HeartOrder - 1), Node.Effect(Particles.Stars, order: HeartOrder));
        // Nobody looks more like the one who asks than that one itself.
        WhenTouched(hero.Node, _ =>
        {
            hero.Node.Pulse();
            if (Interact is { CanInteract: true })
                SoundLoader.PlayFromKeyIfNonePlaying(LD606_SoundKey.Itself);
        });
        hero.Node.IsSwitchedOn = false;
    }

    /// <summary>One sees the place before somebody comes there.</summary>
    protected override async Task Show()
    {
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(LD606_SoundKey.appear);
        hero.Node.PopUp(AppearSeconds);
        hero.State.PlayOnce("greeting");
        Sigh(() => hero.State.PlayOnce("curious")).Forget();
        Say(hi).Forget();
        await Pause(LookSeconds);
    }

    protected override Task Wrong(Node choice)
    {
        hero.State.PlayOnce("wrong");
        choice.SayNo();
        return base.Wrong(choice);
    }

    protected override void Dismiss(PopUp other) => other.Vanish(FadeSeconds);

    protected override async Task Celebrate(Node choice)
    {
        _found.PlayOnce(choice.ExGetSeenMiddle());
        var (twin, middle, way) = (choice.Get<SkeletonRenderer>()!, hero.Node.Position, heroDistance * SideOf(choice));
        await Pause(LeapAfter);
        choice.JumpTo(middle + new Vector3(way, 0, 0), LeapHeight, LeapSeconds);
        await Pause(AsideAfter);
        hero.Node.MoveXTo(middle.X - way, LeapSeconds);
        var heart = Node.Picture(Pictures.Get("red heart"), middle.AsVector2() + new Vector2(0, hero.Bounds.Height + 20), HeartHeight, HeartOrder).Node;
        heart.IsSwitchedOn = false;
        heart.ExFadeActive(true, FadeSeconds);
        heart.Pulse(1.25f, 0.6f, 3);
        _sparkle.PlayOnce(heart.Position);
        foreach (var one in new[] { hero, twin })
            one.State.Set(0, "correct", loop: true);
        var told = Say(smile);
        await Pause((LeapSeconds / 2) - AsideAfter);
        // High above the bank it comes out from behind it.
        twin.SortingOrder = hero.SortingOrder;
        await told;
        if (!IsLastStage)
            await Leave();
    }

    /// <summary>The next place comes into sight while the picture of this one fades.</summary>
    private async Task Leave()
    {
        var covered = new TaskCompletionSource();
        VaskScreenshotFadeout.From(_share.Node).StartFade(covered.SetResult, fadeDuration: FadeSeconds);
        await covered.Task;
    }

    /// <summary>The twin comes to the side on which it hid, from the middle to either; where many hide, always to the left.</summary>
    private int SideOf(Node twin)
    {
        var (left, right) = (choices.Count(one => one.Position.X < twin.Position.X), choices.Count(one => one.Position.X > twin.Position.X));
        return choices.Count > 3 || left < right ? -1 : left > right ? 1 : Game.Random.Pick([-1, 1]);
    }
}
