/*
 * Lists the demonstrations of the effects scene and builds the first ten of them; the rest come
 * from `Particular`. `Pieces` pairs each label with a static method that receives a stage, sets
 * things on its table or board, and wires buttons and sliders to the helper being shown. Helpers
 * are either components added to a node or plain objects tied to the table with `AddTo`. The
 * methods do not call one another, so each can be changed alone, apart from the common `Size`.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed partial class TT453Scene : KitScene
{
    /// <summary>
    /// Given as the size of things throughout the class. The gaps are plain numbers, such as 320
    /// between the fruit and 400 between the fish, so a larger value may need wider gaps too.
    /// </summary>
    private const float Size = 260;

    public override string Title => "Effects: particles, fades and things that move";

    /// <summary>
    /// The order here is the order of the entries, with those of `Particular` at the end.
    /// </summary>
    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("DrissoAnimatableOBJ", ShowAnswers),
        ("Trovik_Util_Legacy", ShowComing),
        ("VaskScaleGuide", ShowGuide),
        ("VaskParticle", ShowParticles),
        ("RuskelFadeImage", ShowFade),
        ("PlavoInfiniteBackgroundScroll", ShowLandscape),
        ("PlavoComeBackTween", ShowReturn),
        ("UlviTransformHelper", ShowPlaces),
        ("DrissoInfiniteFlowSlider", ShowFlow),
        ("DrissoTrakingMeshUI", ShowWay),
        .. Particular,
    ];

    private static void ShowAnswers(KitStage stage)
    {
        var thing = stage.Thing("tractor", size: Size).Add<DrissoAnimatableOBJ>();
        stage.Button("swell", () => thing.SizeUpDown(0.4f));
        // A button takes an action that returns nothing, so the task is let go with `Forget` and
        // not awaited.
        stage.Button("give way", () => thing.PlayClickAni().Forget());
        stage.Button("shake its head", thing.PlayWrongAni);
        stage.Button("hurry", thing.AnimationHurry);
    }

    private static void ShowComing(KitStage stage)
    {
        var thing = stage.Thing("rabbit", size: Size);
        stage.Button("go small", () => Trovik_Util_Legacy.SetScaleActive(thing, false));
        stage.Button("come", () => Trovik_Util_Legacy.SetScaleActive(thing, true));
        stage.Button("pump", () => Trovik_Util_Legacy.Pump(thing));
        stage.Button("shake", () => Trovik_Util_Legacy.Shake(thing));
        stage.Button("hover", () => Trovik_Util_Legacy.DoFloating(thing, 40));
    }

    private static void ShowGuide(KitStage stage)
    {
        // The fruit stand at x = -320, 0 and 320. The array keeps the three nodes, so that the
        // guide and the removal below speak of the same ones.
        var things = new[] { "red apple", "banana", "carrot" }.Select((name, i) => stage.Thing(name, (i - 1) * 320, size: Size)).ToArray();
        var guide = new VaskScaleGuide().Init(things, 1.2f, autoRepeat: true).AddTo(stage.Table);
        stage.Button("after a second, again and again", () => guide.Start(1));
        // Index 1 is the banana only by its place in the array above; keep the two in step.
        stage.Button("without the banana", () => guide.Remove(things[1]));
        stage.Button("stop", guide.Stop);
    }

    private static void ShowParticles(KitStage stage)
    {
        var particles = new VaskParticle(stage.Table.Effect(Particles.Stars)).AddTo(stage.Table);
        stage.Button("once", () => particles.Shot());
        stage.Button("for three seconds", () => particles.Shot(3));
        // Each press picks a new x from -400 to 400 and moves the particles before the shot. The
        // other buttons do not set the place back.
        stage.Button("elsewhere", () => particles.SetPos(new(stage.Game.Random.Range(-400f, 400f), 0, 0)).Shot());
        stage.Button("away", () => particles.StopEmittingAndClear());
    }

    private static void ShowFade(KitStage stage)
    {
        stage.Thing("rainbow", size: Size);
        var cover = stage.Board.Panel(Colors.Blue, 40, "Cover").Place(Corner.Middle, size: new(700, 500));
        cover.IsTarget = false;
        var fade = stage.Board.Node.Add<RuskelFadeImage>();
        // The names run against the labels: `FadeIn` lets the picture beneath come into view, so
        // the cover goes, and `FadeOut` brings the cover back. The component sits on the board's
        // node and not on the panel.
        stage.Button("the cover goes", fade.FadeIn);
        stage.Button("the cover comes", fade.FadeOut);
    }

    private static void ShowLandscape(KitStage stage)
    {
        var row = new Node("row", stage.Table);
        // The five pictures all start at the same default point. No spacing is set here, so the
        // layout is left to the scroll component, which is added once they exist.
        foreach (var name in new[] { "deciduous tree", "house", "palm tree", "evergreen tree", "castle" })
            row.Picture(Pictures.Get(name), default, 420);
        var scroll = row.Add<PlavoInfiniteBackgroundScroll>(static scroll => scroll.offset = -800);
        // The slider starts from the speed that the component already has, so no second copy of
        // that number is kept here.
        stage.Slide("units a second", -600, 600, scroll.MoveSpeed, speed => scroll.MoveSpeed = speed);
    }

    private static void ShowReturn(KitStage stage)
    {
        var thing = stage.Thing("soccer ball", size: Size);
        thing.Add<DragObject>();
        // Added while the ball is still in its first place. `ComeBack` gets only a duration and a
        // callback, so the component itself must know where home is.
        var way = thing.Add<PlavoComeBackTween>();
        stage.Text = "Pull it somewhere.";
        stage.Button("come back", () => way.ComeBack(0.5f, () => stage.Text = "It is home."));
    }

    private static void ShowPlaces(KitStage stage)
    {
        var (photo, helper) = (stage.Thing("framed picture", -200, -200, Size), stage.Table.Add<UlviTransformHelper>());
        // Each target is an empty node whose position and scale are the goal, stored under its
        // name. For "the eye" that is (250, 50) at scale 2.2. The photo starts at (-200, -200),
        // which is also the place of "the wall".
        foreach (var (name, at, size) in new[] { ("the wall", new Vector2(-200, -200), 1f), ("the eye", new(250, 50), 2.2f) })
        {
            helper.trsTargets[name] = new Node(name, stage.Table) { LocalPosition = new(at, 0), LocalScale = new(size) };
            stage.Button($"to {name}", () =>
            {
                // Position and scale get the same time and ease, so that the move and the growth
                // run and end together.
                helper.SetPosition(photo, name, 0.6f, Ease.OutBack);
                helper.SetScale(photo, name, 0.6f, Ease.OutBack);
            });
        }
    }

    private static void ShowFlow(KitStage stage)
    {
        var end = new Node("end", stage.Table) { LocalPosition = new(-1100, 0, 0) };
        // Six fish, 400 apart, from x = -700 to 1300. The query is lazy and is run just once, by
        // the spread below; running it again would make six more fish.
        var fish = Enumerable.Range(0, 6).Select(i => new DrissoInfiniteFlowSlider.FlowTarget(stage.Thing("tropical fish", -700 + (i * 400), size: Size), () => stage.Text = "One begins anew."));
        // The flows are assigned while the component is being added, so they are there before
        // `StartFlow` is called.
        var slider = stage.Table.Add<DrissoInfiniteFlowSlider>(slider => slider.flows = [new(300, end, new(300, 0, 0), new(500, 0, 0), [.. fish])]);
        slider.StartFlow();
        stage.Button("hold", () => slider.SetPauseFlow(true));
        stage.Button("go on", () => slider.SetPauseFlow(false));
        stage.Slide("how fast", 0, 4, 1, slider.SetTimeScaleFlow);
    }

    private static void ShowWay(KitStage stage)
    {
        // The rainbow shows only inside a mask, so it is unseen until the tracking mesh uncovers
        // it. The node "way" sits at the same x = 200; move both together.
        stage.Table.Picture(Pictures.Get("rainbow"), new(200, 0), 700).Masking = Masking.Inside;
        var snail = stage.Thing("snail", -150, size: Size);
        snail.Add<DragObject>();
        var way = new Node("way", stage.Table) { LocalPosition = new(200, 0, 0) }.Add<DrissoTrakingMeshUI>(way => (way.target, way.size) = (snail, new(200)));
        stage.Text = "Pull the snail: it uncovers the rainbow.";
        stage.Button("what was seen stays", () => way.syncMode = DrissoTrakingMeshUI.MaskingSyncMode.SyncBigger);
        stage.Button("it is covered again", () =>
        {
            // The mode is changed before the reset, so what was uncovered while the area could
            // only grow is dropped and does not grow again.
            way.syncMode = DrissoTrakingMeshUI.MaskingSyncMode.SyncFit;
            way.ResetVertices();
        });
    }
}
