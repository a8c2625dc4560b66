namespace Tovana.Contents.Exp.E1061;

/// <summary>The child sails a part of the way. At its end somebody is near, and the friends see through the telescope who needs help.</summary>
public abstract class E1061_ShipSearch : E1061_ShipMove
{
    private const float HalfWay = 0.45f, OpenSeconds = 0.7f;

    /// <summary>Keys of what is said: the task, something on the way, where to look, who is there, and that they go there.</summary>
    protected string task = "", onTheWay = "", spotted = "", seen = "", goThere = "";

    /// <summary>The ways in which it may call.</summary>
    protected string[] calls = [];

    /// <summary>What is seen through the telescope.</summary>
    public Node view = null!;

    /// <summary>Who is there.</summary>
    public SkeletonRenderer animal = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM011);
        drive.Meet(goal * HalfWay, float.MaxValue, () => SoundLoader.PlayFromKeyIfNonePlaying(onTheWay));
        drive.Meet(goal - BrakingWay, float.MaxValue, () => LookAround().Forget());
        await Begin();
        ShowPedals(true);
        await SetOff(task);
    }

    /// <summary>What is seen before the child sails.</summary>
    protected virtual Task Begin() => SayGoodbye();

    /// <summary>The first one calls once more.</summary>
    protected override Task RepeatTask(CancellationToken token)
    {
        if (view.IsSwitchedOn && helped is null)
            Call();
        return base.RepeatTask(token);
    }

    /// <summary>They are looking around already.</summary>
    protected override Task Arrive() => Task.CompletedTask;

    /// <summary>Dozo is the first to see that somebody is there, while the ship still sails on by itself.</summary>
    private async Task LookAround()
    {
        isSearching = true;
        await SoundLoader.Quiet(Visit);
        Hit();
        Crew[0].State.PlayOnce("surprise", then: "sit");
        await Task.WhenAll(Say(spotted), Pause(BrakeSeconds));
        isSearching = false;
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.c0162_02_maptile_02);
        view.IsSwitchedOn = true;
        view.PopUp(OpenSeconds);
        await Say(seen);
        await Pause(BreathSeconds);
        SoundLoader.PlayFromKey(goThere);
        var touched = Touch(animal.Node, goThere, Visit);
        if (helped is null)
            ShowStep();
        await Task.WhenAny(touched, Wait.While(() => SoundLoader.IsSaying(goThere), Visit));
        if (!touched.IsCompleted)
            Call();
        await touched;
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.c0262_01_waterpop);
        CompleteStage();
    }

    private void Call()
    {
        SoundLoader.PlaySfxFromKey(Game.Random.Pick(calls));
        animal.State.PlayOnce("surprise");
    }
}
