using Accessory = Tovana.Contents.Coding.C1162.C1162_CodingStage.C1162_Accessory;
using Clothes = Tovana.Contents.Coding.C1162.C1162_CodingStage.C1162_ClothesType;
using Command = Tovana.Contents.Coding.C1162.C1162_CodingStage.C1162_CommandType;
using HairColor = Tovana.Contents.Coding.C1162.C1162_CodingStage.C1162_HairColor;

namespace Tovana.Contents.Coding.C1162;

/// <summary>Before a concert: what the child paints is printed on the clothes of three singers.</summary>
[SoundsOf(typeof(DressingPieces))]
public sealed class C1162Scene : PaintAndCodeScene
{
    private const float Floor = -170;

    protected override void Build()
    {
        var scene = Begin<PlavoCodingPaint_Entry>();
        scene.Stage<C1162_IntroStage>(static stage =>
        {
            Concert(stage.Node, -330);
            stage.model = C1162_Singers.Add(stage.Node, 0, new(60, -330), 1.6f);
            stage.painter = stage.Node.Figure(Cast.Vovev, new(-380, -340), 1.3f, order: 20);
            stage.AddPage(new(520, 60), (Things.Piece(Form.Star, Colors.Yellow, 200), new(0, 20), 230), (Things.Piece(Form.Circle, Colors.Pink, 90), new(-122, -116), 64), (Things.Piece(Form.Circle, Colors.Blue, 90), new(122, -116), 64));
            (stage.whilePainting, stage.whenWorn) = (C1162_SoundKey.kr_c1162_pk_01, C1162_SoundKey.NarStarOnShirt);
            stage.sparks = stage.Node.Effect(Particles.Stars);
        });
        scene.Stage<C1162_CodingStage>(stage =>
        {
            AddPhases<PlavoCodingPaint_PaintPhase, PlavoCodingPaint_CodingPhase>(stage, scene.Share, phase =>
            {
                Concert(phase.Node, Floor);
                stage.models = [.. Enumerable.Range(0, 3).Select(i => C1162_Singers.Add(phase.Node, i, new(50 + ((i - 1) * 330), Floor + (i == 1 ? -14 : 6)), 1.36f))];
                phase.modelCustomizeControllers = stage.models;
            });
            stage.hair = C1162_Singers.HairOf;
            Onlooker(stage.phaseObjectDict[PlavoCodingPaint_CodingStage.EPhase.Paint].Node, Cast.Vovev, 1.2f, feet: -20, order: 10);
            stage.sparks = stage.Node.Effect(Particles.Stars);
            stage.AddCoding(
                DressingPieces.Block(Command.Clothes, Colors.Orange, C1162_Singers.Icon, Enum.GetValues<Clothes>()),
                DressingPieces.ColorBlock(Command.Color, EColorType.White, EColorType.Orange, EColorType.Yellow, EColorType.Green, EColorType.Blue, EColorType.Red),
                PatternBlock(Command.Pattern),
                DressingPieces.Block(Command.Hair, Colors.Pink, C1162_Singers.Icon, Enum.GetValues<HairColor>()),
                DressingPieces.Block(Command.Accessory, Colors.Green, static one => C1162_Accessories.Icon(one).AsIcon(), Enum.GetValues<Accessory>()));
            AddPatternChoices(stage, scene.Share, Command.Pattern);
            stage.answer = [stage.Step(Command.Clothes, Clothes.Hoodie), stage.Step(Command.Color, EColorType.Yellow), stage.Step(Command.Pattern, EPatternType.Repeat), stage.Step(Command.Hair, HairColor.TwoTone), stage.Step(Command.Accessory, Accessory.Hairband)];
        });
        scene.Stage<AdmiredPhotoStage>(static stage =>
        {
            Backdrops.SportsGround.At(Daytime.Night).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(110, 40), order: 300, color: Colors.Blue);
            stage.friend = Onlooker(stage.Node, Cast.Vovev, 1.3f, feet: 60, order: 320);
            (stage.praise, stage.tick, stage.goodbye) = (C1162_SoundKey.kr_c1162_pk_03, C1162_SoundKey.NarTapTick, C1162_SoundKey.kr_com_pk_10_01);
        });
    }

    /// <summary>A stage between the stands of a sports ground, with instruments and lights.</summary>
    private static void Concert(Node parent, float floor)
    {
        Backdrops.SportsGround.At(Daytime.Evening).AddTo(parent);
        parent.Picture(Things.Podium(), new(0, floor - 60), order: 1);
        foreach (var (x, color) in new[] { (-400, 0xFF9FD0u), (0, 0xFFF3B0u), (400, 0x9FD8FFu) })
            parent.Picture(Things.LightBeam(Color.Rgb(color)), new(x, floor + Things.BeamFoot), order: 2);
        foreach (var (name, x, height) in new[] { ("drum", -610f, 200f), ("musical keyboard", 620, 180) })
            parent.Picture(Pictures.Get(name), new(x, floor + (height / 2) - 10), height, order: 4);
    }
}
