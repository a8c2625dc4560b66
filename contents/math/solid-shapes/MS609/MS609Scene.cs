/*
 * Builds a lecture on the five regular solids: an intro with turning lessons, a stage for each
 * entry in Rounds in which faces leave the net and are put back, and an ending with a menu of all
 * five. Build fills the fields of the stages, which then run by themselves. AddModel gives the
 * round stages and the ending the same model and slider, and SizeOf sets the scale that the model
 * and the broken net must share.
 */
using Tovana.Contents.Math.MS609.Scripts;

namespace Tovana.Contents.Math.MS609;

/// <summary>The five solids whose faces are all equal fall down and lose some of them. With a magic wand they fold up again.</summary>
[SoundsOf(typeof(TurningSolid))]
public sealed class MS609Scene : Lecture
{
    /// <summary>
    /// MenuApart must stay larger than MenuSize, or the touch areas of neighbouring buttons
    /// overlap; now 14 are left between them.
    /// </summary>
    private const float NetRoom = 640, MenuSize = 126, MenuApart = 140;

    /// <summary>
    /// Both the model and the broken net lie here, so that one covers the other.
    /// </summary>
    private static readonly Vector2 s_middle = new(0, 85);

    /// <summary>Each solid, the colour of its rug, and how many faces fly out.</summary>
    private static (Solid Solid, Color Rug, int Lost, string Task, string Whole, string Closing, string Name)[] Rounds =>
    [
        (Solids.Regular(4, Colors.Red), Colors.Blue, 3, MS609_SoundKey.narr_6, MS609_SoundKey.narr_7, MS609_SoundKey.narr_10, MS609_SoundKey.btnTouch_0),
        (Solids.Regular(6, Colors.Orange), Colors.Green, 3, MS609_SoundKey.LostSquares, MS609_SoundKey.narr_11, MS609_SoundKey.ClosedSix, MS609_SoundKey.btnTouch_1),
        (Solids.Regular(8, Colors.Purple), Colors.Yellow, 4, MS609_SoundKey.LostFour, MS609_SoundKey.narr_12, MS609_SoundKey.ClosedEight, MS609_SoundKey.btnTouch_2),
        (Solids.Regular(12, Colors.Green), Colors.Pink, 4, MS609_SoundKey.LostPentagons, MS609_SoundKey.narr_13, MS609_SoundKey.ClosedTwelve, MS609_SoundKey.btnTouch_3),
        (Solids.Regular(20, Colors.Blue), Colors.Orange, 6, MS609_SoundKey.LostSix, MS609_SoundKey.narr_14, MS609_SoundKey.narr_15, MS609_SoundKey.btnTouch_4),
    ];

    /// <summary>So large that its net has room.</summary>
    public static float SizeOf(Solid solid)
    {
        var size = solid.ToPicture(Quaternion.Identity, 1).Size;
        // The longest side of the open net is fitted to NetRoom, but small solids grow to 1.3 at
        // most: a side of 800 gives 0.8, a side of 400 would give 1.6 and gets 1.3.
        return MathF.Min(1.3f, NetRoom / MathF.Max(size.X, size.Y));
    }

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFC3F5));
        scene.Stage<MS609_Intro>(AddIntro);
        foreach (var round in Rounds)
            scene.Stage<MS609_Stage>(stage =>
            {
                MagicRug.Add(stage.Node, round.Rug);
                (stage.model, stage.slider) = AddModel(stage, round.Solid);
                var scale = stage.model.Node.LocalScale.X;
                // With the model's middle and scale, the faces of the broken net lie just where
                // those of the model's open net lie.
                var net = new Node("net", stage.Node) { LocalPosition = new(s_middle, 0), LocalScale = new(scale) };
                // The places are meant for the stage, but BrokenNet wants them as seen from its
                // scaled parent, so the middle is taken off and the scale divided out. At scale
                // 0.8, (-550, 200) becomes (-687.5, 143.75). Six places make three rows at 200,
                // -10 and -220; three or four make two rows, at 200 and -90.
                stage.net = BrokenNet.Add(net, round.Solid, [.. Outside(round.Lost).Select(place => (place - s_middle) / scale)], order: 20);
                stage.success = stage.Node.Effect(Particles.Clear, order: 60);
                (stage.task, stage.whole, stage.closing) = (round.Task, round.Whole, round.Closing);
            });
        scene.Stage<MS609_EndingStage>(stage =>
        {
            MagicRug.Add(stage.Node, Colors.Purple);
            (stage.model, stage.slider) = AddModel(stage, Rounds[0].Solid);
            // The buttons follow the order of Rounds, and the model starts with the first entry.
            stage.menu = [.. Rounds.Index().Select(round => (AddButton(stage.Node, round.Item.Solid, round.Index), round.Item.Solid, round.Item.Name))];
        });
    }

    private static void AddIntro(MS609_Intro stage)
    {
        new TableLesson(Backdrops.Bedroom.At(Daytime.Evening), Color.Rgb(0xA996DB), Guests.Get("witch"), Solids.Regular(12, Colors.Green),
            new TurnStep(TurnWays.Up, MS609_SoundKey.narr_0, MS609_SoundKey.Below),
            new TurnStep(TurnWays.Across, MS609_SoundKey.narr_1, MS609_SoundKey.Behind),
            new TurnStep(TurnWays.Round, MS609_SoundKey.narr_2, MS609_SoundKey.Wheel)).Prepare(stage, MS609_SoundKey.turorial_Clear);
        // The solid is used only after Prepare has set up the stage, so keep this order.
        stage.solid.soundsAnew = true;
        stage.gem = ShatteredGem.Add(stage.Node, new(60, -260), order: 30);
        stage.cat = stage.Node.Figure(Animals.Get("cat"), new(560, -400), 0.6f, order: 40);
    }

    private static (TurningSolid Model, NetSlider Slider) AddModel(StageBase stage, Solid solid)
    {
        var model = TurningSolid.Add(stage.Node, solid, s_middle, order: 10, hasRing: false);
        model.soundsAnew = true;
        // The scale fits only the solid given here; another solid put on this model needs its own
        // SizeOf.
        model.Node.LocalScale = new(SizeOf(solid));
        var slider = NetSlider.Add(stage.Node, Pictures.Get("magic wand"), new(0, -405), order: 20);
        (slider.Model, slider.Leaning, slider.GlideSeconds, slider.opensToFront) = (model.Look, 36, 0.5f, true);
        return (model, slider);
    }

    /// <summary>Places to the left and to the right of the net.</summary>
    private static IEnumerable<Vector2> Outside(int count) => Enumerable.Range(0, count).Select(i => new Vector2(i % 2 == 0 ? -550 : 550, 200 - (i / 2 * (count > 4 ? 210 : 290))));

    private static Node AddButton(Node parent, Solid solid, int i)
    {
        var card = solid.ToPicture(Quaternion.Identity).OnCard(Colors.Purple, MenuSize, MenuSize);
        // The five cards stand in a column at the left, at heights 330, 190, 50, -90 and -230.
        var button = parent.Picture(card, new(-590, 330 - (i * MenuApart)), order: 30).Node;
        button.Area(new(MenuSize));
        return button;
    }
}
