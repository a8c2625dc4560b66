/*
 * Puts the lesson together from three stages: E1561Stage2 with its films, call and choice, then
 * the spraying game, then a farewell with a last film. Build fills the fields that a stage reads
 * when it runs, so whatever a stage needs has to be set here. Figures and pictures overlap by
 * their order numbers, with Behind (5) below Frog (20).
 */
namespace Tovana.Contents.Exp.E1561;

/// <summary>It hasn't rained for weeks, and two frogs dry out. The child finds out what they need, and sprays them until they are green again.</summary>
public sealed class E1561Scene : MissionScene
{
    private const int Behind = 5, Frog = 20;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
        [DryFrogs.WaterIsGone, DryFrogs.CallForHelp, DryFrogs.Wait, DryFrogs.AreRubbedDry, DryFrogs.WantWater, DryFrogs.NeedShade];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF3DDA0), steps: 4);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(470, 190), new(480, 360)));
        scene.Stage<E1561Stage2>(static stage =>
        {
            stage.records = 7;
            Backdrops.Garden.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-560, -330), 1.2f);
            PlayInThePool(stage.Node, new(570, -390));
            stage.calling = IncomingCall.Add(stage.Node, Frogs.Little(FrogSkin.Dry), Color.Rgb(0xFFE9B0));
            // The towel is the wrong answer: it may be tried, and leads through the film
            // AreRubbedDry. The sprayer has no detour.
            stage.choice = FilmChoice.Add(stage.Node, new(E1561Pictures.Towel, Detour: DryFrogs.AreRubbedDry, MayBeTried: true), E1561Pictures.Sprayer);
            (stage.choice.swells, stage.choice.secondsToSee) = (1, 0);
        });
        scene.Stage<E1561Game>(SprayFrogs);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.DryPond.AddTo(stage.Node);
            stage.Node.Figure(Frogs.Little(), new(-160, -340), 1.25f, Frog);
            stage.Node.Figure(Frogs.Grandmother(), new(230, -340), 1.25f, Frog);
            stage.films = [DryFrogs.NeedShade];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xFFE9B0), E1561_SoundKey.Bimo14, breath: 0.5f);
        });
    }

    /// <summary>Others have more water than they need.</summary>
    private static void PlayInThePool(Node parent, Vector2 foot)
    {
        // The pool comes in two halves so that Dozo sits in it: the back half has order 5, he has
        // 20, and the front half 21 covers his legs.
        foreach (var (depth, order) in new[] { (Depth.Back, Behind), (Depth.Front, Frog + 1) })
        {
            var half = Things.PaddlingPool(Colors.Orange, 400, depth);
            parent.Picture(half, foot + new Vector2(0, half.Size.Y / 2), order: order);
        }
        parent.Figure(Cast.Dozo, foot + new Vector2(0, 46), 1, Frog);
        parent.Figure(Guests.Get("mother"), foot + new Vector2(-170, 90), 1, Behind);
    }

    private static void SprayFrogs(E1561Game stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.DryPond.AddTo(stage.Node);
        stage.bg = new Node("ground", stage.Node);
        // Spans the whole backdrop, so that a touch that meets no frog still reaches TouchBeside
        // in the game.
        stage.bg.Area(new(Backdrop.Width, Backdrop.Height));
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-575, -330), 1.1f, Behind);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(580, -330), 1.05f, Behind);
        // The first frog is the one shown on the card, and the hand also begins with it. Each
        // table goes from the number of sprays to a line; after 4 sprays, say, there is no entry,
        // and the game stays silent.
        stage.frogs =
        [
            E1561Character.Add(stage.Node, Frogs.Little(FrogSkin.Dry), new(-270, -420), Frog, new()
            {
                [3] = E1561_SoundKey.Frog2, [5] = E1561_SoundKey.Bimo16, [8] = E1561_SoundKey.Frog3, [10] = E1561_SoundKey.Bimo10,
            }),
            E1561Character.Add(stage.Node, Frogs.Grandmother(FrogSkin.Dry), new(160, -420), Frog, new()
            {
                [3] = E1561_SoundKey.GranMa2, [5] = E1561_SoundKey.Bimo15, [8] = E1561_SoundKey.GranMa3, [10] = E1561_SoundKey.Bimo9,
            }),
        ];
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }
}
