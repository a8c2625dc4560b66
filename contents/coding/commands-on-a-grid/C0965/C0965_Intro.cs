namespace Tovana.Contents.Coding.C0965;

/// <summary>The cleaning car comes, and brushes away a stain before one's eyes.</summary>
public sealed class C0965_Intro : StageBase
{
    private const float CleanSeconds = 2, LookSeconds = 1;

    /// <summary>Units in a second.</summary>
    public float carMoveSpeed = 200;

    public CleaningCar pawn = null!;
    public SpriteRenderer spot = null!;
    public ProgrammingGuide vezez = null!;

    protected override async Task Run()
    {
        pawn.Start();
        await Drive(spot.Node.Position.X - 150);
        SoundLoader.PlaySfxFromKey(C0965_SoundKey.c0965_know);
        spot.FadeTo(0, CleanSeconds);
        await pawn.Brush(() => Drive(0), Visit);
        await pawn.Stop(Visit);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0965_SoundKey.c0161_01_slideup01);
        await vezez.EnterAsync(Visit);
        vezez.figure.State.Set(0, "talk", loop: true);
        await Say(C0965_SoundKey.kr_c0965_po_01);
        await Pause(LookSeconds);
        CompleteStage();
    }

    private Task Drive(float x) => pawn.Node.MoveXTo(x, MathF.Abs(x - pawn.Node.Position.X) / carMoveSpeed).Ease(Ease.Linear).Finished(Visit);
}
