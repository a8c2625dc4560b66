namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// A belt brings a row of things to a machine, which works at the place of the first one. When one is spoiled, all go up in smoke, and new
/// ones come.
/// </summary>
public abstract class BeltMachineStage : MachineStage, IShowsOnCard
{
    private const float FarAway = 1800, AwaySeconds = 2.6f, StepSeconds = 0.9f, SmokeSeconds = 0.5f, AboveFeet = 90, ClapSeconds = 0.7f, BackSeconds = 1, LookSeconds = 0.6f, DanceSeconds = 1.5f, ScriptSeconds = 1;

    /// <summary>The keys of what is said while the first things come, and when all are done.</summary>
    public string opening = "", clear = "";

    /// <summary>Who works at the belt, and who looks on.</summary>
    public SkeletonRenderer pawn = null!, watcher = null!;

    public Belt belt = null!;

    /// <summary>What the belt brings, below its node. It stands where it is while the child fills the slots.</summary>
    public IReadOnlyList<Node> things = [];

    private Vector3[] _places = [];
    private bool _hasPanel;

    /// <summary>Whether the finished row rides on to the left, and not to somebody who waits for it on the right. Then only its coming and going is heard.</summary>
    protected virtual bool RidesOn => false;

    /// <summary>How long the things are on their way to the machine.</summary>
    protected virtual float ComeSeconds => 1.6f;

    /// <summary>Whether the panel is there before the things are.</summary>
    protected virtual bool ShowsPanelFirst => true;

    Node IShowsOnCard.OnCard => things[0];

    IEnumerable<Node> IShowsOnCard.WithIt => [pawn.Node];

    protected override void OnCreate()
    {
        base.OnCreate();
        _places = [.. things.Select(static thing => thing.LocalPosition)];
        Renew();
    }

    /// <summary>Makes a thing as it was at first.</summary>
    protected abstract void Renew(Node thing);

    /// <summary>The key of a few words about a thing that has got the right block, or the wrong one: what it needs instead.</summary>
    protected abstract string About(Node thing, bool isRight);

    /// <summary>Whoever works at the belt comes, before anything else does.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    /// <summary>The belt is about to bring the next thing.</summary>
    protected virtual void MakeRoom(int step) { }

    /// <summary>The belt has stopped.</summary>
    protected virtual void Stand() { }

    protected override Task Appear() => Task.WhenAll(Enter(), Say(opening));

    protected override async Task ShowPanel()
    {
        if (_hasPanel)
            return;
        _hasPanel = true;
        await base.ShowPanel();
    }

    /// <summary>Where the row rides on, one still sees for a moment what has made it.</summary>
    protected override void HidePanel() => HidePanelInTime().Forget();

    private async Task HidePanelInTime()
    {
        if (RidesOn && !IsLastStage)
            await Pause(ScriptSeconds);
        base.HidePanel();
    }

    private async Task Enter()
    {
        await Prepare();
        if (ShowsPanelFirst)
            await ShowPanel();
        await Ride(-FarAway, ComeSeconds);
    }

    protected override async Task GoOn(int step, CancellationToken run)
    {
        SoundLoader.PlayFromKey(About(things[step - 1], isRight: true));
        pawn.State.PlayOnce("clap");
        await Wait.Seconds(ClapSeconds, run);
        MakeRoom(step);
        await Ride(_places[0].X - _places[1].X, StepSeconds, isHeard: !RidesOn);
    }

    protected override Task Fail()
    {
        pawn.State.PlayOnce("wrong");
        watcher.State.PlayOnce("surprise");
        return Explain(About(things[Done], isRight: false));
    }

    protected override async Task StartOver()
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.c0162_11_explode);
        foreach (var thing in things)
            blockDestroyParticlePool!.PlayParticle(thing.Position + new Vector3(0, AboveFeet, 0));
        await Pause(SmokeSeconds);
        Renew();
        await Pause(SmokeSeconds);
        await Ride(-FarAway, ComeSeconds);
    }

    /// <summary>The whole row comes back into sight, and rides away while it is spoken of.</summary>
    protected override async Task Succeed()
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.MachineCheers);
        pawn.State.Set(0, "clap", loop: true);
        watcher.State.Set(0, "cheer", loop: true);
        await Task.WhenAll(Say(clear), ShowAndLeave());
        await Rejoice();
        CompleteStage();
    }

    /// <summary>After the last words of all there is a dance.</summary>
    protected virtual async Task Rejoice()
    {
        if (!IsLastStage)
            return;
        pawn.State.Set(0, "dance", loop: true);
        await Pause(DanceSeconds);
    }

    private async Task ShowAndLeave()
    {
        if (RidesOn)
        {
            await Pause(LookSeconds);
            pawn.State.Set(0, "smile", loop: true);
        }
        else
        {
            await Ride(_places[0].X - things[0].LocalPosition.X, BackSeconds);
            await Pause(LookSeconds);
        }
        await Ride(RidesOn ? -FarAway - things[^1].LocalPosition.X : FarAway - things[0].LocalPosition.X, AwaySeconds);
    }

    /// <summary>New things wait where nobody sees them.</summary>
    private void Renew()
    {
        foreach (var (thing, place) in things.Zip(_places))
        {
            belt.Release(thing);
            thing.LocalPosition = place + new Vector3(FarAway, 0, 0);
            Renew(thing);
            belt.Carry(thing);
        }
    }

    private async Task Ride(float way, float seconds, bool isHeard = true)
    {
        if (isHeard)
            SoundLoader.PlayFromKey(Coding_SoundKey.BeltMoves);
        await belt.Run(way, seconds);
        Stand();
    }
}
