using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0165;

/// <summary>The child trains Bimo's young dinosaur: at the end of each way there is a treat, and a photo of it for the album.</summary>
public sealed class C0165Scene : CodingScene
{
    private static Round[] Rounds => field ??=
    [
        new(Grounds.Meadow, Color.Rgb(0xD9C7A3), new("eat", C0165_SoundKey.Eats, Particles.Leaves) { Thing = Pictures.Get("leafy green"), IsEaten = true },
            C0165_SoundKey.kr_c0165_bi_04, C0165_SoundKey.kr_c0165_bi_09, "dome-headed dinosaur", Right, Right, Right),
        new(Grounds.Sand, Color.Rgb(0xC98F6B), new("run", C0165_SoundKey.Kicks, Particles.Stars) { Thing = Pictures.Get("soccer ball"), Bounces = true },
            C0165_SoundKey.kr_c0165_bi_05, C0165_SoundKey.kr_c0165_bi_10, "quick dinosaur", Up, Up, Right, Right),
        new(Grounds.Lawn, Color.Rgb(0xC9C4D6), new("correct", C0165_SoundKey.Splashes, Particles.Splash) { Thing = Things.PaddlingPool(Colors.Orange, depth: Depth.Back), Front = Things.PaddlingPool(Colors.Orange, depth: Depth.Front) },
            C0165_SoundKey.kr_c0165_bi_06, C0165_SoundKey.kr_c0165_bi_11, "flying dinosaur", ScriptStep.Repeat(2, Left, Left, Down)),
        new(Grounds.Earth, Color.Rgb(0xF0D9AE), new("clear", C0165_SoundKey.Laughs, Particles.Hearts) { Friend = Animals.Get("crested dinosaur") },
            C0165_SoundKey.kr_c0165_bi_07, C0165_SoundKey.kr_c0165_bi_12, "quick dinosaur", ScriptStep.Repeat(2, Right, Right, Right, Up)),
        new(Grounds.Lawn.In(Season.Autumn), Color.Rgb(0xF0E6F2), new("sleep", C0165_SoundKey.Snores, Particles.Twinkle) { Thing = Nest.Back, Front = Nest.Front, Lift = 0.3f },
            C0165_SoundKey.kr_c0165_bi_08, C0165_SoundKey.kr_c0165_bi_13, "dome-headed dinosaur", ScriptStep.Repeat(3, Up), ScriptStep.Repeat(5, Right), ScriptStep.Repeat(3, Down), Right),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3A0));
        scene.Stage<C0165_Intro>(static stage =>
        {
            var ground = Land(stage.Node);
            stage.bimo = stage.Node.Figure(Cast.Bimo, new(-480, ground), 1.1f, order: 20);
            stage.dinosaur = stage.Node.Figure(Treat.Dinosaur, new(1150, ground - 60), order: 30, height: 300);
            stage.besideBimo = new(-150, ground - 60, 0);
            stage.desk = Stand(stage.Node, Album.Of([]), new(335, 20), 460);
        });
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C0165_Stage>(stage => Lay(stage, round, i));
        scene.Stage<C0165_Outro>(static stage =>
        {
            var ground = Land(stage.Node);
            stage.bimo = stage.Node.Figure(Cast.Bimo, new(-530, ground), 1.1f, order: 20);
            stage.desk = Stand(stage.Node, Album.Of([.. Rounds.Select(static (round, i) => round.Treat.Photo(i))]), new(220, 70), Album.Height);
            stage.Node.Figure(Treat.Dinosaur, new(-230, ground - 90), order: 30, height: 270).State.Set(0, "greeting", loop: true);
        });
    }

    private static float Land(Node stage)
    {
        Backdrops.DinosaurLand.AddTo(stage);
        return Backdrops.DinosaurLand.Where(Place.Ground).Bottom;
    }

    private static Node Stand(Node stage, Picture album, Vector2 at, float height)
    {
        var page = stage.Picture(album, at, height, order: 15);
        page.OnPosts();
        return page.Node;
    }

    private static void Lay(C0165_Stage stage, Round round, int number)
    {
        round.Ground.AddTo(stage.Node);
        stage.AddTiles(_ => Slab(round.Stone), round.Steps);
        stage.AddPawn(Treat.Dinosaur);
        stage.treat = round.Treat;
        round.Treat.Lay(stage);
        stage.Watchers(Cast.Bimo, Animals.Get(round.Watcher));
        stage.Around((Pictures.Get("palm tree"), 200), (Pictures.Get("volcano"), 190), (Pictures.Get("rock"), 100));
        stage.Strew((Pictures.Get("herb"), 70), (Pictures.Get("egg"), 56), (Pictures.Get("hibiscus"), 70), (Pictures.Get("bone"), 56));
        stage.AddCoding([.. TileWalkStage.Arrows(Left, Right, Up, Down), BlockKind.Repeat()]);
        stage.AddHint();
        stage.outroShutter = StampedPhoto.Add(stage.Node, round.Treat.Photo(number), Pictures.Get("star"));
        (stage.task, stage.clear, stage.showsArrows) = (round.Task, round.Clear, true);
        stage.showsHand = stage.hidesHintButton = number == 0;
    }

    /// <summary>A flat stone with the print of a dinosaur's foot.</summary>
    private static Picture Slab(Color color) => Picture.Draw($"slab {color}", 140, 140, p =>
    {
        var slab = Shape.Soft(new(-58, 34), new(-30, 58), new(26, 60), new(58, 36), new(60, -24), new(36, -56), new(-22, -60), new(-58, -36));
        p.Lift(slab, 5);
        p.Solid(slab, color, 9);
        var print = color.Darker(0.14f);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -14), new(42, 36))), print);
        foreach (var x in new[] { -22, 0, 22 })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 20 - (MathF.Abs(x) * 0.4f)), new(15, 24))), print);
    });

    private sealed record Round(Backdrop Ground, Color Stone, Treat Treat, string Task, string Clear, string Watcher, params IReadOnlyList<ScriptStep> Steps);
}
