namespace Tovana.Modules.Ulvi.Contents;

/// <summary>
/// A way on which somebody speaks: a greeting, then at each gap, about a mistake, about the mended road and about what lies behind it. A lecture
/// says what becomes of that.
/// </summary>
public abstract class RoadTrip : UlviShapeFillToRoadCanvasBase
{
    /// <summary>Behind so many stops it becomes another time of day.</summary>
    private const int DuskAfter = 3;

    private const float DuskSeconds = 3;

    private Task _hello = Task.CompletedTask, _seen = Task.CompletedTask, _joy = Task.CompletedTask, _stowing = Task.CompletedTask;

    /// <summary>Where the way leads, if it fades into another time of day.</summary>
    public Panorama? land;

    /// <summary>The key of the greeting.</summary>
    public string helloKey = "";

    /// <summary>What is said at each gap.</summary>
    internal List<RoadTalk> Talks { get; } = [];

    /// <summary>Which gap it is, counted from 0.</summary>
    protected int Stop { get; private set; }

    protected abstract RoadSounds Sounds { get; }

    /// <summary>So many seconds it only looks at a gap, before it speaks of it.</summary>
    protected virtual float Looks => 0;

    /// <summary>So many seconds after that the blocks come. It may still speak.</summary>
    protected virtual float BlocksAfter => 0.4f;

    /// <summary>Whether it is the last gap.</summary>
    protected bool IsLastStop => Stop == Talks.Count - 1;

    public sealed override Task ArrivedStageStart()
    {
        Act("greeting");
        return _hello;
    }

    public sealed override async Task ArrivedBrokenRoad()
    {
        await _stowing;
        SoundLoader.PlayFromKey(Sounds.Hole);
        Act("surprise");
        await Wait.Seconds(Looks, Lifetime.Token);
        _seen = Say(Talks[Stop].Hole);
        await Wait.Seconds(BlocksAfter, Lifetime.Token);
        SoundLoader.PlayFromKey(Sounds.Pieces);
    }

    public sealed override Task OnBlocksReady()
    {
        SoundLoader.PlayFromKey(Sounds.Ready);
        return _seen;
    }

    public sealed override void OnInteractionObjectTouchBegin() => SoundLoader.PlayFromKey(Sounds.Taken);

    public sealed override void OnSelectedComplete(bool all)
    {
        SoundLoader.PlayFromKey(all ? Sounds.LastRight : Sounds.Right);
        Act(Joy(all));
        if (!all)
        {
            // Whoever travels is glad aloud; where it was just heard the child is praised.
            if (Rejoice() == 0)
                MindSet?.Praise();
            return;
        }
        SoundLoader.PlayFromKey(Sounds.Whole);
        _joy = SayWhole(Talks[Stop].Whole);
    }

    public sealed override void OnBlockTurning() => SoundLoader.PlayFromKey(Sounds.Turning);

    public override void OnCompleteMoveEnded(bool all) => SoundLoader.PlayFromKey(all ? Sounds.LastPlaced : Sounds.Placed);

    public sealed override void OnSelectedWrong(int block, int? hole)
    {
        SoundLoader.PlayFromKey(Sounds.Wrong);
        SoundLoader.PlayFromKey(hole is { } tried ? Talks[Stop].Why(block, tried) : RoadTrip_SoundKey.no_hole);
        Act("wrong");
    }

    public sealed override async Task ArrivedReward(Node reward)
    {
        await _joy;
        await Find(reward, Talks[Stop].Found);
        if (++Stop == Talks.Count)
            await _stowing;
        if (Stop == DuskAfter && land is not null)
            Tween.Value(() => land.Dusk, dusk => land.Dusk = dusk, 1, DuskSeconds).On(Node);
    }

    /// <summary>One hears it already as it comes.</summary>
    protected sealed override void OnSetOut() => _hello = Say(helloKey);

    /// <summary>Lets the traveller be glad aloud, and gives the length in seconds: 0 where nothing is heard.</summary>
    protected virtual float Rejoice() => mainCharacter.Call(Cry.Joy);

    /// <summary>How those who travel show that a block fits, and how after the last one.</summary>
    protected virtual string Joy(bool all) => "clear";

    /// <summary>The gap is closed, and somebody has a line about it.</summary>
    protected virtual Task SayWhole(string whole) => Say(whole);

    /// <summary>The traveller stands beside something, and has a line about it.</summary>
    protected abstract Task Find(Node reward, string found);

    /// <summary>Puts it into the basket that the traveller carries, and says so.</summary>
    /// <param name="soundKey">What it sounds like.</param>
    protected void Collect(Node reward, string found, string soundKey)
    {
        SoundLoader.PlayFromKey(soundKey);
        Stow(Task.WhenAll(mainCharacter.Node.Get<FillingBasket>()!.Collect(reward), Say(found)));
    }

    /// <summary>The traveller goes on meanwhile. It is done before anybody speaks of the next gap.</summary>
    protected void Stow(Task task) => _stowing = task;

    /// <summary>Lets those who travel do something once. While the child looks for the blocks, they smile again after that.</summary>
    protected virtual void Act(string animation) => mainCharacter.State.PlayOnce(animation, then: animation is "greeting" or "surprise" ? "idle" : "smile");

    protected Task Say(string soundKey) => SoundLoader.Say(soundKey, Lifetime.Token);
}
