/*
 * Lines up the opening film, one coding stage for each entry of Rounds, and the ending film. Lay
 * turns a round into a stage: ground, path and robot first, then the animals, then the scenery
 * around them, and last the routine, the guide and the spoken lines. What differs between stages
 * comes from the Round and its index.
 */
using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Coding.C0466;

/// <summary>On an autumn morning a robot walks over the farm, and at each hungry animal it does what the child has written.</summary>
public sealed class C0466Scene : CodingScene
{
    private const string Opening = "C0466_opening", Ending = "C0466_ending";

    /// <summary>From this path on it is worth a clap.</summary>
    private const int Harder = 2;

    /// <summary>
    /// Made at the first read and then kept. The values are functions, so a storyboard is only
    /// built when its film is asked for.
    /// </summary>
    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Opening] = FarmFilms.Opening, [Ending] = FarmFilms.Ending };

    /// <summary>Mown grass between high one.</summary>
    private static readonly Paving s_path = new(Color.Rgb(0xF3DC9A), Color.Rgb(0xD9B45F), Color.Rgb(0xE7C878), Color.Rgb(0xC9B04E));

    /// <summary>
    /// Way and Routine have to agree: behind each star come the same up or down arrows as behind
    /// Action in the routine, such as "*↑↑" for Action, Up, Up. Otherwise one routine couldn't
    /// serve every animal on the path.
    /// </summary>
    private static Round[] Rounds =>
    [
        new("→→*→→→*→→", "rabbit", Pictures.Carrot, [Command.Action], C0466_SoundKey.kr_c0466_na_02, C0466_SoundKey.kr_com_py_21_01),
        new("→→*↑→→→*↑→→", "sheep", Pictures.LeafyGreen, [Command.Action, Command.Up], C0466_SoundKey.kr_c0466_na_03_alt, C0466_SoundKey.kr_c_py_09_01),
        new("→*↓→→*↓→→*↓→", "chicken", Pictures.EarOfCorn, [Command.Action, Command.Down], C0466_SoundKey.Down, C0466_SoundKey.kr_m_py_46_02),
        new("→→→*↑↑→→→→*↑↑→→", "cow", FarmPictures.Bale, [Command.Action, Command.Up, Command.Up], C0466_SoundKey.UpTwice, C0466_SoundKey.kr_com_py_18),
        new("→→*↓↓→→→→*↓↓→→→", "pig", Pictures.RedApple, [Command.Action, Command.Down, Command.Down], C0466_SoundKey.DownTwice, C0466_SoundKey.kr_com_py_20),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF0D58A));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Opening));
        // Each pass has its own round and i, so a lambda that runs later still lays its own round.
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C0466_CodingStage>(stage => Lay(stage, round, i));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Ending));
    }

    private static void Lay(C0466_CodingStage stage, Round round, int number)
    {
        Grounds.Meadow.In(Season.Autumn).AddTo(stage.Node);
        stage.isAhead = stage.isLaid = stage.slidesSlowly = true;
        stage.Road(new RoutineWay(round.Way), s_path);
        var robot = stage.Node.Figure(Guests.Get("farm robot"), default, order: 30, height: stage.Cell * 0.98f);
        stage.mainObject = robot.Node.Add<RoutineVehicle>(own => (own.figure, own.engine, own.skid) = (robot, C0466_SoundKey.c1263_elecar3, C0466_SoundKey.c0461_01_skid));
        // The robot is lowered by the same 0.36 of a cell as the animals, so that their feet are
        // level.
        stage.positionOffsetMainObjectOnTileCenter = new(0, -stage.Cell * C0466_Animal.FeetBelow);
        // Who stands on the path itself makes room for the robot.
        var isInTheWay = round.Routine is [Command.Action];
        // The pattern fits a routine of Action alone, which is just the first round. Put has to
        // come before the loop below, which reads the animals from eventObjects.
        stage.Put((_, at) => C0466_Animal.Add(stage, Animals.Get(round.Animal), at, round.Food, isInTheWay));
        var farm = stage.Around();
        // After eating, such an animal hops up one cell. The square reaches from 1 to 2 cells
        // above its feet, where it will then stand, and is kept before Fill and Strew lay out the
        // scenery.
        if (isInTheWay)
            foreach (var animal in stage.eventObjects)
                farm.Keep(Rect.Around(animal.Node.Position.AsVector2() + new Vector2(0, stage.Cell * 1.5f), new(stage.Cell)));
        farm.Fill([(Trees.Maple.Picture, 230), (FarmPictures.Bale, 110), (Trees.Maple.Picture, 190), (FarmPictures.Pumpkins, 90)]);
        farm.Strew([(Pictures.Get("fallen leaf"), 60), (Pictures.Get("mushroom"), 56), (Pictures.Get("maple leaf"), 54)]);
        stage.AddRoutine(round.Food, round.Routine);
        stage.AddGuide(Cast.Dozo);
        // Numbers count from 0, so the clap starts with the third round, and the hand is shown in
        // the first alone.
        if (number >= Harder)
            stage.guide.soundClear = C0466_SoundKey.lm601_04_clap_01;
        (stage.task, stage.clear, stage.showsHand) = (round.Task, round.Clear, number == 0);
    }

    private sealed record Round(string Way, string Animal, Picture Food, Command[] Routine, string Task, string Clear);
}
