using Tovana.Contents.Math.MN656.Scripts;
using Tovana.Contents.Math.MN658;
using static Tovana.Contents.Math.MN656.Scripts.MN656_SoundKey;

namespace Tovana.Contents.Math.MN656;

/// <summary>A hungry crocodile compares numbers of three digits: in the water, where the child touches the bigger one, and on the beach, where it writes the sign.</summary>
public sealed class MN656Scene : HandWritingScene
{
    /// <summary>Two numbers that differ in their hundreds, in their tens, not at all, and in their ones. So it is in the water, and again on the beach.</summary>
    private static readonly Func<(int, int)>[] s_pairs =
    [
        static () => Pair(Chance(0, 100), 100, 1, 6),
        static () => Pair((100 * Chance(1, 10)) + Chance(0, 10), 10, 0, 9),
        static () => Twice(Chance(600, 901)),
        static () => Pair(10 * Chance(60, 91), 1, 0, 9),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8CCBE0));
        foreach (var (i, draw) in s_pairs.Index())
            scene.Stage<MN656_Stage>(stage =>
            {
                const float X = 460, Y = 20, WaterY = -385;
                Backdrops.Sea.At(i % 2 == 0 ? Daytime.Day : Daytime.Evening).AddTo(stage.Node);
                (stage.draw, stage.task, stage.reason) = (draw, i switch { 0 => kr_mn656_na3_01, 2 => kr_mn656_na3_07, _ => bigger }, i switch { 0 => kr_mn656_na3_02, 2 => kr_mn656_na3_08, _ => snap });
                (stage.left, stage.right) = (OnStone(stage.Node, new(-X, Y), Colors.Orange), OnStone(stage.Node, new(X, Y), Colors.Purple));
                stage.crocodile = Crocodile(stage.Node, new(0, -80), 330, depth: 420);
                stage.crocodile.Node.Area(new(300, 240));
                var wave = Wave(i % 2 == 0 ? Color.Rgb(0x3F93CF) : Color.Rgb(0x5583A8));
                stage.Node.Picture(wave, new(0, WaterY), order: 30);
                stage.sign = stage.Node.Words("", new(0, WaterY - 10), 230, Color.White, order: 31);
            });
        foreach (var (i, draw) in s_pairs.Index())
            scene.Stage<MN656_Stage>(stage =>
            {
                const float X = 515, Y = -20;
                Backdrops.Beach.At(i % 2 == 0 ? Daytime.Day : Daytime.Evening).AddTo(stage.Node);
                (stage.draw, stage.showsHow) = (draw, i == 0);
                stage.task = i switch { 0 => kr_mn656_na3_13, 2 => same, _ => kr_mn656_na3_14 };
                (stage.left, stage.right) = (OnBoard(stage.Node, new(-X, Y), Colors.Orange), OnBoard(stage.Node, new(X, Y), Colors.Purple));
                stage.crocodile = Crocodile(stage.Node, new(0, 304), 190, depth: 0);
                stage.crocodile.Node.Picture(s_pond, default, 250, order: 24);
                // It has better words of its own for whoever hesitates.
                (stage.handWrite, stage.noReactionGuideAttachMindSet) = (stage.Node.HandWrite(new(0, -115)), false);
            });
    }

    /// <summary>Adds two different digits to a number.</summary>
    /// <param name="place">What one counts there: a hundred, ten, or one.</param>
    private static (int, int) Pair(int number, int place, int least, int most)
    {
        int[] digits = [.. Game.Current.Random.Shuffle(Enumerable.Range(least, most - least + 1)).Take(2)];
        return (number + (digits[0] * place), number + (digits[1] * place));
    }

    private static (int, int) Twice(int number) => (number, number);

    private static int Chance(int least, int beyond) => Game.Current.Random.Range(least, beyond);

    private static Numeral OnStone(Node stage, Vector2 at, Color color)
    {
        stage.Picture(MN658Scene.Stone(), at - new Vector2(0, 150), 270, order: 10);
        var number = stage.Numeral(0, at, 230, color, order: 20);
        number.Node.Area(new(420, 330), new(0, -30));
        return number;
    }

    private static Numeral OnBoard(Node stage, Vector2 at, Color color)
    {
        stage.Picture(Things.Card("", color, 400, 250), at, order: 19).OnPosts();
        var number = stage.Numeral(0, at, 180, color, order: 20);
        number.Node.Area(new(400, 250));
        return number;
    }

    private static MN656_Crocodile Crocodile(Node stage, Vector2 at, float height, float depth)
    {
        var look = stage.Picture(Things.Crocodile(0), at, height, order: 25);
        return look.Node.Add<MN656_Crocodile>(own => (own.look, own.depth) = (look, depth));
    }

    /// <summary>On land one sees the crocodile in a round picture, which stands on the pad.</summary>
    private static readonly Picture s_pond = Picture.Draw("round picture of a pond", 250, 250, static p =>
    {
        p.Fill(Shape.Circle(default, 122), Color.White);
        p.Fill(Shape.Circle(default, 112), Color.Rgb(0xA9DDF3));
    });

    /// <summary>Hides who dives behind it.</summary>
    private static Picture Wave(Color water) => Picture.Draw($"wave in front {water}", Backdrop.Width, 330, p =>
    {
        foreach (var (drop, color) in new[] { (0f, water.Lighter(0.35f)), (26f, water) })
            p.Fill(Shape.Draw(o =>
            {
                o.Move(-1200, 130 - drop);
                for (var x = -1200; x < 1200; x += 160)
                    o.Curve(x + 40, 160 - drop, x + 80, 130 - drop).Curve(x + 120, 100 - drop, x + 160, 130 - drop);
                o.Line(1200, -165).Line(-1200, -165).Close();
            }), color);
    });
}
