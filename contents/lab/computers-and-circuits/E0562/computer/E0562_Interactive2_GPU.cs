namespace Tovana.Contents.Exp.E0562;

/// <summary>The processor wishes for a picture, and the graphics card paints it.</summary>
public sealed class E0562_Interactive2_GPU : E0562_Interactive2_Base
{
    private const float PaintSeconds = 2.4f, SecondsToSee = 0.6f, BreathSeconds = 0.5f, AnswerSeconds = 2.5f;

    public SkeletonRenderer processor = null!, graphicsCard = null!;

    /// <summary>The pictures, each with the key of the line that asks for it.</summary>
    public IReadOnlyList<(SideFill Picture, string Wish)> paintings = [];

    private readonly Sayings _answers = new(E0562_SoundKey.kr_E0562_gpu_na_06, E0562_SoundKey.kr_E0562_gpu_na_07, E0562_SoundKey.kr_E0562_gpu_na_08);
    private int _painted;

    protected override string Request => E0562_SoundKey.kr_E0562_po_24;

    protected override async Task Tell()
    {
        foreach (var (old, _) in paintings)
            old.Share = 0;
        var (picture, wish) = paintings[_painted++ % paintings.Count];
        processor.State.PlayOnce("talk");
        await Pause(BreathSeconds);
        await Say(wish);
        await Pause(BreathSeconds);
        graphicsCard.State.PlayOnce("talk");
        SoundLoader.PlayFromKey(_answers.Next());
        await Pause(AnswerSeconds);
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.e0562_graphic_paint_3);
        graphicsCard.State.PlayOnce("dance");
        Tween.Between(0, 1, PaintSeconds, share => picture.Share = share).On(picture.Node);
        await Pause(PaintSeconds + SecondsToSee);
        processor.State.PlayOnce("correct");
    }
}
