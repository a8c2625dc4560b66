namespace Tovana.Contents.Math.MS412;

/// <summary>On a page of a picture book the wind blows a shape away from those that are equal to it. The child brings it back.</summary>
public abstract class MS412_Stage : StageBase, IShowsOnCard
{
    protected const float BlowSeconds = 0.5f;

    private const float FadeSeconds = 0.5f, HomeSeconds = 0.5f, SwellSeconds = 0.5f, SecondsToLook = 1, SecondsToCome = 2;

    public OpenBook book = null!;

    /// <summary>All that is on the page.</summary>
    public Node page = null!;
    public LivingShape cloud = null!;

    /// <summary>Shows that the wind blows.</summary>
    public Node wind = null!;

    /// <summary>Equal shapes. The first one is blown away.</summary>
    public LivingShape[] characters = [];

    /// <summary>Shows where it was.</summary>
    public Node blank = null!;

    /// <summary>Where the wind drops it.</summary>
    public Vector2 landing;
    public ParticleSystem stepParticle = null!;

    /// <summary>The keys of what is said about the shapes, of the cry in the wind, of the task, and of what is said at the end.</summary>
    public string opening = "", cry = "", task = "", ending = "";

    Node? IShowsOnCard.OnCard => characters[^1].Node;

    private EdgeLight[] _lights = [];

    protected LivingShape Lost => characters[0];

    /// <summary>Whether the child has to find out which shape it is. Else the hand gives nothing away, and shows what to do each time.</summary>
    protected virtual bool IsChoice => false;

    /// <summary>Whom the wind takes along.</summary>
    protected virtual IEnumerable<LivingShape> Blown => [Lost];

    /// <summary>Whether no wrong one is on its way out of the empty place any more.</summary>
    protected virtual bool AreOthersHome => true;

    protected override async Task Run()
    {
        // The book lies there alone for a moment when its page has been turned.
        if (!IsFirstStage)
            await Pause(FadeSeconds);
        page.ExFadeActive(true, FadeSeconds);
        await Pause(FadeSeconds + (IsFirstStage ? 0 : SecondsToLook));
        await Explain(opening, [.. characters.Reverse().Select(static shape => shape.Node)]);
        await Compare(characters.Reverse());
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.blowsuccess01);
        cloud.Node.ExFadeActive(true, FadeSeconds);
        await Pause(SecondsToCome);
        cloud.Figure.State.PlayOnce("shout");
        await Say(MS412_SoundKey.kr_ms412_po_01_01);
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.mn616_stageclear_2);
        wind.IsSwitchedOn = true;
        wind.MoveBy(new(500, -120), BlowSeconds);
        // Whoever has landed the wrong way round can't believe it.
        foreach (var shape in Blown)
            shape.Figure.State.PlayOnce("fly", then: IsChoice ? "idle" : "surprise");
        Blow();
        var cried = Say(cry);
        await Pause(SecondsToLook);
        wind.IsSwitchedOn = false;
        await Task.WhenAll(cried, Pause(SecondsToLook));
        blank.IsSwitchedOn = true;
        Land();
        GiveTask(task);
        ShowStep(IsChoice ? ShowChoices : null);
    }

    protected override void OnCreate()
    {
        page.IsSwitchedOn = cloud.Node.IsSwitchedOn = wind.IsSwitchedOn = blank.IsSwitchedOn = false;
        _lights = [.. characters.Select(EdgeLight.Add)];
    }

    /// <summary>The wind takes the shape along.</summary>
    protected abstract void Blow();

    /// <summary>It lies there now, and the child can begin.</summary>
    protected virtual void Land() { }

    /// <summary>Their edges light up, and they swell one after the other: one sees that they are equal.</summary>
    private async Task Compare(IEnumerable<LivingShape> shapes)
    {
        Array.ForEach(_lights, static light => light.Shine(true));
        await Pause(SecondsToLook);
        foreach (var shape in shapes)
        {
            shape.Node.Pulse(1.2f, SwellSeconds);
            await Pause(SwellSeconds);
        }
        await Pause(SwellSeconds);
        Array.ForEach(_lights, static light => light.Shine(false));
        await Pause(SwellSeconds);
    }

    /// <summary>They have swelled together with the empty place before.</summary>
    private async Task ShowChoices(CancellationToken token)
    {
        await Wait.Seconds(SecondsToLook, token);
        await ShowWay(token);
    }

    /// <summary>All is as before on the page.</summary>
    protected virtual Task Restore() => Task.CompletedTask;

    /// <summary>It is as before, and goes home.</summary>
    protected async Task Finish()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.mn412_object_drop_4);
        // What was flipped or turned is looked at before it goes home.
        if (!IsChoice)
        {
            Lost.Figure.State.Set(0, "idle", loop: true);
            await Say(ending);
        }
        Lost.Node.MoveTo(blank.Position, HomeSeconds);
        await Pause(HomeSeconds);
        blank.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.d0262_04_smalldown);
        stepParticle.PlayOnce(Lost.Node.Position);
        cloud.Figure.State.PlayOnce("correct");
        // Whoever is still on the way wouldn't get home once it stands up.
        await Wait.Until(() => AreOthersHome, Visit);
        foreach (var shape in characters.Union(Blown))
        {
            shape.StandUp();
            shape.Figure.State.Set(0, "dance", loop: true);
        }
        await (IsChoice ? Say(ending) : Pause(SecondsToLook));
        await Task.WhenAll(Say(MS412_SoundKey.kr_ms412_na4_08), Compare(characters));
        await Restore();
        if (!IsLastStage)
        {
            page.ExFadeActive(false, FadeSeconds);
            await Pause(FadeSeconds);
            SoundLoader.PlaySfxFromKey(MS412_SoundKey.mo443_Complete_3);
            await book.TurnPage(Visit);
        }
        CompleteStage();
    }
}
