/*
 * Sets up three stages in a garden: an introduction with a painted page, a stage where the child
 * paints a pattern and then codes the fairy's clothes, and an evening with a framed photo. Flowers
 * dresses all three, and Fairy makes the model for the first two. Cut and WingsOf turn a choice in
 * a block into something to draw, so a block's icon and the clothes on the model come from the
 * same place. The aliases at the top only shorten the stage's own enums.
 */
using Command = Tovana.Contents.Coding.C0565.C0565_CodingStage.C0565_CommandType;
using Dress = Tovana.Contents.Coding.C0565.C0565_CodingStage.C0565_ClothesType;
using Jewel = Tovana.Contents.Coding.C0565.C0565_CodingStage.C0565_Accessory;
using Wings = Tovana.Contents.Coding.C0565.C0565_CodingStage.C0565_Wing;

namespace Tovana.Contents.Coding.C0565;

/// <summary>Between flowers as high as houses a fairy gets ready for a ball: what the child paints is printed on her dress.</summary>
[SoundsOf(typeof(DressingPieces))]
public sealed class C0565Scene : PaintAndCodeScene
{
    /// <summary>
    /// Wears no dress of its own, because the dress is put on as a garment. Cut measures the
    /// garments by this same look, so a change to her build reaches both.
    /// </summary>
    private static readonly Look s_look = Guests.LookOf("fairy") with
    {
        Name = "fairy who goes to a ball",
        Dress = Stock.Dress.None,
        Trousers = Color.Rgb(0xF6DDE8),
        Shoes = Color.Rgb(0xB86FB0),
        Build = new(Width: 0.84f, Legs: 1.6f, Head: 0.9f) { Limbs = 0.78f },
        Size = 1,
    };

    /// <summary>
    /// Has to stay below s_look, which it reads while the class is being set up.
    /// </summary>
    private static readonly SkeletonData s_fairy = Cast.Of(s_look);

    protected override void Build()
    {
        var scene = Begin<PlavoCodingPaint_Entry>();
        scene.Stage<C0565_IntroStage>(static stage =>
        {
            Flowers(stage.Node);
            // The toadstool and the fairy belong together: she stands 238 above its middle, here
            // and in the coding stage, just below the top of the cap at 254. Move one and the
            // other has to follow.
            stage.Node.Picture(Toadstool, new(-160, -560), order: 8);
            stage.model = Fairy(stage.Node, new(-160, -322), 1.6f);
            stage.painter = stage.model.Node.Get<SkeletonRenderer>()!;
            stage.AddPage(new(420, 40), (Things.Piece(Form.Heart, Colors.Red, 200), new(0, -30), 190), (Things.Piece(Form.Star, Colors.Yellow, 90), new(-120, -120), 80), (Things.Piece(Form.Star, Colors.Yellow, 90), new(122, -116), 70));
            (stage.whilePainting, stage.whenWorn) = (C0565_SoundKey.kr_c0565_chf3_01, C0565_SoundKey.NarHeartOnDress);
            stage.sparks = stage.Node.Effect(Particles.Stars);
        });
        scene.Stage<C0565_CodingStage>(stage =>
        {
            AddPhases<PlavoCodingPaint_PaintPhase, PlavoCodingPaint_CodingPhase>(stage, scene.Share, phase =>
            {
                Flowers(phase.Node);
                phase.Node.Picture(Toadstool, new(0, -418), order: 8);
                stage.models = [Fairy(phase.Node, new(0, -180), 1.42f)];
                phase.modelCustomizeControllers = stage.models;
                // A smaller toadstool for Vezo: 330 / 520 is about 0.63, which turns the 238 into
                // about 151, and he stands 152 above its middle.
                phase.Node.Picture(Toadstool, new(-440, -366), 330, order: 7);
                stage.vezo = phase.Node.Figure(Cast.Vezo, new(-440, -214), 1, order: 9);
                stage.besideFairy = new(400, 40, 0);
                stage.ladybug = phase.Node.Figure(Animals.Get("ladybug"), new(1300, 380), 1.3f, order: 12, looksLeft: true);
            });
            // Looks up the node of the paint phase, so it can only come after AddPhases.
            Onlooker(stage.phaseObjectDict[PlavoCodingPaint_CodingStage.EPhase.Paint].Node, Cast.Vezo, 1.2f, feet: -20, order: 10);
            stage.sparks = stage.Node.Effect(Particles.Stars);
            // There is one block for each of the five commands. Dresses are shown undyed, since
            // their colour is a block of its own. Dresses, wings and jewels offer all values of
            // their enum, so a new value turns up here by itself, but the colours are listed by
            // hand.
            stage.AddCoding(
                DressingPieces.Block(Command.Dress, Colors.Orange, static dress => Cut(dress).ToPicture(Undyed), Enum.GetValues<Dress>()),
                DressingPieces.ColorBlock(Command.Color, EColorType.White, EColorType.Blue, EColorType.Green, EColorType.Pink, EColorType.Violet, EColorType.Yellow),
                PatternBlock(Command.Pattern),
                DressingPieces.Block(Command.Wing, Colors.Green, static wings => WingsOf(wings).AsIcon(), Enum.GetValues<Wings>()),
                DressingPieces.Block(Command.Accessory, Colors.Yellow, static jewel => C0565_Jewels.Icon(jewel).AsIcon(), Enum.GetValues<Jewel>()));
            AddPatternChoices(stage, scene.Share, Command.Pattern);
            // One step for each block above. What it asks for has to be on offer there: taking
            // blue from the colours would leave the child without the right answer.
            stage.answer = [stage.Step(Command.Dress, Dress.Bell), stage.Step(Command.Color, EColorType.Blue), stage.Step(Command.Pattern, EPatternType.Repeat), stage.Step(Command.Wing, Wings.Butterfly), stage.Step(Command.Accessory, Jewel.Wreath)];
        });
        scene.Stage<AdmiredPhotoStage>(static stage =>
        {
            Flowers(stage.Node, Daytime.Evening);
            stage.photo = FramedPhoto.Add(stage.Node, new(110, 40), order: 300, color: Colors.Pink);
            // With an order of 320 Vezo stands in front of the photo, which has 300.
            stage.friend = Onlooker(stage.Node, Cast.Vezo, 1.3f, feet: 60, order: 320);
            (stage.praise, stage.tick, stage.goodbye) = (C0565_SoundKey.kr_c0565_mini_03, C0565_SoundKey.NarTapTick, C0565_SoundKey.GuideLectureComplete);
        });
    }

    /// <summary>How her wings look.</summary>
    internal static Picture WingsOf(Wings wings) => wings switch
    {
        Wings.Butterfly => FairyWings.Butterfly,
        Wings.Leaf => FairyWings.Leaf,
        Wings.Feathers => FairyWings.Feathers,
        Wings.Ladybird => FairyWings.Ladybird,
        Wings.Ice => FairyWings.Ice,
        _ => FairyWings.Dragonfly,
    };

    /// <summary>
    /// Plain is the fallback, so a new dress without a line here would look like the plain one, in
    /// its block as well as on the fairy.
    /// </summary>
    private static Garment Cut(Dress dress) => dress switch
    {
        Dress.Leaf => FairyDresses.Leaves(s_look),
        Dress.Flower => FairyDresses.Petals(s_look),
        Dress.Long => FairyDresses.Long(s_look),
        Dress.Bell => FairyDresses.Bell(s_look),
        Dress.Ice => FairyDresses.Ice(s_look),
        _ => FairyDresses.Plain(s_look),
    };

    /// <summary>
    /// Hands over Cut along with the first dress, so the model can make the garment for whichever
    /// dress is chosen later.
    /// </summary>
    private static Outfit Fairy(Node parent, Vector2 at, float size) => parent.Model(s_fairy, at, size, Cut, Dress.Plain);

    /// <summary>A large one, to stand on.</summary>
    private static Picture Toadstool { get; } = Picture.Draw("toadstool to stand on", 700, 520, static p =>
    {
        // The stalk goes first and ends at 100. The rim of the cap hangs down to about 44 in the
        // middle and hides that end.
        p.Solid(Shape.Draw(static o => o.Move(-90, 100).Curve(-60, -60, -120, -250).Curve(0, -268, 120, -250).Curve(60, -60, 90, 100).Close()), Color.Rgb(0xFFF1DC), 12);
        var cap = Shape.Draw(static o => o.Move(-330, 110).Curve(-330, 270, -120, 254, 0, 254).Curve(120, 254, 330, 270, 330, 110).Curve(220, 50, 0, 44).Curve(-220, 50, -330, 110).Close());
        p.Solid(cap, Color.Rgb(0xE8504A), 14);
        // Cuts the spots off at the edge of the cap: the one at x = 300 is 78 wide and would reach
        // to 339, while the cap ends at 330.
        p.Within(cap, static p =>
        {
            foreach (var (x, y, size) in new[] { (-236f, 168f, 70f), (-90, 110, 62), (66, 176, 54), (196, 120, 74), (300, 200, 60), (-170, 240, 60) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(size * 1.3f, size))), Color.White);
        });
    });

    private static void Flowers(Node parent, Daytime time = Daytime.Day)
    {
        Backdrops.Garden.In(Season.Spring).At(time).AddTo(parent);
        // Half the height is added so that the flowers have their feet on one line at y = -330,
        // whatever their size: a tulip of 640 has its middle at -10.
        foreach (var (name, x, height) in new[] { ("tulip", -860f, 640f), ("hibiscus", -660, 300), ("tulip", 690, 560), ("sunflower", 900, 760), ("tulip", -1080, 500), ("blossom", 560, 220), ("tulip", 1110, 560) })
            parent.Picture(Pictures.Get(name), new(x, -330 + (height / 2)), height, order: 2);
        // Takes a copy of the sparkle with a wider area, so the shared effect stays as it is.
        parent.Effect(Particles.Sparkle with { Area = new(1800, 600) }, "dew", new(0, 120), order: 6).Play();
    }
}
