namespace Tovana.Contents.Math.MN480;

/// <summary>A baker's cakes, always four together: first in boxes, then on trays for the glass case.</summary>
public sealed class MN480Scene : GroupsScene
{
    private const float CounterY = -440, CounterTop = -335, TraysX = -530;

    private static readonly string[] s_cakes = ["cupcake", "doughnut", "shortcake", "croissant", "custard", "cookie", "waffle", "pretzel"];
    private static readonly Color[] s_trays = [Colors.Pink, Colors.Blue, Colors.Yellow, Colors.Green];

    protected override int Size => 4;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xFBD3C2));
        scene.Stage<TapGroupsStage>(stage =>
        {
            Fill(stage, 2, new(0, 280), Colors.Pink, MN480_SoundKey.kr_mn480_na7_04, MN480_SoundKey.kr_mn480_na7_01, MN480_SoundKey.kr_mn480_na7_02, MN480_SoundKey.kr_mn480_na7_03);
            Counter(stage, Cast.Vovev);
            stage.groups = [.. Arrange.Row(2, 470).Select(at => Box(stage.Node, "cupcake", at, Colors.Pink, 150))];
        });
        scene.Stage<TapGroupsStage>(stage =>
        {
            Fill(stage, 3, new(0, 280), Colors.Blue, MN480_SoundKey.kr_mn480_na7_05, MN480_SoundKey.kr_mn480_na7_02_01);
            Counter(stage, Cast.Ziri);
            stage.groups = [.. Arrange.Row(3, 318).Select(at => Box(stage.Node, "doughnut", at, Colors.Blue, 120))];
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 4, new(50, 295), Colors.Pink, MN480_SoundKey.kr_mn480_na7_08, MN480_SoundKey.kr_mn480_na7_06, MN480_SoundKey.kr_mn480_na7_07);
            Case(stage, Cast.Bimo, 2, 90);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 8, new(50, 230), Colors.Blue, MN480_SoundKey.kr_mn480_na7_09, MN480_SoundKey.kr_mn480_na7_06_02, MN480_SoundKey.kr_mn480_na7_07);
            Case(stage, Cast.Rudov, 4, 74);
        });
    }

    private static void Counter(GroupStage stage, SkeletonData guest)
    {
        Backdrops.Cafe.AddTo(stage.Node);
        stage.Node.Figure(Guests.Get("shopkeeper"), new(-610, CounterY), 0.9f, order: 4);
        stage.friend = stage.Node.Figure(guest, new(615, CounterY), 0.9f, order: 4);
        stage.Node.AddTabletop(s_counter, order: 8, CounterY + 110, ShapePattern.Stripes);
    }

    private static HiddenGroup Box(Node stage, string cake, Vector2 at, Color color, float height)
    {
        var box = new Node("box", stage) { LocalPosition = new(at + new Vector2(0, CounterTop + (height * 1.15f)), 0) };
        var things = box.Bundle(Pictures.Get(cake), 4, default, height, color, order: 20);
        var lid = box.Picture(Lid(things.Size + new Vector2(20), color), default, things.Size.Y + 20, order: 30).Node;
        lid.Name = "box";
        lid.Area(things.Size);
        lid.Picture(Pictures.Get(cake), new(height * 0.28f, -6), height * 0.58f, order: 31);
        lid.Words("4", new(-height * 0.32f, -4), height * 0.66f, Colors.Ink, order: 31);
        return box.Add<HiddenGroup>(group => (group.things, group.cover) = (things, lid));
    }

    /// <summary>The glass case on the counter, the trays beside it, and who has ordered.</summary>
    private void Case(CarryGroupsStage stage, SkeletonData guest, int columns, float height)
    {
        Backdrops.Cafe.At(columns > 2 ? Daytime.Evening : Daytime.Day).AddTo(stage.Node);
        stage.showCase = ShowCase(stage, 2, height, new(50, CounterTop), Cabinet);
        stage.Node.AddTabletop(s_counter, order: 40, CounterY + 110, ShapePattern.Stripes);
        var shelf = Things.Shelf(300);
        stage.Node.Picture(shelf, new(TraysX, 10), order: 40);
        stage.pieces = Supply(stage.Node, [new(TraysX, 45 + (height * 1.12f)), new(TraysX, CounterTop + (height * 1.12f))], height,
            [.. Enumerable.Range(0, columns * 2).Select(i => (Pictures.Get(s_cakes[i]), s_trays[i % s_trays.Length]))]);
        Order(stage, guest, new(610, CounterY), 400, columns * 8, Some([.. s_cakes.Select(Pictures.Get)]));
    }

    private static readonly Color s_counter = Color.Rgb(0xF2B4A8);

    private static Picture Lid(Vector2 size, Color color) => Picture.Draw($"cake box {size} {color}", size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 34), color.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 7), size - new Vector2(0, 14)), 34), color.Lighter(0.55f));
        p.Fill(Shape.Box(Rect.Around(new(0, 7), new(size.X, 44))), color);
        p.Fill(Shape.Box(Rect.Around(new(0, -6), size * new Vector2(0.72f, 0.44f)), 40), Color.White);
    });

    private static Picture Cabinet(Vector2 size, Vector2[] places) => Picture.Draw($"glass case {size}", size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 40), Color.Rgb(0xB5703F));
        p.Fill(Shape.Box(Rect.Around(default, size - new Vector2(36)), 26), Color.Rgb(0xE6F6FB));
        foreach (var y in new[] { (-size.Y / 2) + CaseMargin, 0 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(size.X - 36, 16))), Color.Rgb(0xD99A63));
    });
}
