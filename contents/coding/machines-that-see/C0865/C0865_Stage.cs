using Tovana.Modules.HandWriting;

namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>The puppy thinks of a thing that it needs. When the robot has read its number, it is there, and the puppy enjoys it.</summary>
public abstract class C0865_Stage : StageBase
{
    private const float LookSeconds = 1, RestSeconds = 0.5f;

    private static readonly Vector2 s_dog = new(330, 290);

    public TickEntry main = null!;
    public PaperReader reader = null!;
    public SkeletonRenderer bimo = null!, dog = null!;
    public ParticleSystem successParticle = null!;

    /// <summary>What the puppy thinks of.</summary>
    public Node wish = null!;

    public int number;

    /// <summary>So long Bimo is worried when it tells what is the matter.</summary>
    public float worrySeconds;

    /// <summary>The keys of what Bimo asks for, and of what it says when the puppy is happy.</summary>
    public string question = "", outro = "";

    private CancellationTokenSource? _enough;

    /// <summary>Whether the child has had enough, and pushed the tick.</summary>
    public bool IsConfirmButtonClicked { get; private set; }

    /// <summary>Ends with the stage, or when the child has had enough: nothing moves or sounds any more then.</summary>
    protected CancellationToken UntilEnough => _enough!.Token;

    protected override bool KeepsMistakes => false;

    protected override async Task Run()
    {
        using var enough = _enough = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        await PlayUntil(Play, enough.Token);
    }

    protected override void OnCreate()
    {
        wish.IsSwitchedOn = bimo.Node.IsSwitchedOn = false;
        // Whoever wants to help the puppy with its own hands hears who brings what it needs.
        dog.Node.Area(s_dog, new(0, s_dog.Y / 2));
        OnlyShown.Add(dog.Node, C0865_SoundKey.RobotBrings);
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) => reader.Remind(token);

    /// <summary>The thing is there, and the puppy gets what it needs.</summary>
    protected abstract Task Help();

    /// <summary>Lets a thing come in a burst of stars.</summary>
    protected void Bring(Node thing)
    {
        successParticle.PlayOnce(thing.Position);
        thing.IsSwitchedOn = true;
        thing.PopUp();
    }

    private async Task Play()
    {
        if (Index > 0)
            main.OfferEnd(End);
        else
            OfferEndOnceTried().Forget();
        await Pause(LookSeconds);
        await bimo.Node.RiseFromBelow(UntilEnough);
        await Pause(RestSeconds);
        if (Index == 0)
            await reader.Introduce();
        wish.IsSwitchedOn = true;
        wish.PopUp();
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.Thinks);
        await Task.WhenAll(Say(question), Tell());
        bimo.State.Set(0, "idle", loop: true);
        await Pause(LookSeconds);
        await reader.Ask(number, question, wish);
        main.OfferEnd(End);
        wish.IsSwitchedOn = false;
        // The puppy has the room to itself, until there is something to clap for.
        await bimo.Node.SinkBelow(UntilEnough);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.Found);
        await Help();
        await bimo.Node.RiseFromBelow(UntilEnough);
        await Pause(RestSeconds);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.lm601_04_clap_01);
        await Pause(bimo.State.PlayOnce("clap").Duration);
        await SoundLoader.Quiet(UntilEnough);
        await Say(outro);
        // There are two check marks from now on: the other one lies on the robot's board.
        if (Index == 0)
            await Say(C0865_SoundKey.Enough);
        await Pause(LookSeconds);
        CompleteStage();
    }

    /// <summary>Everybody tries the first question, and may then have enough. A photo is a try, too, whatever is read in it.</summary>
    private async Task OfferEndOnceTried()
    {
        await Wait.Until(() => StageResult?.wrongCount.Value > 0 || reader.paperCamera.sheet.IsActive, Visit);
        await Wait.While(() => reader.paperCamera.sheet.IsActive, Visit);
        main.OfferEnd(End);
    }

    private async Task Tell()
    {
        if (worrySeconds > 0)
        {
            bimo.State.Set(0, "wrong", loop: true);
            await Pause(worrySeconds);
        }
        bimo.State.Set(0, "talk", loop: true);
    }

    private void End()
    {
        if (IsCompleted)
            return;
        IsConfirmButtonClicked = true;
        CloseTurn();
        _enough?.Cancel();
        SoundLoader.StopNarration();
        CompleteStage();
    }
}
