namespace Tovana.Contents.Math.MN484;

/// <summary>A cow sells milk, always seven bottles together.</summary>
public sealed class MN484Scene : GroupsScene
{
    private const float BeltY = -400;

    /// <summary>Milk, strawberry, chocolate, banana, blueberry, mint.</summary>
    private static readonly Color[] s_flavours = [Color.Rgb(0xFFFFFF), Color.Rgb(0xFF9DB8), Color.Rgb(0xA9744F), Color.Rgb(0xFFDF70), Color.Rgb(0x9DA2F2), Color.Rgb(0x9FE0B8)];

    protected override int Size => 7;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xCDE7F7));
        scene.Stage<BeltStage>(stage =>
        {
            Fill(stage, 2, new(0, 290), Colors.Blue, MN484_SoundKey.kr_mn484_na7_04, MN484_SoundKey.kr_mn484_na7_01, MN484_SoundKey.kr_mn484_na7_02, MN484_SoundKey.kr_mn484_na7_03);
            Shop(stage, 2, 450, s_flavours[0]);
        });
        scene.Stage<BeltStage>(stage =>
        {
            Fill(stage, 3, new(0, 290), Colors.Pink, MN484_SoundKey.kr_mn484_na7_05, MN484_SoundKey.kr_mn484_na7_02_01);
            Shop(stage, 3, 375, s_flavours[1]);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 4, new(-560, 270), Colors.Blue, MN484_SoundKey.kr_mn484_na7_08, MN484_SoundKey.kr_mn484_na7_06, MN484_SoundKey.kr_mn484_na7_07);
            Backdrops.SnowField.AddTo(stage.Node);
            stage.showCase = ShowCase(stage, 2, 92, new(0, -240), IceBox);
            Crates(stage, Animals.Get("penguin"), 92, feet: -270);
        });
        scene.Stage<CarryGroupsStage>(stage =>
        {
            Fill(stage, 6, new(-560, 270), Colors.Pink, MN484_SoundKey.kr_mn484_na7_09, MN484_SoundKey.kr_mn484_na7_06_02, MN484_SoundKey.kr_mn484_na7_07_02);
            Backdrops.RailwayStation.In(Season.Autumn).AddTo(stage.Node);
            stage.showCase = ShowCase(stage, 2, 80, new(-120, -210), Wagon, wheels: Colors.Blue);
            Crates(stage, Cast.Dodu, 80, feet: -350);
        });
    }

    private static void Shop(BeltStage stage, int baskets, float apart, Color flavour)
    {
        Backdrops.Shop.AddTo(stage.Node);
        var cow = Guests.Get("cow");
        stage.friend = stage.Node.Figure(cow, new(-620, -310), height: 460, order: 2);
        stage.belt = stage.Node.Belt(new(0, BeltY), 2500, order: 5);
        stage.groups = [.. Arrange.Row(baskets, apart).Select(at => Basket(stage.belt.Node, flavour, at + new Vector2(0, Belt.Top + 125)))];
        stage.load = [.. stage.groups.Select(static basket => basket.Node)];
        stage.bundleLine = TensBoard.Add(stage.Node, x: 60);
    }

    private static MN484_ShoppingBasket Basket(Node belt, Color flavour, Vector2 at)
    {
        var basket = new Node("basket", belt) { LocalPosition = new(at, 0) };
        var back = basket.Picture(Things.Basket(Colors.Wood, Depth.Back), default, 290, order: 10).Node;
        var bottles = basket.Bundle(Things.MilkBottle(flavour), 7, default, 118, Colors.Blue, order: 12);
        var front = basket.Picture(Things.Basket(Colors.Wood, Depth.Front), default, 290, order: 20).Node;
        front.Name = "basket";
        front.Area(new(330, 290));
        return basket.Add<MN484_ShoppingBasket>(own => (own.things, own.cover, own.back) = (bottles, front, back));
    }

    private void Crates(CarryGroupsStage stage, SkeletonData customer, float height, float feet)
    {
        stage.pieces = Supply(stage.Node, [.. Arrange.Row(3, 400).Select(static at => at + new Vector2(-60, -385))], height,
            [.. Enumerable.Range(0, stage.answer).Select(static i => (Things.MilkBottle(s_flavours[i]), Colors.Blue))]);
        Order(stage, customer, new(600, feet), 400, stage.answer * Size, Some([.. s_flavours.Select(static flavour => Things.MilkBottle(flavour))]));
        stage.bundleLine = TensBoard.Add(stage.Node, x: -90);
    }

    private static Picture IceBox(Vector2 size, Vector2[] places) => Picture.Draw($"ice box {size}", size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 44), Color.Rgb(0x7FB9E6));
        for (var y = (size.Y / 2) - 60; y > -size.Y / 2; y -= 84)
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(size.X, 8))), Color.Rgb(0xBFE0F7));
        foreach (var place in places)
            p.Fill(Shape.Box(Rect.Around(place, Field(size, places) - new Vector2(18)), 30), Color.Rgb(0xE9F7FF));
        p.Fill(Shape.Box(Rect.Around(new(0, (size.Y / 2) - 12), new(size.X, 24)), 12), Color.White);
    });

    private static Picture Wagon(Vector2 size, Vector2[] places) => Picture.Draw($"milk wagon {size}", size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 30), Color.Rgb(0xB8433A));
        p.Fill(Shape.Box(Rect.Around(new(0, 6), size - new Vector2(34, 40)), 20), Color.Rgb(0xF7D9C4));
        foreach (var place in places)
            p.Stroke(Shape.Box(Rect.Around(place, Field(size, places) - new Vector2(18)), 24), Color.Rgb(0xE3A98F), 6);
    });
}
