/*
 * Builds the five stages of the lab game, one for each entry of s_rounds. Build sets the view
 * outside, the wall and the sounds, turns the round's letters into needed tools and passes them to
 * Fill. Fill lays the belt with a plant for each Water and a block of ice for each Beam, then adds
 * the pawn, the two tools, the answer and the slots. The queues of flowers and frozen things are
 * made once and shared by the stages, so that variety lasts over the whole play.
 */
namespace Tovana.Contents.Coding.C0362;

/// <summary>A lab at the North Pole: plants want water, and things are frozen in blocks of ice. Animals look in through the window.</summary>
public sealed class C0362Scene : CodingScene
{
    private const float ThingWidth = 300, PawnFromThing = 110, ToolY = 150, WindowGround = -75;
    /// <summary>
    /// The order from back to front: the watcher stands behind the wall and is seen through its
    /// window, and the tools pass in front of what lies on the belt.
    /// </summary>
    private const int Outside = 2, Wall = 5, BehindBelt = 10, OnBelt = 30, Tools = 40;

    private static readonly string[] s_frozen = ["teddy bear", "trumpet", "soccer ball", "fish", "crown", "key", "drum", "top hat", "umbrella", "gloves"];

    /// <summary>What comes in each stage. Which letter is which kind changes from play to play.</summary>
    private static readonly Round[] s_rounds =
    [
        new("ab", "harp seal", Daytime.Day, C0362_SoundKey.NarStage1Start, C0362_SoundKey.NarPawnStageClear1St),
        new("aab", "polar bear", Daytime.Evening, C0362_SoundKey.NarStage2Start, C0362_SoundKey.NarPawnStageClear2Nd),
        new("bab", "reindeer", Daytime.Day, C0362_SoundKey.NarStage3Start, C0362_SoundKey.NarPawnStageClear3Rd),
        new("abba", "wolf", Daytime.Evening, C0362_SoundKey.NarStage4Start, C0362_SoundKey.NarPawnStageClear4Th),
        new("baaba", "arctic fox", Daytime.Night, C0362_SoundKey.NarStage5Start, C0362_SoundKey.NarLectureClear1St),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFE9F7));
        // If each stage is built once, at most 1 + 2 + 2 + 2 + 3 = 10 blocks of ice are needed, as
        // many as there are frozen things, so none comes twice.
        var frozen = new Queue<string>(Game.Current.Random.Shuffle(s_frozen));
        // Three shuffles in a row hold each flower once in every four. The last of one shuffle may
        // still be the first of the next.
        var flowers = new Queue<PlantKind>(Enumerable.Range(0, 3).SelectMany(static _ => Game.Current.Random.Shuffle([GardenPlants.Poppy, GardenPlants.Daisy, GardenPlants.Violet, GardenPlants.Aster])));
        foreach (var round in s_rounds)
            scene.Stage<C0362PlayStage>(stage =>
            {
                Backdrops.SnowField.At(round.Time).AddTo(stage.Node);
                stage.Node.Picture(LabPictures.Wall, default, 1080, Wall);
                (stage.task, stage.clear, stage.help) = (round.Task, round.Clear, C0362_SoundKey.Answer);
                if (round == s_rounds[0])
                    (stage.opening, stage.showsHand, stage.showsAnswerInSlots) = (C0362_SoundKey.NarLectureIntroduce, true, true);
                // The feet are at -75, 25 below the window's lower edge at -50, so the wall hides
                // them.
                stage.watcher = stage.Node.Figure(Animals.Get(round.Watcher), new(330, WindowGround), height: 260, order: Outside, looksLeft: true);
                // As the first task names them.
                var first = round == s_rounds[0] ? ETool.Water : Game.Current.Random.Pick(Enum.GetValues<ETool>());
                // With Water (0) first, "bab" gives Beam, Water, Beam, as 1 - 0 is Beam. This
                // needs ETool to have just the values 0 and 1.
                Fill(stage, [.. round.Things.Select(letter => letter == 'a' ? first : 1 - first)], frozen, flowers);
            });
    }

    private static void Fill(C0362PlayStage stage, ETool[] needs, Queue<string> frozen, Queue<PlantKind> flowers)
    {
        var (first, size) = stage.AddBelt(needs, ThingWidth, Colors.Blue, (node, need) =>
        {
            if (need == ETool.Water)
                Plant(node, Next(flowers));
            else
                Ice(node, Pictures.Get(Next(frozen)));
        });
        stage.pawn = stage.Node.Figure(Cast.Zerodavi, new(first - PawnFromThing - (ThingWidth / 2 * size), BeltPieces.Ground), 1.1f, order: BehindBelt);
        // Both tools hang at the same x, so only one should be down at a time: MakeRoom in the
        // stage sends the current one up when the step names another.
        stage.executeObjects = new Dictionary<ETool, C0362ExecuteObject>
        {
            [ETool.Water] = Tool(stage, first, LabPictures.Tap, (C0362_SoundKey.C0362WaterTapEnter, C0362_SoundKey.C0362WaterTapAction, C0362_SoundKey.C0362WaterTapExit), static node => node.Add<ParticleSystem>(static water => (water.Settings, water.SortingLayer, water.SortingOrder) = (Particles.Shower(50, 230), SortingLayers.Object, Tools))),
            [ETool.Beam] = Tool(stage, first, LabPictures.Lamp, (C0362_SoundKey.C0362BeamMachineEnter, C0362_SoundKey.C0362BeamMachineAction, C0362_SoundKey.C0362BeamMachineExit), static node => node.Picture(LabPictures.Beam(270), new(0, -130), 270, Tools)),
        };
        stage.successParticle = stage.Node.Effect(Particles.Stars);
        stage.answer = [.. needs.Select(static need => (ScriptStep)need)];
        stage.AddSlots(needs.Length, new(ETool.Water, LabPictures.Icon(ETool.Water), Colors.Blue), new(ETool.Beam, LabPictures.Icon(ETool.Beam), Colors.Orange));
        stage.AddHint();
    }

    /// <summary>Each one comes before any comes again.</summary>
    private static T Next<T>(Queue<T> all)
    {
        // What is taken goes to the end at once, so the queue never runs dry, however many stages
        // ask.
        var next = all.Dequeue();
        all.Enqueue(next);
        return next;
    }

    private static C0362ExecuteObject Tool(C0362PlayStage stage, float x, Picture picture, (string Enter, string Action, string Exit) sounds, Func<Node, Component> stream)
    {
        // This is the working height. The place must be set before the component is added, because
        // its OnCreate remembers this Y and then lifts the tool by 620, to 770, above the wall's
        // upper edge at 540.
        var node = new Node(picture.Name, stage.Node) { LocalPosition = new(x, ToolY, 0) };
        node.Picture(picture, new(0, LabPictures.ToolHeight / 2), LabPictures.ToolHeight, Tools + 1);
        // The stream is the node of the component that the function returns, which may be the
        // given node or one made below it. The stage switches it on only while the tool works.
        return node.Add<C0362ExecuteObject>(tool => (tool.enter, tool.action, tool.exit, tool.stream) = (sounds.Enter, sounds.Action, sounds.Exit, stream(new("stream", node)).Node));
    }

    private static void Plant(Node node, PlantKind kind)
    {
        // The plant's foot is 12 below the upper edge of the pot, which is drawn in front and
        // hides it.
        var plant = node.Plant(kind, new(0, LabPictures.PotHeight - 12), size: 0.72f, order: OnBelt);
        node.Picture(LabPictures.Pot, new(0, LabPictures.PotHeight / 2), LabPictures.PotHeight, OnBelt + 1);
        node.Add<C0362Plant>(target => target.plant = plant);
    }

    private static void Ice(Node node, Picture content)
    {
        // A node of its own with its origin on the belt: when the ice is flattened in melting, it
        // sinks towards the belt and not to its own middle.
        var ice = new Node("ice", node);
        ice.Picture(LabPictures.Ice, new(0, LabPictures.IceSize / 2), LabPictures.IceSize, OnBelt + 2);
        var icicles = new Node("icicles", node) { LocalPosition = new(0, LabPictures.IceSize + 6, 0) };
        // The picture of 130 hangs 65 below its node, so the node is at the upper edge and scaling
        // makes the icicles grow downwards.
        icicles.Picture(LabPictures.Icicles, new(0, -65), 130, OnBelt + 3);
        node.Add<C0362Ice>(target => (target.ice, target.icicles, target.content, target.puddle) =
            (ice, icicles, node.Picture(content, new(0, 74), 128, OnBelt + 1).Node, node.Picture(LabPictures.Puddle, new(0, 6), 26, OnBelt).Node));
    }

    private sealed record Round(string Things, string Watcher, Daytime Time, string Task, string Clear);
}
