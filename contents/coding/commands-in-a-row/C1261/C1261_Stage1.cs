namespace Tovana.Contents.Coding.C1261;

/// <summary>Vezez shows a photo of a dog, and the child finds another dog among the cats in the park.</summary>
public sealed class C1261_Stage1 : StageBase
{
    private const float BeginSeconds = 0.5f, LateSeconds = 1, ComeSeconds = 0.5f, PhotoSeconds = 1, LookSeconds = 1, RememberSeconds = 2, FadeSeconds = 2, OutOfSight = 1300;

    /// <summary>The two places of the story.</summary>
    public Node lab = null!, park = null!;
    public SkeletonRenderer vezez = null!, dog = null!;

    /// <summary>The cats, and why each is no dog.</summary>
    public IReadOnlyList<(SkeletonRenderer Cat, string Reason)> cats = [];
    public Node photo = null!;
    public ParticleSystem found = null!;

    private int _heard;
    private Vector3 _place;

    /// <summary>Nobody has to know yet what a dog looks like.</summary>
    protected override bool KeepsMistakes => false;

    protected override float SecondsAfterMistake => 0;

    protected override void OnCreate()
    {
        park.IsSwitchedOn = photo.IsSwitchedOn = false;
        _place = vezez.Node.Position;
        vezez.Node.Position = _place with { X = -OutOfSight };
    }

    protected override async Task Run()
    {
        await Pause(BeginSeconds);
        await vezez.Go(_place, Gait.Run, Visit, ComeSeconds);
        vezez.State.PlayOnce("greeting");
        await Say(C1261_SoundKey.kr_c1261_pc_01);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c0562_go_2);
        photo.IsSwitchedOn = true;
        photo.PopUp(PhotoSeconds);
        await Pause(PhotoSeconds + LookSeconds);
        await Say(C1261_SoundKey.kr_c1261_pc_02);
        await Pause(RememberSeconds);
        VaskScreenshotFadeout.From(Node).StartFade(() => (lab.IsSwitchedOn, park.IsSwitchedOn) = (false, true), fadeDuration: FadeSeconds);
        await Pause(FadeSeconds);
        GiveTask(C1261_SoundKey.kr_c1261_pc_03);
        var leaving = Leave();
        var reasons = cats.ToDictionary(static cat => cat.Cat.Node, static cat => cat.Reason);
        await Find([dog.Node, .. reasons.Keys], thing => thing == dog.Node, cat => reasons[cat], SendOff);
        dog.Call(PetKind.Dog);
        // Cats still answer for a moment, which is no mistake any more.
        var late = reasons.Keys.Select(cat => cat.GetOrAdd<ClickableObject>().Listen(static () => true, _ => SendOff(cat))).ToArray();
        await Pause(LateSeconds);
        Array.ForEach(late, static cat => cat.Dispose());
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.d0262_04_smalldown);
        found.PlayOnce(dog.Bone("head").Position);
        // Whoever finds the dog at once sees him out first.
        await Task.WhenAll(leaving, Pause(LookSeconds));
        await vezez.Go(new(-520, vezez.Node.Position.Y, 0), Gait.Run, Visit, ComeSeconds);
        vezez.State.PlayOnce("clap");
        await Say(C1261_SoundKey.kr_c1261_pc_04);
        await Pause(LookSeconds);
        CompleteStage();
    }

    /// <summary>Vezez has left the picture by then.</summary>
    protected override Task RepeatTask(CancellationToken token) => Remind(C1261_SoundKey.WhereIsTheDog, token);

    private async Task Leave()
    {
        await Wait.While(static () => SoundLoader.IsSaying(C1261_SoundKey.kr_c1261_pc_03), Visit);
        await vezez.Go(new(-OutOfSight, vezez.Node.Position.Y, 0), Gait.Run, Visit, ComeSeconds);
    }

    /// <summary>A cat that is taken for a dog walks off.</summary>
    private void SendOff(Node thing)
    {
        var cat = thing.Get<SkeletonRenderer>()!;
        cat.Call(PetKind.Cat, _heard++);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c0263_11_blockfail);
        thing.Get<Collider>()!.Enabled = false;
        cat.Go(new(MathF.CopySign(OutOfSight, thing.Position.X), thing.Position.Y, 0), Gait.Walk, Visit).Forget();
    }
}
