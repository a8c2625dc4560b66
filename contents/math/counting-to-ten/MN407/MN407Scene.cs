using Tovana.Contents.Math.MN407.Scripts;

namespace Tovana.Contents.Math.MN407;

/// <summary>Five waters with one to five fish, and a hook for each.</summary>
public sealed class MN407Scene : Lecture
{
    private const float HookY = 200, HooksApart = 270, FishWidth = 210, RopeLength = 900, Waters = 1500;

    private static readonly string[] s_fish = ["fish", "blue fish", "green fish", "pink fish", "purple fish"];

    private static readonly Backdrop[] s_waters = [Backdrops.UnderWater, Backdrops.UnderWater.At(Daytime.Evening), Backdrops.UnderWater, Backdrops.UnderWater.At(Daytime.Night), Backdrops.UnderWater];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x3FA7C9));
        foreach (var (water, i) in s_waters.Select(static (water, i) => (water, i)))
            scene.Stage<MN407_Stage>(stage =>
            {
                water.AddTo(stage.Node);
                // Hooks don't hang in the order of the fish below them.
                var places = Arrange.Row(i + 1, HooksApart).OrderBy(place => (place.X + 2000) * 7 % (5 + i)).ToArray();
                for (var number = 1; number <= i + 1; number++)
                {
                    stage.ropeList.Add(Hook(stage.Node, number, places[number - 1] + new Vector2(0, HookY)));
                    stage.fishList.Add(Fish(stage.Node, number, of: i + 1));
                }
            });
    }

    private static MN407Hook Hook(Node stage, int number, Vector2 at)
    {
        var hook = Catch<MN407Hook>(stage, number, at, new(190, 260));
        hook.Node.Picture(s_rope, new(0, 110 + (RopeLength / 2)), RopeLength, order: 19);
        hook.Node.Picture(Pictures.Get("hook"), new(0, -20), 150, order: 20);
        Sign(hook.Node, number, new(0, 110), Color.Rgb(0xFFD24A));
        return hook;
    }

    /// <summary>Odd ones swim above even ones, and each has its own stretch of water: nobody hides another's number.</summary>
    private static MN407Fish Fish(Node stage, int number, int of)
    {
        var (isAbove, place) = (number % 2 == 1, (number - 1) / 2);
        var stretch = Waters / (isAbove ? (of + 1) / 2 : of / 2);
        var at = new Vector2(((place + 0.5f) * stretch) - (Waters / 2), isAbove ? -90 : -345);
        var (fish, data) = (Catch<MN407Fish>(stage, number, at, new(230, 250)), Animals.Get(s_fish[number - 1]));
        (fish.middle, fish.reach) = (at.X, (stretch - FishWidth - 20) / 2);
        var size = MathF.Min(FishWidth / data.Bounds.Width, 170 / data.Bounds.Height);
        fish.figure = fish.Node.Figure(data, -data.Bounds.Center * size, size, order: 30);
        fish.speed = (60 + (number * 12)) * (number % 2 == 0 ? -1 : 1);
        Sign(fish.Node, number, new(0, 120), Color.White);
        return fish;
    }

    private static T Catch<T>(Node stage, int number, Vector2 at, Vector2 size) where T : MN407Catch, new()
    {
        var node = new Node($"{typeof(T).Name} {number}", stage) { LocalPosition = new(at, 0) };
        node.Area(size);
        return node.Add<T>(one => (one.number, one.piece, one.place) = (number, node.Add<LoosePiece>(), node.Add<DropPlace>()));
    }

    private static void Sign(Node parent, int number, Vector2 at, Color color)
    {
        parent.Picture(Picture.Draw($"sign {color}", 120, 120, p =>
        {
            p.Fill(Shape.Circle(58), color.Darker(0.18f));
            p.Fill(Shape.Circle(new(0, 3), 53), color);
        }), at, 104, order: 32);
        parent.Words($"{number}", at + new Vector2(0, 3), 78, Colors.Ink, order: 33);
    }

    private static readonly Picture s_rope = Picture.Draw("rope", 14, RopeLength, static p => p.Fill(Shape.Box(Rect.Around(default, new(9, RopeLength))), Color.Rgb(0xE9D3A8)));
}
