using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Coding.C0166;

/// <summary>In the land of dinosaurs a truck drives along the road, and at each egg it does what the child has written.</summary>
public sealed class C0166Scene : CodingScene
{
    private const string Opening = "C0166_opening", Ending = "C0166_ending";

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Opening] = EggFilms.Opening, [Ending] = EggFilms.Ending };

    private static readonly string[] s_plants = ["palm tree", "rock", "herb", "palm tree", "cactus"];

    private static Round[] Rounds =>
    [
        new("dinosaur", Grounds.Lawn, Paving.Soil, "→→*→→→*→→", Colors.Yellow, [Command.Action], C0166_SoundKey.kr_c0166_po_05, C0166_SoundKey.kr_c0166_po_08),
        new("quick dinosaur", Grounds.Sand, Paving.Unpaved, "→→*↑→→→*↑→→", Colors.Green, [Command.Action, Command.Up], C0166_SoundKey.kr_c0166_po_06, C0166_SoundKey.kr_c0166_po_09),
        new("plated dinosaur", Grounds.Lawn.In(Season.Autumn), Paving.Soil, "→*↓→→*↓→→*↓→", Colors.Blue, [Command.Action, Command.Down], C0166_SoundKey.Down, C0166_SoundKey.kr_c0166_po_10),
        new("crested dinosaur", Grounds.Meadow, Paving.Soil, "→→→*↑↑→→→→*↑↑→→", Colors.Pink, [Command.Action, Command.Up, Command.Up], C0166_SoundKey.UpTwice, C0166_SoundKey.kr_c0166_po_11_alt),
        new("dome-headed dinosaur", Grounds.Lawn.In(Season.Spring), Paving.Unpaved, "→→*↓↓→→→→*↓↓→→→", Colors.Purple, [Command.Action, Command.Down, Command.Down], C0166_SoundKey.kr_c0166_po_07, C0166_SoundKey.kr_c0166_po_12),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDEBA6));
        scene.Stage<VideoStage>(static film => (film.videoInfo, film.canSkip) = (new(Opening), false));
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C0166_PlayStage>(stage => Lay(stage, round, i));
        scene.Stage<VideoStage>(static film => (film.videoInfo, film.canSkip) = (new(Ending), false));
    }

    private static void Lay(C0166_PlayStage stage, Round round, int number)
    {
        round.Ground.AddTo(stage.Node);
        stage.Road(new RoutineWay(round.Way), round.Paving);
        var truck = stage.Node.Figure(Vehicles.Get("dump truck"), default, order: 30, height: stage.Cell * 0.8f);
        stage.mainObject = truck.Node.Add<RoutineVehicle>(vehicle => (vehicle.figure, vehicle.engine, vehicle.skid) = (truck, C0166_SoundKey.c1263_elecar3, C0166_SoundKey.c0461_01_skid));
        stage.positionOffsetMainObjectOnTileCenter = new(0, -stage.Cell * 0.3f);
        foreach (var (i, at) in stage.FreePlaces().OrderByDescending(IsInSight).Index())
            if (i == 0)
                stage.family = stage.Node.Figure(Animals.Get(round.Family), at - new Vector2(0, 80), order: 8, height: 190);
            else
                stage.Node.Picture(Pictures.Get(s_plants[i % s_plants.Length]), at, i % 2 == 0 ? 130 : 105, order: 4);
        stage.Put((i, at) => C0166_Egg.Add(stage, truck, round.Egg, at, i));
        stage.AddGuide(Cast.Bimo);
        if (number is 1 or 4)
            stage.guide.soundClear = C0166_SoundKey.lm601_04_clap_01;
        else
            stage.guide.animClear = "smile";
        stage.AddRoutine(EggPictures.Egg(round.Egg), round.Routine);
        (stage.task, stage.clear, stage.showsHand, stage.isLoopScript) = (round.Task, round.Clear, number == 0, true);
    }

    /// <summary>Whether whoever stands there is seen on a narrow screen, too, and when Bimo comes up.</summary>
    private static bool IsInSight(Vector2 at) => MathF.Abs(at.X) < 620 && (at.X > -300 || at.Y > 40);

    private sealed record Round(string Family, Backdrop Ground, Paving Paving, string Way, Color Egg, Command[] Routine, string Task, string Clear);
}
