namespace Tovana.Contents.Math.MN486;

/// <summary>Presents with eight toys each, and a sleigh that takes toys to the children.</summary>
public sealed class MN486Scene : GroupsScene
{
    private static readonly string[] s_toys = ["yo-yo", "locomotive", "teddy-bear", "soccer-ball", "kite", "robot"];
    private static readonly Color[] s_papers = [Colors.Red, Colors.Green, Colors.Purple];

    protected override int Size => 8;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xD6E6F5));
        scene.Stage<TapGroupsStage>(stage =>
        {
            Fill(stage, 2, new(0, 290), Colors.Red, MN486_SoundKey.kr_mn486_na7_04, MN486_SoundKey.kr_mn486_na7_01, MN486_SoundKey.kr_mn486_na7_02, MN486_SoundKey.kr_mn486_na7_03);
            Presents(stage, Backdrops.Room.At(Daytime.Evening), "robot", 560, 108);
        });
        scene.Stage<TapGroupsStage>(stage =>
        {
            Fill(stage, 3, new(0, 290), Colors.Green, MN486_SoundKey.kr_mn486_na7_05, MN486_SoundKey.kr_mn486_na7_02_01);
            Presents(stage, Backdrops.ToyRoom, "teddy-bear", 420, 90);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 4, new(-560, 290), Colors.Red, MN486_SoundKey.kr_mn486_na7_08, MN486_SoundKey.kr_mn486_na7_06, MN486_SoundKey.kr_mn486_na7_07);
            Sleigh(stage, Backdrops.SnowField, Guests.Get("snowman"), 78);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 6, new(-560, 290), Colors.Green, MN486_SoundKey.kr_mn486_na7_09, MN486_SoundKey.kr_mn486_na7_06_02, MN486_SoundKey.kr_mn486_na7_07);
            Sleigh(stage, Backdrops.Street.In(Season.Winter).At(Daytime.Night), Animals.Get("reindeer"), 66);
        });
    }

    private static void Presents(TapGroupsStage stage, Backdrop room, string toy, float apart, float height)
    {
        room.AddTo(stage.Node);
        stage.groups = [.. Arrange.Row(stage.answer, apart).Select((at, i) => Present(stage.Node, toy, at + new Vector2(0, -210), s_papers[i], height))];
        stage.bundleLine = TensBoard.Add(stage.Node, x: 60);
    }

    private static HiddenGroup Present(Node stage, string toy, Vector2 at, Color paper, float height)
    {
        var present = new Node("present", stage) { LocalPosition = new(at, 0) };
        var toys = present.Bundle(Pictures.Get(toy), 8, default, height, paper, order: 20);
        var gift = present.Picture(Things.Gift(paper), new(0, 30), 370, order: 30).Node;
        gift.Name = "present";
        gift.Area(new(330, 340));
        return present.Add<HiddenGroup>(own => (own.things, own.cover) = (toys, gift));
    }

    private void Sleigh(CarryGroupsStage stage, Backdrop place, SkeletonData friend, float height)
    {
        place.AddTo(stage.Node);
        stage.showCase = ShowCase(stage, 2, height, new(-50, -215), Sleigh);
        stage.pieces = Supply(stage.Node, [.. Arrange.Row(3, 400).Select(static at => at + new Vector2(-50, -410))], height,
            [.. Enumerable.Range(0, stage.answer).Select(static i => (Pictures.Get(s_toys[i]), s_papers[i % s_papers.Length]))]);
        Order(stage, friend, new(600, -270), 400, stage.answer * Size, Some([.. s_toys.Select(Pictures.Get)]));
        stage.bundleLine = TensBoard.Add(stage.Node, x: -90);
    }

    /// <summary>Its runners reach beyond the box in which the toys lie.</summary>
    private static Picture Sleigh(Vector2 size, Vector2[] places) => Picture.Draw($"sleigh {size}", size.X + 110, size.Y + 90, p =>
    {
        var (left, right, bottom) = (-size.X / 2, size.X / 2, -size.Y / 2);
        p.Stroke(Shape.Draw(o => o.Move(left, bottom - 26).Line(right - 10, bottom - 26).Curve(right + 42, bottom - 26, right + 42, bottom + 34)), Color.Rgb(0xF2B733), 16);
        foreach (var x in new[] { left + 90, right - 90 })
            p.Fill(Shape.Box(Rect.Around(new(x, bottom - 12), new(18, 36))), Color.Rgb(0xD9962A));
        p.Fill(Shape.Box(Rect.Around(default, size), 44), Color.Rgb(0xC93A3F));
        p.Fill(Shape.Box(Rect.Around(new(0, 8), size - new Vector2(0, 16)), 44), Color.Rgb(0xE8575A));
        foreach (var place in places)
            p.Fill(Shape.Box(Rect.Around(place, Field(size, places) - new Vector2(16)), 30), Color.Rgb(0xF9C9BE));
    });
}
