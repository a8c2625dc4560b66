namespace Tovana.Contents.Math.MO428;

/// <summary>Six houses. Behind their windows friends wait for a neighbour with whom they make the number on the roof.</summary>
public sealed class MO428Scene : Lecture
{
    private const int Columns = 3;
    private const float Size = 0.5f, Apart = 385, Rows = 305, WindowsY = -120;

    private static readonly SkeletonData[] s_friends = [Cast.Vezo, Cast.Dozo, Cast.Bimo, Cast.Vovev, Cast.Zerodavi, Cast.Vezez, Cast.Komi, Cast.Dodu, Cast.Veziz];

    private static readonly (Backdrop Where, Season Season, Color Wall, Color Roof, int Answer, int[] Numbers, string Task)[] s_houses =
    [
        (Backdrops.Garden, Season.Summer, Color.Rgb(0xFFE6B8), Color.Rgb(0xE8705C), 3, [1, 2, 1, 1, 2, 2], MO428_SoundKey.kr_mo428_na2_03),
        (Backdrops.Beach, Season.Summer, Color.Rgb(0xCDEBF5), Color.Rgb(0x4F8FC9), 3, [1, 1, 1, 2, 2, 2], MO428_SoundKey.SecondHouse),
        (Backdrops.Meadow.In(Season.Autumn), Season.Autumn, Color.Rgb(0xF7D2C4), Color.Rgb(0x9A5B4A), 4, [1, 1, 3, 3, 2, 2], MO428_SoundKey.kr_mo428_na2_04),
        (Backdrops.Street.At(Daytime.Evening), Season.Summer, Color.Rgb(0xD8CDF2), Color.Rgb(0x6D5BA6), 4, [1, 3, 3, 2, 2, 1], MO428_SoundKey.SecondFour),
        (Backdrops.Mountainside, Season.Summer, Color.Rgb(0xDDF0C8), Color.Rgb(0x5B9A58), 5, [4, 1, 3, 3, 2, 2], MO428_SoundKey.kr_mo428_na2_05),
        (Backdrops.SnowField, Season.Winter, Color.Rgb(0xF3D9A6), Color.Rgb(0xC0504A), 5, [1, 4, 4, 2, 3, 1], MO428_SoundKey.SecondFive),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7C6A3));
        foreach (var (round, house) in s_houses.Index())
            scene.Stage<MO428_Stage>(stage =>
            {
                house.Where.AddTo(stage.Node);
                var front = House(house.Wall, house.Roof);
                stage.Node.Picture(front, new(0, -540 + (front.Size.Y / 2)), order: 5);
                (stage.answer, stage.task) = (house.Answer, house.Task);
                // The hand shows the first pair of the first house. In the others the pairs may lie the other way round.
                int[] numbers = round > 0 && Game.Current.Random.Chance(0.5f) ? [.. Enumerable.Reverse(house.Numbers)] : house.Numbers;
                stage.upNumber = stage.Node.NumberSign(house.Answer, new(0, 335), size: 190, order: 30).Node;
                stage.clickThings = [.. Arrange.Rows(numbers.Length, 2, new(Apart, Rows)).Select((at, i) =>
                    Window(stage.Node, numbers[i], i, at + new Vector2(0, WindowsY), s_friends[(i + (round * 2)) % s_friends.Length], house.Roof, house.Season))];
            });
    }

    private static MO428_Item Window(Node stage, int number, int index, Vector2 at, SkeletonData friend, Color color, Season season)
    {
        var place = new Node($"window {index + 1} with {number}", stage) { LocalPosition = new(at, 0) };
        var shine = place.Picture(OpeningWindow.Shine, default, OpeningWindow.Shine.Size.Y * Size, order: 8).Node;
        place.Picture(OpeningWindow.Inside, default, OpeningWindow.Height * Size, order: 9);
        var character = place.Figure(friend, new(0, -OpeningWindow.Height * Size / 2), height: OpeningWindow.Height * Size * 0.92f, order: 10);
        var window = place.Figure(OpeningWindow.Make(color, season), default, Size, order: 12);
        var label = new Node("number", place);
        label.Picture(Things.Tile($"{number}", size: 120), default, 128, order: 14);
        place.Area(new(OpeningWindow.Width * Size, OpeningWindow.Height * Size));
        return place.Add<MO428_Item>(item =>
        {
            (item.number, item.column, item.row) = (number, index % Columns, index / Columns);
            (item.window, item.character, item.label, item.shine) = (window, character, label, shine);
        });
    }

    private static Picture House(Color wall, Color roof) => Picture.Draw($"house for six {wall} {roof}", 1400, 960, p =>
    {
        p.Fill(Shape.Polygon(new(-690, 190), new(-500, 440), new(500, 440), new(690, 190)), roof);
        for (var y = 240; y < 430; y += 62)
            p.Fill(Craft.Box(0, y, 1140 - ((y - 240) * 1.3f), 8, 4), roof.Darker(0.14f));
        p.Solid(Craft.Box(0, -140, 1230, 680, 10), wall, 14);
        p.Fill(Craft.Box(0, -446, 1280, 68, 10), wall.Darker(0.3f));
        p.Fill(Craft.Box(0, 186, 1400, 26, 13), roof.Darker(0.2f));
    });
}
