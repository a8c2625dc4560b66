namespace Tovana.Contents.Math.MS412;

/// <summary>On a page of a picture book the wind blows a shape away from those that are equal to it. The child brings it back.</summary>
public abstract class MS412_Stage : StageBase, IShowsOnCard
{
    protected const float BlowSeconds = 0.5f;

    private const float FadeSeconds = 0.5f, HomeSeconds = 0.5f;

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

    protected override async Task Run()
    {
        page.ExFadeActive(true, FadeSeconds);
        await Pause(FadeSeconds);
        await Compare(opening, characters.Reverse());
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.blowsuccess01);
        cloud.Node.ExFadeActive(true, FadeSeconds);
        await Pause(FadeSeconds);
        cloud.Figure.State.PlayOnce("shout");
        await Say(MS412_SoundKey.kr_ms412_po_01_01);
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.mn616_stageclear_2);
        wind.IsSwitchedOn = blank.IsSwitchedOn = true;
        wind.MoveBy(new(500, -120), BlowSeconds);
        // Whoever has landed the wrong way round can't believe it.
        foreach (var shape in Blown)
            shape.Figure.State.PlayOnce("fly", then: IsChoice ? "idle" : "surprise");
        Blow();
        await Pause(MathF.Max(BlowSeconds, SoundLoader.PlayFromKey(cry)));
        wind.IsSwitchedOn = false;
        Land();
        GiveTask(task);
        ShowStep(IsChoice ? ShowWay : null);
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
    private async Task Compare(string line, IEnumerable<LivingShape> shapes)
    {
        Array.ForEach(_lights, static light => light.Shine(true));
        await Explain(line, [.. shapes.Select(static shape => shape.Node)]);
        Array.ForEach(_lights, static light => light.Shine(false));
    }

    /// <summary>All is as before on the page.</summary>
    protected virtual Task Restore() => Task.CompletedTask;

    /// <summary>It is as before, and goes home.</summary>
    protected async Task Finish()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.mn412_object_drop_4);
        Lost.Node.MoveTo(blank.Position, HomeSeconds);
        await Pause(HomeSeconds);
        blank.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(MS412_SoundKey.d0262_04_smalldown);
        stepParticle.PlayOnce(Lost.Node.Position);
        cloud.Figure.State.PlayOnce("correct");
        foreach (var shape in characters.Union(Blown))
        {
            shape.StandUp();
            shape.Figure.State.Set(0, "dance", loop: true);
        }
        await Compare(ending, characters);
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
