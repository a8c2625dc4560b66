namespace Tovana.Contents.Math.MN482;

/// <summary>Hens that sit on six eggs each, and carts that are filled with them.</summary>
public sealed class MN482Scene : GroupsScene
{
    private static readonly Color[] s_cloths = [Colors.Yellow, Colors.Green, Colors.Blue, Colors.Pink];

    protected override int Size => 6;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF6E3A1));
        scene.Stage<TapGroupsStage>(stage =>
        {
            Fill(stage, 2, new(0, 290), Colors.Orange, MN482_SoundKey.kr_mn482_na7_04, MN482_SoundKey.kr_mn482_na7_01, MN482_SoundKey.kr_mn482_na7_02, MN482_SoundKey.kr_mn482_na7_03);
            Backdrops.FarmYard.In(Season.Spring).AddTo(stage.Node);
            stage.call = MN482_SoundKey.c0463_08_chicken;
            stage.groups = [.. Arrange.Row(2, 560).Select(at => Hen(stage.Node, at, 110))];
        });
        scene.Stage<TapGroupsStage>(stage =>
        {
            Fill(stage, 3, new(0, 290), Colors.Green, MN482_SoundKey.kr_mn482_na7_05, MN482_SoundKey.kr_mn482_na7_02_01);
            Backdrops.Orchard.In(Season.Autumn).AddTo(stage.Node);
            stage.call = MN482_SoundKey.c0463_08_chicken;
            stage.groups = [.. Arrange.Row(3, 440).Select(at => Hen(stage.Node, at, 95))];
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 4, new(-560, 250), Colors.Orange, MN482_SoundKey.kr_mn482_na7_08, MN482_SoundKey.kr_mn482_na7_06, MN482_SoundKey.kr_mn482_na7_07);
            Backdrops.Kitchen.AddTo(stage.Node);
            EggCart(stage, Guests.Get("grandmother"), 80);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 8, new(-560, 250), Colors.Green, MN482_SoundKey.kr_mn482_na7_09, MN482_SoundKey.kr_mn482_na7_06_02, MN482_SoundKey.kr_mn482_na7_07);
            Backdrops.Castle.AddTo(stage.Node);
            EggCart(stage, Guests.Get("princess"), 66);
        });
    }

    private static MN482_Chicken Hen(Node stage, Vector2 at, float height)
    {
        var nest = new Node("nest", stage) { LocalPosition = new(at + new Vector2(0, -270), 0) };
        var eggs = nest.Bundle(Pictures.Get("egg"), 6, default, height, Color.Rgb(0xD9A441), order: 20);
        nest.Picture(Nest(eggs.Size), new(0, -20), eggs.Size.Y + 90, order: 10);
        var bird = Animals.Get("chicken");
        var hen = nest.Figure(bird, new(0, -50), height: 300, order: 30);
        // Whoever touches the nest wants to see the eggs, too.
        var below = (eggs.Size.Y / 2) - 20;
        hen.Node.Area(new(eggs.Size.X + 60, 300 + below), new(0, (300 - below) / 2));
        return nest.Add<MN482_Chicken>(own => (own.things, own.cover, own.hen, own.ground) = (eggs, hen.Node, hen, new(0, eggs.Size.Y / 2)));
    }

    private void EggCart(CarryGroupsStage stage, SkeletonData cook, float height)
    {
        stage.showCase = ShowCase(stage, 2, height, new(-40, -215), Cart, wheels: Colors.Orange);
        stage.refillsTogether = true;
        stage.pieces = Supply(stage.Node, [.. Arrange.Row(4, 270).Select(static at => at + new Vector2(0, -380))], height,
            [.. Enumerable.Range(0, stage.answer).Select(static i => (Pictures.Get("egg"), s_cloths[i % s_cloths.Length]))]);
        Order(stage, cook, new(600, -260), 400, stage.answer * Size, Pictures.Get("egg"));
    }

    private static Picture Nest(Vector2 size) => Picture.Draw($"nest {size}", size.X + 130, size.Y + 90, p =>
    {
        var straw = new[] { Color.Rgb(0xB9822F), Color.Rgb(0xE0B04E), Color.Rgb(0xCB9638) };
        p.Fill(Shape.Ellipse(new(-(size.X / 2) - 50, -(size.Y / 2) - 30, size.X + 100, size.Y + 60)), straw[0]);
        for (var i = 0; i < 72; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 72);
            var from = new Vector2(cos * ((size.X / 2) + 20), sin * ((size.Y / 2) + 8));
            var way = new Vector2(-sin, cos) * 52 + new Vector2(cos, sin) * (i % 4 * 9);
            p.Stroke(Shape.Draw(o => o.Move((from - way).X, (from - way).Y).Line((from + way).X, (from + way).Y)), straw[i % 3], 9);
        }
    });

    private static Picture Cart(Vector2 size, Vector2[] places) => Picture.Draw($"egg cart {size}", size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 44), Color.Rgb(0x8C7B9E));
        p.Fill(Shape.Box(Rect.Around(new(0, 9), size - new Vector2(0, 18)), 44), Color.Rgb(0xB7A6C9));
        foreach (var place in places)
            p.Fill(Shape.Box(Rect.Around(place, Field(size, places) - new Vector2(14)), 34), Color.Rgb(0x9685AB));
    });
}
