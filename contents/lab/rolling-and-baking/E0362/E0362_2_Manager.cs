namespace Tovana.Contents.Exp.E0362;

/// <summary>The child builds a machine with a belt, part by part.</summary>
public sealed class E0362_2_Manager : PartStage
{
    private const float AloneSeconds = 0.8f, Fits = 1.2f;

    /// <summary>Who has planned it.</summary>
    public SkeletonRenderer poAnim = null!;

    protected override PartSounds Sounds { get; } = new("", E0362_SoundKey.down, E0362_SoundKey.wheel, "");

    protected override void OnCreate()
    {
        base.OnCreate();
        poAnim.Node.IsSwitchedOn = false;
        foreach (var part in choices)
            part.Get<LoosePiece>()!.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E0362_SoundKey.waterpop);
    }

    /// <summary>One sees what is missing before somebody tells it.</summary>
    protected override async Task Come()
    {
        await Pause(AloneSeconds);
        poAnim.Node.IsSwitchedOn = true;
        poAnim.Node.PopUp();
        poAnim.State.PlayOnce("greeting");
        await base.Come();
    }

    protected override Task Complete(PartPlace place)
    {
        place.Node.Pulse(Fits);
        return Task.CompletedTask;
    }

    protected override Task Enjoy()
    {
        poAnim.State.Set(0, "cheer", loop: true);
        return base.Enjoy();
    }
}
