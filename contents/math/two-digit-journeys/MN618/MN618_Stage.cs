using Tovana.Modules.Dots;

namespace Tovana.Contents.Math.MN618.Scripts;

/// <summary>A pale vehicle gets its colours from dot to dot, and then drives off with a friend.</summary>
public sealed class MN618_Stage : StageBase
{
    private const float Pale = 0.2f, RollSeconds = 2, Away = 1900;

    public DotPath dotController = null!;
    public SkeletonRenderer vehicle = null!;

    /// <summary>Lies behind the dots, and goes with them.</summary>
    public SpriteRenderer paper = null!;

    /// <summary>Stands beside the vehicle, and sits in it at the end.</summary>
    public SkeletonRenderer character = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        dotController.OnActiveDot += Reach;
        dotController.OnWrong += () =>
        {
            SoundLoader.PlaySfxFromKey(MN618_SoundKey.mn618_poing_4);
            character.State.PlayOnce("wrong");
            if (Miss())
                ShowNextMove(Visit).Forget();
        };
        Begin().Forget();
    }

    protected override void OnCreate() => vehicle.Color = Color.White.WithAlpha(Pale);

    private async Task Begin()
    {
        await Pause(1);
        await Say(IsFirstStage ? MN618_SoundKey.kr_mn618_na_01_b : MN618_SoundKey.kr_mn618_na_02_b);
        dotController.Begin();
        await Pause(SpokenNumber.Say(dotController.Dots[0].number));
        if (IsFirstStage)
            await ShowNextMove(Visit);
        OpenTurn();
    }

    private void Reach(PathDot dot)
    {
        SoundLoader.PlaySfxFromKey(MN618_SoundKey.mn509_02_objectdrop);
        character.State.PlayOnce("smile");
        var said = SpokenNumber.Say(dot.number);
        if (dotController.NextDot is not null)
            return;
        Hit();
        Interact!.CanInteract = false;
        Clear(said).Forget();
    }

    private async Task Clear(float said)
    {
        dotController.Close();
        SoundLoader.PlaySfxFromKey(MN618_SoundKey.mo680_11_success_01);
        await Pause(MathF.Max(1, said));
        dotController.CompleteSequence();
        paper.FadeTo(0, 0.5f);
        SoundLoader.PlaySfxFromKey(MN618_SoundKey.mo401_12_clap);
        character.State.Set(0, "clear", loop: true);
        vehicle.ColorTo(Color.White, 1);
        await Pause(1);
        character.Node.ExFadeTo(0, 0.5f);
        await Pause(0.5f);
        vehicle.Seat(character.Data!);
        await Say(MN618_SoundKey.kr_mm608_ch_03_b);
        vehicle.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(MN618_SoundKey.mn618_carstart_1);
        vehicle.Node.MoveBy(new(Away, 0), RollSeconds).Ease(Ease.InQuad);
        await Pause(RollSeconds);
        await Say(MN618_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }
}
