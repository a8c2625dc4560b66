namespace Tovana.Contents.Logic.LR406.Scripts;

/// <summary>A machine makes the same three juices again and again. The child finds the last one.</summary>
public sealed class LR406_Stage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float MoveSeconds = 0.7f, FillSeconds = 1.2f, FallsFrom = 60, TrayHeight = 300, RefusedSize = 0.86f, StepSeconds = 0.5f, JoySeconds = 1;
    private const int OverTray = 100;

    public Node machine = null!;

    /// <summary>Brings the glasses from which the child chooses.</summary>
    public Node tray = null!;

    /// <summary>What each set has, and its glasses; that of the last juice is missing.</summary>
    public Juice[] juices = [];
    public MeasuringGlass[][] sets = [];

    /// <summary>Marks the place of the missing glass.</summary>
    public Node mark = null!;

    public string question = "", wrong = "", right = "";

    private ParticleSystem _clear = null!;

    private MeasuringGlass Last => sets[^1][^1];

    Node IShowsOnCard.OnCard => machine;

    protected override void OnCreate()
    {
        base.OnCreate();
        _clear = Node.Effect(Particles.Clear);
        mark.IsSwitchedOn = tray.IsSwitchedOn = Last.Node.IsSwitchedOn = false;
        foreach (var glass in sets.SelectMany(static glasses => glasses))
            OnlyShown.Add(glass.Node, OnlyShown_SoundKey.Row);
        OnlyShown.Add(mark, OnlyShown_SoundKey.Gap);
    }

    protected override async Task Appear()
    {
        var opening = Task.CompletedTask;
        foreach (var glasses in sets)
        {
            await machine.MoveXTo(glasses[1].Node.Position.X, MoveSeconds).Finished(Lifetime.Token);
            await Make(glasses.Zip(juices).Where(static glass => glass.First.Node.IsSwitchedOn));
            if (IsFirstStage && glasses == sets[0])
                opening = Say(LR406_SoundKey.narr_0);
        }
        await opening;
        await Pause(StepSeconds);
        // The glasses stand on the tray before one sees it.
        await Task.WhenAll(Blink(LR406_SoundKey.blink, mark), ShowChoices(""));
        SoundLoader.PlaySfxFromKey(LR406_SoundKey.whoosh);
        RiseFromBelow(tray, StepSeconds);
        await Pause(StepSeconds);
        BeginTask(question, [.. sets[0].Select(static glass => glass.Node), mark]);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR406_SoundKey.fail);
        SoundLoader.PlaySfxFromKey(LR406_SoundKey.fail_juice);
        choice.SayNo();
        // It stays a step behind the other one.
        choice.ScaleTo(RefusedSize, 0.5f);
        machine.ShakePlace(new(14, 0));
        await Say(wrong);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR406_SoundKey.success);
        // A glass is held by its foot; this comes out at its rim.
        Node.Effect(Particles.Burst, order: OverTray).PlayOnce(choice.Get<MeasuringGlass>()!.LevelOf(1));
        mark.IsSwitchedOn = false;
        await Pause(StepSeconds);
        Last.Node.IsSwitchedOn = true;
        await Pause(StepSeconds);
        tray.MoveLocalYTo(tray.LocalPosition.Y - TrayHeight, StepSeconds);
        Make([(Last, juices[^1])]).Forget();
        await Pause(StepSeconds);
        Burst(mark);
        await Pause(JoySeconds);
        SoundLoader.PlaySfxFromKey(LR406_SoundKey.stageClear);
        _clear.PlayOnce(Last.Node.Position);
        await Explain(right, [.. sets.SelectMany(static glasses => glasses, static (_, glass) => glass.Node)]);
    }

    private Task Make(IEnumerable<(MeasuringGlass Glass, Juice Juice)> glasses)
    {
        SoundLoader.PlaySfxFromKey(LR406_SoundKey.juicePlay);
        machine.Pulse(1.06f);
        return Task.WhenAll(glasses.Select(glass => glass.Glass.Fill(1, glass.Juice.Color, FillSeconds, Visit, FallsFrom)));
    }
}
