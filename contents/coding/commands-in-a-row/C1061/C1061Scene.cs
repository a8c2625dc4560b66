/*
 * Sets up the salon's three stages: an intro where a painted beard is shown, the stage where the
 * child paints and codes, and a last one with the framed photo. Build fills in the fields the
 * stages work with, before they run. The same barber and the same heart picture serve throughout,
 * so the beard from the intro is the one he wears later. Salon and Barber hold what more than one
 * stage needs.
 */
using Command = Tovana.Contents.Coding.C1061.C1061_CodingStage.C1061_CommandType;
using Style = Tovana.Contents.Coding.C1061.C1061_Define.EClothesType;

namespace Tovana.Contents.Coding.C1061;

/// <summary>A salon in a mine: what the child paints goes onto a dwarf's new beard.</summary>
public sealed class C1061Scene : PaintAndCodeScene
{
    private static readonly SkeletonData s_barber = Cast.Of(Guests.LookOf("dwarf") with { Name = "dwarf who cuts beards", Shirt = Colors.Blue, Hat = Hats.Pointed(Colors.Purple) });

    private const float HeartSize = 80;

    private static readonly Picture s_heart = Things.Piece(Form.Heart, Colors.Red, 90);

    /// <summary>From left to right, and from the top down.</summary>
    private static readonly Vector2[] s_places = [.. Enumerable.Range(0, 16).Select(static i => new Vector2(-150 + (i % 4 * 100), 150 - (i / 4 * 100)))];

    /// <summary>
    /// Keep this below s_heart and s_places: static fields are set in the order of the text, and
    /// the drawing reads both. The outer hearts reach to 150 + 40 = 190, just inside the edge at
    /// 200.
    /// </summary>
    private static readonly Picture s_hearts = Picture.Draw("painted hearts", 400, 400, static p =>
    {
        foreach (var place in s_places)
            p.Draw(s_heart, Rect.Around(place, new(HeartSize)));
    });

    protected override void Build()
    {
        var scene = Begin<PlavoCodingPaint_Entry>();
        scene.Stage<C1061_Intro>(static stage =>
        {
            Salon(stage.Node);
            // He begins with the plain beard. The next line prepares the same cut with hearts on
            // it, which the intro puts on him when the painting arrives.
            stage.dwarf = stage.Node.Figure(s_barber, new(-120, -430), 1.65f, order: 10).Wear(C1061_Beards.Of(Style.Mustache01));
            stage.paintedBeard = C1061_Beards.Of(Style.Mustache01, s_hearts);
            stage.painting = stage.Node.Picture(Things.Card("", Colors.Yellow, 420, 420), new(480, 60), 452, order: 40).Node;
            // Places and size shrink by the same 0.9, so the pattern keeps its proportions: the
            // first heart sits at (-135, 135) and measures 72. The list keeps the order of
            // s_places, and the intro shows the hearts in that order.
            stage.hearts = [.. s_places.Select(place => stage.painting.Picture(s_heart, place * 0.9f, HeartSize * 0.9f, order: 41).Node)];
            stage.sparks = stage.Node.Effect(Particles.Stars);
        });
        scene.Stage<C1061_CodingStage>(stage =>
        {
            AddPhases<PlavoCodingPaint_PaintPhase, PlavoCodingPaint_CodingPhase>(stage, scene.Share, phase =>
            {
                Salon(phase.Node);
                // Order 8 puts the chair behind the customer, who has 10.
                phase.Node.Picture(BarberChair, new(0, -10), order: 8);
                // Each beard ends above the blocks.
                stage.model = phase.Node.Figure(Guests.Get("dwarf"), new(0, -136), order: 10);
                // The key is the name of the style, such as "Mustache03". The coding stage passes
                // the same text to SetClothesType, so both have to change together.
                var skins = stage.model.Node.Add<PlavoCodingPaint_ModelSkinController>(static skins =>
                    skins.clothesSkinInfos = Enum.GetValues<Style>().ToDictionary(static style => $"{style}", static style => new[] { new CustomAttachmentInfo(C1061_Beards.Slot, C1061_Beards.Of(style)) }));
                // The customer starts with another cut and another colour than the answer below
                // asks for, so those two commands have something to change.
                stage.modelCustomizeController = stage.model.Node.Add<PlavoCodingPaint_ModelCustomizeController>(model =>
                    (model.modelSkinController, model.defaultClothesType, model.defaultColorType) = (skins, $"{Style.Mustache02}", EColorType.Brown));
                phase.modelCustomizeControllers = [stage.modelCustomizeController];
            });
            // Has to follow AddPhases, because it looks up the paint phase in the stage's
            // dictionary.
            Barber(stage.phaseObjectDict[PlavoCodingPaint_CodingStage.EPhase.Paint].Node, 1.3f, feet: -20, order: 10);
            stage.sparks = stage.Node.Effect(Particles.Stars);
            // The choices travel as plain Enum values, and each block casts its choice back to its
            // own type. A value of another enum here would break that cast.
            stage.AddCoding(
                BlockKind.Choice<C1061_ClothesCommandBlock>(Command.Clothes, Colors.Orange, [.. Enum.GetValues<Style>().Select(static style => ((Enum)style, C1061_Beards.Icon(style)))]),
                BlockKind.Choice<C1061_ColorCommandBlock>(Command.Color, Colors.Blue, [.. C1061_Define.Colors.Select(static color => ((Enum)color, Things.PaintPot(PlavoCodingPaint_ModelCustomizeController.ColorTypeToColor(color))))]),
                PatternBlock(Command.Pattern));
            AddPatternChoices(stage, scene.Share, Command.Pattern);
            // Each value must be among the choices offered for its block, or the child could not
            // build this answer.
            stage.answer = [stage.Step(Command.Clothes, Style.Mustache03), stage.Step(Command.Color, EColorType.Blue), stage.Step(Command.Pattern, EPatternType.Repeat)];
        });
        scene.Stage<AdmiredPhotoStage>(static stage =>
        {
            Backdrops.Room.At(Daytime.Evening).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(110, 40), order: 300);
            // Order 320 sets the barber in front of the photo, which has 300.
            stage.friend = Barber(stage.Node, 1.3f, feet: 60, order: 320);
            (stage.praise, stage.tick, stage.goodbye) = (C1061_SoundKey.kr_c_male_14, C1061_SoundKey.NarTapTick, C1061_SoundKey.NarGoodbye);
        });
    }

    /// <summary>A red seat with a high back, and arms of steel.</summary>
    private static Picture BarberChair { get; } = Picture.Draw("barber's chair", 560, 620, static p =>
    {
        p.Solid(Craft.Box(0, -288, 300, 40, 18), Colors.Steel, 8);
        p.Fill(Craft.Box(0, -240, 70, 90, 10), Colors.Steel.Darker(0.2f));
        p.Solid(Craft.Box(0, 240, 200, 110, 44), Colors.Red, 12);
        // The back covers the lower edge of the headrest, which starts at y 185 while the back
        // reaches up to 220. Seat and arms come later still, so that they lie in front.
        p.Solid(Craft.Box(0, 40, 400, 360, 80), Colors.Red, 12);
        p.Fill(Craft.Box(0, 50, 330, 280, 56), Colors.Red.Lighter(0.3f));
        p.Solid(Craft.Box(0, -158, 470, 100, 40), Colors.Red, 12);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 236, -90, 60, 190, 28), Colors.Steel, 8);
    });

    /// <summary>
    /// Gives him the beard with hearts at once, as he has it at the end of the intro.
    /// </summary>
    private static SkeletonRenderer Barber(Node parent, float size, float feet, int order) =>
        Onlooker(parent, s_barber, size, feet, order).Wear(C1061_Beards.Of(Style.Mustache01, s_hearts));

    private static void Salon(Node parent)
    {
        Backdrops.Cave.AddTo(parent);
        parent.Picture(Pictures.Get("barber pole"), new(-620, -130), 420, order: 4);
        parent.Picture(Pictures.Get("mirror"), new(640, -110), 460, order: 4);
    }
}
