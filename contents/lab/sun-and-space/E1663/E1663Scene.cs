/*
 * Puts the mission together: a film, the catching game, the choice of a cleaner, four ways to
 * program, a film, the photo and the farewell, played in the order in which they are added. One
 * ChosenTool on the shared node ties them together. The catching game and the choice write the
 * tool into it, and the later stages read it, so the cleaner on the lights and in the photo
 * carries what the child took last.
 */
namespace Tovana.Contents.Exp.E1663;

/// <summary>The great clean-up: the child catches junk, and sends out its cleaner with a program.</summary>
[SoundsOf(typeof(CodingScene)), SoundsOf(typeof(CatchingTool))]
public sealed class E1663Scene : MissionScene
{
    private const float ButtonSize = 132;
    private const int Front = 60;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        CollectStory.IsFullOfJunk, CollectStory.NeedsTheCleaner, CollectStory.IsClean, CollectStory.LooksAtThePhoto, CollectStory.WaitsForAHighFive, CollectStory.SaysGoodbye,
    ];

    protected override void Build()
    {
        // The numbers in coding count the stages from 0: film 0, catching 1, choice 2, so the four
        // ways of LightWay.All are 3 to 6. Adding a stage before them, or another way, means
        // changing this list.
        var scene = Begin(Color.Rgb(0x2F3C7E), steps: 8, coding: [3, 4, 5, 6]);
        var chosen = scene.Share.Node.Add<ChosenTool>(static own => own.isFromLastTime = true);
        var cleaner = new Node("cleaner for the photo", scene.Share.Node, active: false);
        // The tool is passed as a function, not as a value: at this moment the child hasn't chosen
        // yet. The node stays inactive until the photo stage gets it as its work.
        Cleaner.Add(cleaner, default, () => chosen.Kind, 1, order: 0);
        scene.Stage<FilmStage>(static stage =>
        {
            Orbit.AddTo(stage.Node);
            stage.films = [CollectStory.IsFullOfJunk];
        });
        scene.Stage<E1663Game1>(stage => CatchJunk(stage, chosen));
        scene.Stage<E1663Game2>(stage => LineUp(stage, chosen));
        foreach (var way in LightWay.All)
            scene.Stage<E1663Game3>(stage => way.Lay(stage, chosen));
        scene.Stage<FilmStage>(static stage =>
        {
            Orbit.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            (stage.films, stage.music) = ([CollectStory.IsClean], E1663_SoundKey.BGM009);
        });
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            Orbit.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Bimo, E1663_SoundKey.TakePhoto, E1663_SoundKey.Again, E1663_SoundKey.PhotoDone, GlobalStringKeyDefine.E1663PhotoText);
            (stage.work, stage.isHeardOut) = ((cleaner, new(190, -200), 0.55f), true);
        });
        scene.Stage<E1663Stage9>(static stage =>
        {
            stage.records = 5;
            Orbit.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-260, 70), (Color.Rgb(0x6EC1F2), new(520, -60)), faces: (["star-struck", "smiling-face", "relieved-face"], new(0, -405)));
        });
    }

    private static void CatchJunk(E1663Game1 stage, ChosenTool chosen)
    {
        const float Apart = 160;
        Orbit.AddTo(stage.Node);
        stage.AddStation(Cast.Bimo, Guests.Get("spacewoman"));
        stage.selected = stage.Node.Picture(Ring(ButtonSize + 34), default, order: Front).Node;
        // The place in this list is the number of the tool: E1663Game1 turns the index into a
        // SpaceTool and back. So the kinds must count up from 0 without a gap. The buttons stand
        // at x = 60, 220 and 380, which leaves 160 - 132 = 28 between them.
        stage.buttonList = [.. Enum.GetValues<SpaceTool>().Select((kind, i) =>
        {
            var button = stage.Node.Picture(ToolLooks.PictureOf(kind).On(s_button, new(ButtonSize * 0.74f)), new((i * Apart) + 60, -460), order: Front + 1).Node;
            button.Area(new(ButtonSize));
            return button;
        })];
        stage.sparks = stage.Node.Effect(Particles.Stars, order: Front);
        stage.clearEffect = stage.Node.Effect(Particles.Confetti, order: Front);
        stage.chosen = chosen;
    }

    private static void LineUp(E1663Game2 stage, ChosenTool chosen)
    {
        stage.records = 2;
        const float Apart = 430;
        Orbit.AddTo(stage.Node);
        var dozo = stage.Node.Figure(Cast.Dozo, new(-590, -520), 0.9f, order: 10);
        SpaceSuit.PutHelmetOn(dozo.Skeleton);
        dozo.State.Set(0, "float", loop: true);
        // ToArray makes each cleaner once. Without it, the two lists below would each run the
        // query anew and get different nodes, so the marked place wouldn't belong to the choice.
        // With three tools the places are at x = -400, 30 and 460; areas 390 wide leave 40 between
        // them.
        var places = Enum.GetValues<SpaceTool>().Select((kind, i) =>
        {
            var place = new Node($"cleaner with {kind}", stage.Node) { LocalPosition = new(((i - 1) * Apart) + 30, 130, 0) };
            place.Area(new(390, 320), new(0, 10));
            return (Place: place, Cleaner: Cleaner.Add(place, new(-60, -20), () => kind, 0.6f, order: 12));
        }).ToArray();
        stage.objectList = [.. places.Select(static one => one.Cleaner)];
        stage.choice = TellingThings.AddChoice(stage.Node, new(90, -290), order: Front, [.. places.Select(static one => one.Place)]);
        stage.chosen = chosen;
    }

    private static readonly Picture s_button = Picture.Draw("button of a tool", ButtonSize, ButtonSize, static p => p.Solid(Craft.Box(0, 0, ButtonSize, ButtonSize, 30), Color.Rgb(0x4A5890), 9));

    /// <summary>
    /// For the chosen tool the picture is 132 + 34 = 166 wide and the box in it 152: wider than the
    /// button, with room left for the line of 11.
    /// </summary>
    private static Picture Ring(float size) => Picture.Draw($"ring {size}", size, size, p => p.Stroke(Craft.Box(0, 0, size - 14, size - 14, 40), Colors.Yellow, 11));
}
