namespace Tovana.Contents.Coding.C0761;

/// <summary>A sewing studio: what the child draws is printed on the clothes of a lion who goes to a party.</summary>
public sealed class C0761Scene : PaintAndCodeScene
{
    /// <summary>What Leo wears at first comes last, so that every block changes something.</summary>
    private static readonly EClothesType[] s_clothes = [EClothesType.Hoodie, EClothesType.Dress, EClothesType.Coat, EClothesType.Sweater, EClothesType.Shirt, EClothesType.Tshirt];

    private static readonly EColorType[] s_colors = [EColorType.Yellow, EColorType.Red, EColorType.Green, EColorType.Blue, EColorType.Violet, EColorType.White];

    private static readonly (Picture Look, Vector2 At, float Size)[] s_doodle =
    [
        (Things.Piece(Form.Star, Colors.Yellow, 200), new(0, 10), 210),
        (Things.Piece(Form.Heart, Colors.Red, 90), new(-110, -110), 80),
        (Things.Piece(Form.Circle, Colors.Blue, 90), new(112, -104), 70),
    ];

    protected override void Build()
    {
        var scene = Begin<PlavoCodingPaint_Entry>();
        scene.Stage<C0761IntroStage>(static stage =>
        {
            Studio(stage.Node);
            stage.model = C0761Model.Add(stage.Node, new(120, -320), 1.72f);
            stage.painter = stage.Node.Figure(Cast.Ziri, new(-340, -340), 1.35f, order: 20);
            stage.AddPage(new(560, 60), s_doodle);
            (stage.whilePainting, stage.whenWorn) = (C0761_SoundKey.NarStudio, C0761_SoundKey.NarStarOnShirt);
            stage.sparks = stage.Node.Effect(Particles.Stars);
        });
        scene.Stage<C0761PlayStage>(stage =>
        {
            AddPhases<PlavoCodingPaint_PaintPhase, PlavoCodingPaint_CodingPhase>(stage, scene.Share, phase =>
            {
                Studio(phase.Node);
                stage.modelCustomize = C0761Model.Add(phase.Node, new(0, -222), 1.72f);
                phase.modelCustomizeControllers = [stage.modelCustomize];
                stage.designer = phase.Node.Figure(Cast.Ziri, new(-430, -228), 1.1f, order: 9);
            });
            Onlooker(stage.phaseObjectDict[PlavoCodingPaint_CodingStage.EPhase.Paint].Node, Cast.Ziri, 1.2f, feet: -20, order: 10);
            stage.sparks = stage.Node.Effect(Particles.Stars);
            stage.AddProgram(
                5,
                BlockKind.Choice(ECodingActionType.Clothes, Colors.Orange, [.. s_clothes.Select(static clothes => ((Enum)clothes, C0761Model.Of(clothes).ToPicture(Undyed)))]),
                BlockKind.Choice(ECodingActionType.Color, Colors.Blue, [.. s_colors.Select(static color => ((Enum)color, Things.PaintPot(PlavoCodingPaint_ModelCustomizeController.ColorTypeToColor(color))))]),
                PatternBlock(ECodingActionType.Pattern));
            AddPatternChoices(stage, scene.Share, ECodingActionType.Pattern);
            stage.answer = [stage.Step(ECodingActionType.Clothes, EClothesType.Coat), stage.Step(ECodingActionType.Color, EColorType.Green), stage.Step(ECodingActionType.Pattern, EPatternType.Repeat)];
        });
        scene.Stage<AdmiredPhotoStage>(static stage =>
        {
            Backdrops.DressingRoom.At(Daytime.Evening).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(110, 40), order: 300);
            stage.friend = Onlooker(stage.Node, Cast.Ziri, 1.3f, feet: 60, order: 320);
            (stage.cheer, stage.cheersLast) = (C0761_SoundKey.C0761OutroGuideWow, true);
            (stage.praise, stage.tick, stage.goodbye) = (C0761_SoundKey.NarLectureOutro1St, C0761_SoundKey.NarTapTick, C0761_SoundKey.NarGoodbye);
        });
    }

    private static void Studio(Node parent)
    {
        Backdrops.DressingRoom.AddTo(parent);
        parent.Picture(Pictures.Get("thread"), new(640, -10), 120, order: 4);
        parent.Picture(Pictures.Get("scissors"), new(520, -10), 110, order: 4);
    }
}
