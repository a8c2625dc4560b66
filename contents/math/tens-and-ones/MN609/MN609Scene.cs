using Tovana.Contents.Math.MN609.Scripts;

namespace Tovana.Contents.Math.MN609;

/// <summary>A film, and five rooms with one to five jars of stars.</summary>
public sealed class MN609Scene : Lecture
{
    private const string Film = "MN609_MOV0";
    private const float JarHeight = 430, JarsApart = 265, JarsY = -290, Star = 62, LampHeight = 250, CordLength = 500;
    private const int Stars = 10;

    private static readonly (Backdrop Room, uint Lid)[] s_rooms =
    [
        (Backdrops.Bedroom, 0xE8503A), (Backdrops.ToyRoom, 0x3D8BE0), (Backdrops.Kitchen, 0x4BB56A), (Backdrops.DressingRoom, 0x8E6BE0), (Backdrops.Garden, 0xF08A2E),
    ];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = StarNight.Falls };

    public override IEnumerable<int> Numbers => [.. Enumerable.Range(1, Stars), 20, 30, 40, 50];

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x4C4A8C));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        foreach (var (index, (room, lid)) in s_rooms.Index())
            scene.Stage<MN609_Stage>(stage =>
            {
                var count = index + 1;
                room.At(Daytime.Evening).AddTo(stage.Node);
                stage.nightBgRoot = new Node("night", stage.Node);
                room.At(Daytime.Night).AddTo(stage.nightBgRoot);
                stage.glasses = [.. Arrange.Row(count, JarsApart).Select(at => Glass(stage.Node, Color.Rgb(lid), at + new Vector2(0, JarsY)))];
                int[] numbers = [.. Game.Current.Random.Shuffle(index < 3 ? new[] { 10, 20, 30 } : [30, 40, 50])];
                stage.buttons = [.. numbers.Zip(Arrange.Row(3, 420), (number, at) => room == Backdrops.Garden ? Cloud(stage.Node, number, at + new Vector2(0, 230)) : Lamp(stage.Node, number, at + new Vector2(0, 230)))];
                stage.correct = stage.buttons[Array.IndexOf(numbers, count * 10)];
                stage.answer = Cloud(stage.Node, count * 10, new(0, 45));
                stage.rider = stage.answer.Figure(index % 2 == 0 ? Cast.Bimo : Cast.Dozo, new(0, 70), 0.72f, order: 39);
            });
    }

    private static MN609Glass Glass(Node stage, Color lid, Vector2 at)
    {
        var jar = PokeJar.Add(stage, Pictures.Star, Stars, Star, lid, at, JarHeight, order: 20);
        foreach (var star in jar.Things)
            star.Color = MN609Glass.Dull;
        jar.Node.Area(new(JarsApart * 0.9f, JarHeight));
        var shine = jar.Node.Picture(s_shine, new(0, -20), JarHeight, order: 2);
        shine.Color = Color.White.WithAlpha(0);
        return jar.Node.Add<MN609Glass>(glass => (glass.jar, glass.shine) = (jar, shine));
    }

    private static Node Cloud(Node stage, int number, Vector2 at)
    {
        var cloud = stage.Picture(Things.Cloud(330, 210), at, 300, order: 40).Node;
        cloud.Name = $"cloud {number}";
        cloud.Area(new(330, 220));
        cloud.Words($"{number}", new(0, -6), 130, Colors.Ink, order: 41);
        return cloud;
    }

    /// <summary>Indoors, numbers are on lamps that hang from the ceiling.</summary>
    private static Node Lamp(Node stage, int number, Vector2 at)
    {
        var lamp = stage.Picture(s_lamp, at, LampHeight, order: 40).Node;
        lamp.Name = $"lamp {number}";
        lamp.Area(new(LampHeight));
        lamp.Picture(s_cord, new(0, ((LampHeight + CordLength) / 2) - 16), CordLength, order: 39);
        lamp.Words($"{number}", new(0, 0), 120, Colors.Ink, order: 41);
        return lamp;
    }

    /// <summary>Of paper, and round.</summary>
    private static readonly Picture s_lamp = Picture.Draw("paper lamp", 260, 250, static p =>
    {
        foreach (var y in new[] { -112, 112 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(76, 20)), 8), Colors.Wood);
        p.Fill(Shape.Ellipse(Rect.Around(default, new(254, 220))), Color.Rgb(0xF2C766));
        p.Fill(Shape.Ellipse(Rect.Around(default, new(240, 206))), Color.Rgb(0xFFF3CF));
        foreach (var y in new[] { -70, 70 })
            p.Stroke(Shape.Draw(o => o.Move(-92, y).Curve(0, y * 1.2f, 92, y)), Color.Rgb(0xF2D891), 5);
    });

    private static readonly Picture s_cord = Picture.Draw("cord of a lamp", 10, CordLength, static p => p.Fill(Shape.Box(Rect.Around(default, new(8, CordLength))), Colors.Wood));

    private static readonly Picture s_shine = Picture.Draw("shine of a jar", 400, 440, static p =>
    {
        foreach (var (size, strength) in new[] { (190f, 0.22f), (150, 0.3f), (110, 0.4f) })
            p.Fill(Shape.Circle(size), Color.Rgb(0xFFF0A0).WithAlpha(strength));
    });
}
