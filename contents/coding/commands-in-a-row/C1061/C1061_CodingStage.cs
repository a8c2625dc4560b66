/*
 * Leads the child from the painting to the blocks, and shows each command on the customer in the
 * chair. AskForScript brings him in and offers the blocks only when he sits. PlayCommand then
 * changes pattern, cut or colour through the customize controller and lets him be glad about it.
 * No command fails, whatever was chosen.
 */
namespace Tovana.Contents.Coding.C1061;

/// <summary>The child paints, and then tells the salon which beard a customer shall have. Every beard is a good one.</summary>
public sealed class C1061_CodingStage : PlavoCodingPaint_CodingStage
{
    private const float CommandDuration = 2, BeyondEdge = 400, Floor = -250, HopHeight = 60, HopSeconds = 0.4f, PaceInChair = 0.6f;

    /// <summary>The customer.</summary>
    public SkeletonRenderer model = null!;

    public PlavoCodingPaint_ModelCustomizeController modelCustomizeController = null!;
    public ParticleSystem sparks = null!;

    public enum C1061_CommandType
    {
        Pattern,
        Clothes,
        Color,
    }

    protected override void AskForPainting() => BeginTask(C1061_SoundKey.kr_c1061_dwarf_02);

    protected override Task Praise() => Say(C1061_SoundKey.NarFirstBeard);

    /// <summary>
    /// Each case changes one trait and leaves the others to the controller; sparks and joy after
    /// the switch are common to all. The result is true in every case.
    /// </summary>
    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        switch (block)
        {
            case PlavoCodingPaint_PatternCommandBlock print:
                modelCustomizeController.SetPatternType(print.PatternType);
                SoundLoader.PlaySfxFromKey(C1061_SoundKey.c0761_cloth5_5);
                break;
            case C1061_ClothesCommandBlock cut:
                modelCustomizeController.SetClothesType($"{cut.ClothesType}");
                SoundLoader.PlaySfxFromKey(C1061_SoundKey.c0761_cloth4_3);
                // He tries how it moves.
                model.State.Set(0, "sit_talk");
                // Queued behind "sit_talk" on the same track, so he goes back to sitting when that
                // has played.
                model.State.Add(0, "sit", loop: true);
                break;
            case C1061_ColorCommandBlock dye:
                modelCustomizeController.SetColorType(dye.ColorType);
                SoundLoader.PlaySfxFromKey(C1061_SoundKey.c1061_beard4);
                break;
        }
        sparks.PlayOnce(model.Node.Position + new Vector3(0, 260, 0));
        model.Feel(Mood.Glad);
        await EnterCommandBlock(block, CommandDuration, run);
        return true;
    }

    protected override void OnRetryButtonClick()
    {
        modelCustomizeController.ResetModel();
        base.OnRetryButtonClick();
    }

    protected override async Task AskForScript()
    {
        // Voice and entrance run together, and the blocks wait for the slower of the two.
        await Task.WhenAll(Say(C1061_SoundKey.kr_c1061_dwarf_01), TakeSeat());
        ShowBlocks();
        BeginTask(C1061_SoundKey.NarBlocks);
    }

    /// <summary>The customer comes in, and hops onto the chair.</summary>
    private async Task TakeSeat()
    {
        // The scene has placed him in the chair already, so his seat must be read before he is
        // moved away.
        var seat = model.Node.Position;
        // Half the visible width plus 400 puts him out of sight on the right: with a width of 1600
        // he starts at x 1200.
        model.Node.Position = new((CameraUtils.WorldWidth(Game.Screen.MainCamera!) / 2) + BeyondEdge, Floor, seat.Z);
        await model.Go(seat with { Y = Floor }, Gait.Walk, Visit);
        await model.Node.JumpTo(seat, HopHeight, HopSeconds).Finished(Visit);
        // Nobody hurries at the barber's.
        model.State.TimeScale = PaceInChair;
        // The slower pace is set only after the walk and the hop, and it stays for the animations
        // that follow in the chair.
        model.State.Set(0, "sit", loop: true);
    }
}
