namespace Tovana.Contents.Logic.LD603;

/// <summary>A beast roars. The child finds its shadow, and it runs on; or its twin, who comes running, and they roar together.</summary>
public sealed class LD603_Stage : WatchStage, IShowsOnCard
{
    private const float RunSeconds = 2, OffSeconds = 2.5f, RoarSeconds = 1.5f, Outside = 1250, Beside = 190, NewPlace = 600, ChimeAfter = 0.2f, Calling = 1.05f;

    /// <summary>One hears that somebody comes before one sees it; it draws breath before it roars; twins look at each other; and it looks round in its new place.</summary>
    private const float ListenSeconds = 1.5f, BreathSeconds = 1, LookSeconds = 0.5f, ArriveSeconds = 1, EchoSeconds = 1;

    /// <summary>Whether it comes running first; else it is there already.</summary>
    public bool isOpening;

    /// <summary>The twin, where one is looked for; its place is where it runs to.</summary>
    public SkeletonRenderer? hero2;

    /// <summary>What it does while the child looks at it.</summary>
    public string pose = "idle";

    /// <summary>The keys of what one hears from it: mostly, and after a mistake.</summary>
    public string roar = "", fail = "";

    /// <summary>Whether it turns round before it runs on.</summary>
    public bool turnsBack;

    private ParticleSystem _leaves = null!;

    Node IShowsOnCard.OnCard => hero.Node;

    protected override (string Card, string Wrong, string Right) Sounds { get; } = (LD603_SoundKey.box, LD603_SoundKey.ld401_03_fail, LD603_SoundKey.ld409_03_success_02);

    protected override void OnCreate()
    {
        base.OnCreate();
        _leaves = Node.Effect(Particles.Stars with { Looks = Particles.Leaves.Looks, Colors = Particles.Leaves.Colors }, order: 80);
        if (hero2 is not null)
            hero2.Node.IsSwitchedOn = false;
        if (isOpening)
            hero.Node.LocalPosition -= new Vector3(Outside, 0, 0);
        OnlyShown.Add(hero.Node, LD603_SoundKey.Cards);
    }

    protected override async Task Watch()
    {
        if (isOpening)
        {
            var told = Say(hi);
            if (IsFirstStage)
                await Pause(ListenSeconds);
            await Run(Outside, RunSeconds, hero);
            await Pause(BreathSeconds);
            await told;
            await Roar(hero);
            await Pause(EchoSeconds);
            hero.State.Set(0, pose, loop: true);
        }
        else
        {
            // The cards come while it is told.
            hero.State.PlayOnce("curious", pose);
            Say(hi).Forget();
        }
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(fail);
        return base.Wrong(choice);
    }

    protected override async Task Reveal()
    {
        _leaves.PlayOnce(answers[0].Position);
        Chime().Forget();
        answers[0].ExFadeActive(false, 0.5f).After(1);
        if (hero2 is null)
        {
            await Roar(hero);
            await Task.WhenAll(Say(smile), Run(turnsBack ? -NewPlace : NewPlace, RunSeconds, hero));
            await Pause(ArriveSeconds);
            return;
        }
        // It doesn't see who comes.
        hero.State.Set(0, "back", loop: true);
        SoundLoader.PlaySfxFromKey(LD603_SoundKey.Back);
        hero.Node.MoveBy(new(-Beside, 0), RunSeconds / 2);
        hero2.Node.IsSwitchedOn = true;
        hero2.Node.LocalPosition += new Vector3(Outside, 0, 0);
        await Run(-Outside, RunSeconds, hero2);
        hero.State.Set(0, "idle", loop: true);
        await Pause(LookSeconds);
        // At the end the twin only listens.
        await (IsLastStage ? Roar(hero) : Roar(hero, hero2));
        var told = Say(smile);
        if (IsLastStage)
            await told;
        var way = Run(Outside, OffSeconds, hero, hero2);
        // The last ones are still seen when everything is over.
        if (!IsLastStage)
            await Task.WhenAll(told, way);
    }

    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(choices, Calling).Start(token);

    private async Task Chime()
    {
        await Pause(ChimeAfter);
        SoundLoader.PlaySfxFromKey(LD603_SoundKey.fxAnswerCorrect);
    }

    private Task Roar(params ReadOnlySpan<SkeletonRenderer> beasts)
    {
        SoundLoader.PlaySfxFromKey(roar);
        foreach (var beast in beasts)
            beast.State.PlayOnce("roar");
        return Pause(RoarSeconds);
    }

    private Task Run(float way, float seconds, params SkeletonRenderer[] beasts)
    {
        SoundLoader.PlaySfxFromKey(LD603_SoundKey.Walk);
        return Task.WhenAll(beasts.Select(beast => beast.GoBy(way, Gait.Run, Visit, seconds, isHeard: false)));
    }
}
