namespace Tovana.Contents.Math.MN618.Scripts;

/// <summary>A pale vehicle gets its colours from dot to dot, and then drives off with a friend.</summary>
public sealed class MN618_Stage : DotDrawingStage
{
    private const float Pale = 0.2f, RollSeconds = 2, Away = 1900;

    public SkeletonRenderer vehicle = null!;

    /// <summary>Lies behind the dots, and goes with them.</summary>
    public SpriteRenderer paper = null!;

    /// <summary>Stands beside the vehicle, and sits in it at the end.</summary>
    public SkeletonRenderer character = null!;

    /// <summary>Where they are, and dressed for.</summary>
    public Backdrop place = null!;

    /// <summary>The keys of what the friend says when all is ready, and of what is heard as they drive off.</summary>
    public string ready = "", start = "";

    protected override (string Dot, string Wrong, string Done) Sounds => (MN618_SoundKey.mn509_02_objectdrop, MN618_SoundKey.mn618_poing_4, MN618_SoundKey.mo680_11_success_01);

    protected override string TaskKey => IsFirstStage ? MN618_SoundKey.kr_mn618_na_01_b : MN618_SoundKey.kr_mn618_na_02_b;

    protected override void OnCreate() => vehicle.Color = Color.White.WithAlpha(Pale);

    protected override void React(bool isRight)
    {
        // Who shakes the head already needn't begin anew.
        if (isRight || character.State.Current()?.Is("wrong") != true)
            character.State.PlayOnce(isRight ? "smile" : "wrong");
    }

    protected override async Task Finish()
    {
        paper.FadeTo(0, 0.5f);
        SoundLoader.PlaySfxFromKey(MN618_SoundKey.mo401_12_clap);
        character.State.Set(0, "clear", loop: true);
        vehicle.ColorTo(Color.White, 1);
        await Pause(1);
        character.Node.ExFadeTo(0, 0.5f);
        await Pause(0.5f);
        vehicle.Seat(character.Data!).DressFor(place);
        vehicle.State.PlayOnce("greeting", then: "idle");
        await Say(ready);
        vehicle.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(start);
        vehicle.Node.MoveBy(new(Away, 0), RollSeconds).Ease(Ease.InQuad);
        await Pause(RollSeconds);
        await CompleteStage(MN618_SoundKey.mn401_02_stageclear);
    }
}
