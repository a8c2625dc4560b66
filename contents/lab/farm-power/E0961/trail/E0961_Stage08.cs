namespace Tovana.Contents.Exp.E0961.Scripts;

/// <summary>The child leads Bimo's nose along a trail, over three screens, past bushes that smell of something else. At its end stands a cow.</summary>
public sealed class E0961_Stage08 : StageBase, IShowsOnCard
{
    private const float GlideSeconds = 1, CowSeconds = 1, FallSeconds = 0.35f, LookSeconds = 1;

    /// <summary>The finger has to stay so near the nose: nobody gets to the end straight across the grass.</summary>
    private const float Reach = 130;

    /// <summary>The land, and how far it glides before each part of the trail.</summary>
    public Node land = null!;
    public IReadOnlyList<float> views = [];
    public IReadOnlyList<TraceInput> traceInputs = [];

    /// <summary>What wakes beside the trail: on which part, and how much of it is traced then.</summary>
    public IReadOnlyList<(int Part, float At, E0961_Stage08_Bush Bush)> bushes = [];
    public IReadOnlyList<(int Part, float At, Dung Poop)> poops = [];

    public FarmAnimal cowSpine = null!;

    /// <summary>What the cow drops.</summary>
    public Dung cowPoop = null!;
    public ParticleSystem arriveParticle = null!;

    Node? IShowsOnCard.OnCard => cowSpine.Node;

    bool IShowsOnCard.IsWorthShowing => cowPoop.Node.IsActive;

    protected override void OnCreate()
    {
        cowPoop.Node.IsSwitchedOn = false;
        foreach (var part in traceInputs)
        {
            part.Node.IsSwitchedOn = false;
            // The nose has to come all the way.
            (part.reach, part.endSlack) = (Reach, 3);
            part.Sing(E0961_SoundKey.e0263_09_marimba);
            // Whoever turns off into a side path hears where the trail goes on.
            part.OnLeftLine += () => part.Call(E0961_SoundKey.OnAlongTheTrail);
        }
        foreach (var (part, at, bush) in bushes)
            traceInputs[part].OnReach(at, bush.Appear);
        foreach (var (part, at, poop) in poops)
            traceInputs[part].OnReach(at, () => poop.Cry());
    }

    protected override async Task Run()
    {
        foreach (var (i, part) in traceInputs.Index())
        {
            if (i > 0)
            {
                await land.MoveLocalXTo(-views[i], GlideSeconds).Ease(Ease.InOutQuad).Finished(Visit);
                // The next nose is where this one has stopped.
                traceInputs[i - 1].TracePainter.BrushObject.IsSwitchedOn = false;
            }
            part.Node.IsSwitchedOn = true;
            if (i == 0)
            {
                part.TracePainter.BrushObject.PopUp();
                GiveTask(E0961_SoundKey.kr_E0961_bi_01);
                ShowHow();
            }
            else
            {
                AskWhenTold(E0961_SoundKey.OnAlongTheTrail);
            }
            await Wait.Until(() => part.IsFinished, Visit);
            CloseTurn();
            Hit();
        }
        await Arrive();
        SoundLoader.StopBGM();
        CompleteStage();
    }

    private async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(E0961_SoundKey.d0262_04_smalldown);
        arriveParticle.PlayOnce(traceInputs[^1].TracePainter.BrushObject.Position);
        // Bimo may still tell what he smells.
        await Task.WhenAll(Pause(CowSeconds), SoundLoader.Quiet(Visit));
        var place = cowPoop.Node.Position;
        cowSpine.Figure.State.PlayOnce("surprise");
        var heard = cowSpine.Call();
        cowPoop.Node.IsSwitchedOn = true;
        cowPoop.Node.Position += new Vector3(0, 90, 0);
        await cowPoop.Node.MoveTo(place, FallSeconds).Ease(Ease.InQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(E0961_SoundKey.Plop);
        cowPoop.Cry();
        await Pause(heard - FallSeconds);
        await Say(E0961_SoundKey.kr_E0961_bi_05_1);
        await Pause(LookSeconds);
    }
}
