using Tovana.Contents.Coding.C0761.Script;
using Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

namespace Tovana.Contents.Coding.C0761;

/// <summary>A designer shows how a drawing comes onto clothes.</summary>
public sealed class C0761IntroStage : StageBase
{
    private const float StrokeSeconds = 0.45f, FlightSeconds = 0.8f, OutlinesBelow = 0.5f;

    public SkeletonRenderer designer = null!;
    public PlavoCodingPaint_ModelCustomizeController model = null!;

    /// <summary>A page, and what comes onto it one after the other.</summary>
    public Node page = null!;
    public Node[] strokes = [];

    /// <summary>All of it, as it stands on the cloth.</summary>
    public Picture drawing = null!;

    public ParticleSystem sparks = null!;

    public C0761IntroStage() => hasStar = false;

    protected override async Task Run()
    {
        model.ResetModel();
        designer.State.Set(0, "talk", loop: true);
        var line = Say(C0761_SoundKey.NarStudio);
        await Pause(1.6f);
        foreach (var stroke in strokes)
        {
            SoundLoader.PlaySfxFromKey(C0761_SoundKey.C0761IntroPenDrawing);
            stroke.PopUp();
            await Pause(StrokeSeconds);
        }
        await line;
        SoundLoader.PlaySfxFromKey(C0761_SoundKey.c0262_03_whoosh01);
        page.ScaleTo(0.25f, FlightSeconds);
        await page.JumpTo(Chest, 140, FlightSeconds).Finished(Visit);
        page.IsSwitchedOn = false;
        Print();
        sparks.PlayOnce(Chest);
        SoundLoader.PlaySfxFromKey(C0761_SoundKey.C0761IntroClothesAppear);
        model.Node.Get<SkeletonRenderer>()!.State.Set(0, "correct", loop: true);
        designer.State.Set(0, "clap", loop: true);
        await Say(C0761_SoundKey.NarStarOnShirt);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var stroke in strokes)
            stroke.IsSwitchedOn = false;
    }

    private Vector3 Chest => model.Node.Position + new Vector3(0, 210, 0);

    private void Print()
    {
        const string Clothes = nameof(EClothesType.Tshirt);
        using var cloth = drawing.ToTexture();
        model.modelSkinController.clothesSkinInfos[Clothes][0].Paint(Color.White, cloth, OutlinesBelow);
        model.modelSkinController.SetCustomClothes(Clothes);
    }
}
