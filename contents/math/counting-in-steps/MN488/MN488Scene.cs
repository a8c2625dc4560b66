namespace Tovana.Contents.Math.MN488;

/// <summary>Machines that make nine jellies each, and who would like some.</summary>
public sealed class MN488Scene : GroupsScene
{
    private const float BeltY = -400, MachineHeight = 400, TrayBelow = 154;

    private static readonly Color[] s_jellies = [Color.Rgb(0xF25C7A), Color.Rgb(0x58B947), Color.Rgb(0xF7A531), Color.Rgb(0x8E6BE0), Color.Rgb(0x3FA9DB)];

    protected override int Size => 9;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xE6D2F5));
        scene.Stage<BeltStage>(stage =>
        {
            Fill(stage, 2, new(0, 290), Colors.Purple, MN488_SoundKey.kr_mn488_na7_04, MN488_SoundKey.kr_mn488_na7_01, MN488_SoundKey.kr_mn488_na7_02, MN488_SoundKey.kr_mn488_na7_03);
            Factory(stage, Daytime.Day, s_jellies[0], 620, 92);
        });
        scene.Stage<BeltStage>(stage =>
        {
            Fill(stage, 3, new(-230, 290), Colors.Green, MN488_SoundKey.kr_mn488_na7_05, MN488_SoundKey.kr_mn488_na7_02_01);
            Factory(stage, Daytime.Evening, s_jellies[1], 450, 78);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 4, new(-560, 290), Colors.Purple, MN488_SoundKey.kr_mn488_na7_08, MN488_SoundKey.kr_mn488_na7_06, MN488_SoundKey.kr_mn488_na7_07);
            Load(stage, Backdrops.AmusementPark.In(Season.Autumn), Guests.Get("witch"), 72, Stall, hat: 80);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 5, new(-560, 290), Colors.Blue, MN488_SoundKey.kr_mn488_na7_09, MN488_SoundKey.kr_mn488_na7_06_02, MN488_SoundKey.kr_mn488_na7_07_02);
            Load(stage, Backdrops.Space, Guests.Get("alien"), 58, Rocket);
        });
    }

    private static void Factory(BeltStage stage, Daytime time, Color color, float apart, float height)
    {
        Backdrops.FairyLand.At(time).AddTo(stage.Node);
        stage.belt = stage.Node.Belt(new(0, BeltY), 2500, Colors.Purple, order: 5);
        stage.groups = [.. Arrange.Row(stage.answer, apart).Select(at => Machine(stage, color, at, height))];
        stage.load = [.. stage.groups.Select(static machine => machine.things.Node)];
        stage.bundleLine = TensBoard.Add(stage.Node, x: 60);
    }

    private static MN488_JellyMachine Machine(BeltStage stage, Color color, Vector2 at, float height)
    {
        var machine = new Node("jelly machine", stage.Node) { LocalPosition = new(at + new Vector2(0, 40), 0) };
        var body = machine.Picture(Things.CapsuleMachine(color), default, MachineHeight, order: 30).Node;
        body.Name = "jelly machine";
        var tray = stage.belt.Node.Bundle(Jelly(color), 9, at + new Vector2(0, Belt.Top + (height * 1.13f)), height, Colors.Yellow, order: 32);
        // Whoever touches the empty tray below it wants jellies, too.
        body.Area(new(tray.Size.X, MachineHeight + TrayBelow), new(0, -TrayBelow / 2));
        return machine.Add<MN488_JellyMachine>(own => (own.things, own.cover, own.mouth) = (tray, body, new(0, -150, 0)));
    }

    private void Load(CarryGroupsStage stage, Backdrop place, SkeletonData friend, float height, Func<Vector2, Vector2[], Picture> draw, float hat = 0)
    {
        place.AddTo(stage.Node);
        stage.showCase = ShowCase(stage, 2, height, new(-60, -215), draw);
        stage.pieces = Supply(stage.Node, [.. Arrange.Row(2, 500).Select(static at => at + new Vector2(-60, -400))], height,
            [.. Enumerable.Range(0, stage.answer).Select(static i => (Jelly(s_jellies[i]), Colors.Yellow))]);
        Order(stage, friend, new(600, -270), 400 - hat, stage.answer * Size, Some([.. s_jellies.Select(Jelly)]), hat);
        stage.bundleLine = TensBoard.Add(stage.Node, x: -90);
    }

    private static Picture Jelly(Color color) => Picture.Draw($"jelly {color}", 120, 110, p =>
    {
        var body = Shape.Draw(static o => o.Move(-52, -48).Curve(-56, -10, -36, 20).Curve(-20, 52, 0, 50).Curve(20, 52, 36, 20).Curve(56, -10, 52, -48).Curve(0, -58, -52, -48).Close());
        p.Fill(body, color);
        p.Fill(Shape.Ellipse(new(-26, 18, 22, 22)), Color.White.WithAlpha(0.65f));
        foreach (var x in new[] { -16, 16 })
            p.Fill(Shape.Circle(new(x, -8), 6), Colors.Ink);
        p.Stroke(Shape.Draw(static o => o.Move(-10, -22).Curve(0, -32, 10, -22)), Colors.Ink, 5);
    });

    private static Picture Stall(Vector2 size, Vector2[] places) => Picture.Draw($"stall {size}", size.X + 40, size.Y + 90, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 24), Color.Rgb(0x6B4BA0));
        foreach (var place in places)
            p.Fill(Shape.Box(Rect.Around(place, Field(size, places) - new Vector2(14)), 24), Color.Rgb(0xE9DDF8));
        var (width, top) = ((size.X + 40) / 9, size.Y / 2);
        for (var i = 0; i < 9; i++)
            p.Fill(Shape.Box(Rect.Around(new((i - 4) * width, top + 10), new(width, 66)), 16), i % 2 == 0 ? Color.Rgb(0xF39A35) : Color.White);
    });

    private static Picture Rocket(Vector2 size, Vector2[] places) => Picture.Draw($"jelly rocket {size}", size.X + 240, size.Y + 130, p =>
    {
        var (left, right, top) = (-size.X / 2, size.X / 2, size.Y / 2);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Polygon(new(left + 130, side * (top - 20)), new(left - 60, side * (top + 62)), new(left - 20, side * (top - 60))), Color.Rgb(0xE8503A));
        p.Fill(Shape.Polygon(new(left, 70), new(left - 110, 0), new(left, -70)), Color.Rgb(0xFFB42E));
        p.Fill(Shape.Draw(o => o.Move(right - 30, top).Curve(right + 64, top * 0.6f, right + 68, 0).Curve(right + 64, -top * 0.6f, right - 30, -top).Close()), Color.Rgb(0xE8503A));
        p.Fill(Shape.Box(Rect.Around(default, size), 40), Color.Rgb(0xF1F3F8));
        foreach (var place in places)
            p.Fill(Shape.Box(Rect.Around(place, Field(size, places) - new Vector2(14)), 26), Color.Rgb(0xBFD3EE));
    });
}
