using static Tovana.Contents.Coding.C0664.C0664_Object;
using static Tovana.Contents.Coding.C0664.C0664_Stage;

namespace Tovana.Contents.Coding.C0664;

/// <summary>A day at a high tower: a drone cleans its windows, from the street in the morning up to the roof at night.</summary>
public sealed class C0664Scene : CodingScene
{
    private const int Lowest = -4, Highest = 4, AllFloors = 17;
    private const float AnswerX = 320;

    private static readonly Color s_paint = Color.Rgb(0xC6B3EA);
    private static readonly Color[] s_rooms = [Colors.Yellow, Colors.Green, Colors.Pink, Colors.Blue];

    private static IEnumerable<SkeletonData> Friends =>
        [Cast.Bimo, Cast.Dozo, Cast.Vezo, Cast.Rudov, Cast.Vovev, Guests.Get("grandmother"), Guests.Get("girl"), Guests.Get("baker"), Guests.Get("cat"), Guests.Get("robot"), Guests.Get("koala"), Guests.Get("boy"), Guests.Get("frog")];

    private static Level[] Levels
    {
        get
        {
            const C0664WindowState Wet = C0664WindowState.Damp, Spots = C0664WindowState.Stain;
            ScriptStep up = C0664_CommandType.Up, wipe = C0664_CommandType.Cleaner, spray = C0664_CommandType.Spray;
            var evening = Backdrops.Sky.At(Daytime.Evening);
            return
            [
                new(Backdrops.Street, [Wet, Wet], ScriptStep.Repeat(2, up, wipe)),
                new(Backdrops.Rooftops, [Wet, Wet, Wet], ScriptStep.Repeat(3, up, wipe)),
                new(Backdrops.Sky, [Spots], up, spray, wipe),
                Game.Current.Random.Pick<Level>(
                [
                    new(evening, [Wet, Spots, Spots], up, wipe, ScriptStep.Repeat(2, up, spray, wipe)),
                    new(evening, [Spots, Spots, Wet], ScriptStep.Repeat(2, up, spray, wipe), up, wipe),
                ]),
                new(Backdrops.Sky.At(Daytime.Night), [Spots, Spots, Spots, Spots], ScriptStep.Repeat(4, up, spray, wipe)),
            ];
        }
    }

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F5));
        scene.Stage<C0664_Intro>(static stage =>
        {
            Backdrops.Street.AddTo(stage.Node).Follow();
            WholeTower(stage.Node, static floor => floor % 3 == 1 ? C0664WindowState.Stain : C0664WindowState.Damp);
            stage.pawn = stage.Node.AddDrone(-1);
            stage.guideCharacter = stage.Node.AddVezez(stage.pawn);
            stage.top = Tower.Floor(AllFloors).Y;
        });
        scene.Stage<C0664_Tutorial>(static stage =>
        {
            Backdrops.Street.AddTo(stage.Node);
            stage.Node.AddWall(Lowest, Highest, s_paint, hasRoof: false);
            stage.windows = [.. new[] { C0664WindowState.Damp, C0664WindowState.Stain }.Select((state, floor) => stage.Node.AddWindow(floor, state, s_rooms[floor]))];
            stage.pawn = stage.Node.AddDrone(-1);
            stage.guideCharacter = stage.Node.AddVezez(stage.pawn);
        });
        var friends = new Queue<SkeletonData>(Game.Current.Random.Shuffle(Friends));
        var levels = Levels;
        foreach (var (order, level) in levels.Index())
            scene.Stage<C0664_Stage>(stage =>
            {
                stage.order = order;
                stage.showsHand = stage.showsAll = stage.isLesson = order == 0;
                stage.praisesFrame = level.Answer is [_];
                level.Place.AddTo(stage.Node);
                var isTop = order == levels.Length - 1;
                stage.Node.AddWall(Lowest, isTop ? level.Windows.Length - 1 : Highest, s_paint, isTop);
                stage.windows = [.. level.Windows.Select((state, floor) => stage.Node.AddWindow(floor, state, s_rooms[(order + floor) % s_rooms.Length], friends.Dequeue(), Game.Current.Random.Range(-110, 110)))];
                stage.pawn = stage.Node.AddDrone(-1);
                stage.guideCharacter = stage.Node.AddVezez(stage.pawn);
                (stage.particleClear, stage.foam) = (stage.Node.Effect(Particles.Stars), stage.Node.Effect(Particles.Puff, order: 70));
                stage.answer = level.Answer;
                stage.AddCoding(
                    new(C0664_CommandType.Up, Things.Button(Symbol.Up, Colors.Blue), Colors.Blue),
                    new(C0664_CommandType.Cleaner, Things.WindowWiper(), Colors.Yellow),
                    new(C0664_CommandType.Spray, Things.SprayBottle(), Colors.Green),
                    BlockKind.Repeat(rounds: isTop ? level.Windows.Length : 0));
                stage.AddHint(AnswerX);
            });
        scene.Stage<C0664_Outro>(static stage =>
        {
            Backdrops.Street.At(Daytime.Night).AddTo(stage.Node).Follow();
            WholeTower(stage.Node, static _ => C0664WindowState.Clear);
            stage.pawn = stage.Node.AddDrone(-1);
            stage.guideCharacter = stage.Node.AddVezez(stage.pawn);
            stage.firework = stage.Node.Effect(Particles.Firework);
            stage.top = Tower.Floor(AllFloors).Y;
        });
    }

    private static void WholeTower(Node stage, Func<int, C0664WindowState> state)
    {
        stage.AddWall(-2, AllFloors, s_paint, hasRoof: true);
        for (var floor = 0; floor <= AllFloors; floor++)
            stage.AddWindow(floor, state(floor), s_rooms[floor % s_rooms.Length]);
    }

    /// <summary>A piece of the way up: where it is, its windows from below, and a script that cleans them.</summary>
    private sealed record Level(Backdrop Place, C0664WindowState[] Windows, params ScriptStep[] Answer);
}
