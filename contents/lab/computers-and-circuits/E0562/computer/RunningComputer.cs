namespace Tovana.Contents.Exp.E0562;

/// <summary>Shows the parts at work, and what comes of it.</summary>
internal static class RunningComputer
{
    private const int Order = 10, ButtonOrder = 60;
    private const float Ground = -370;

    private static readonly Vector2 s_button = new(620, -430);

    public static void Think(E0562_Interactive2_CPU stage)
    {
        Backdrops.InsideAComputer.AddTo(stage.Node);
        stage.processor = stage.Node.Figure(ComputerParts.Processor.Make(), new(0, Ground), 1.7f, Order);
        stage.numbers = stage.Node.Effect(Particles.Stars with { Looks = [.. Enumerable.Range(1, 5).Select(static number => Things.Tile($"{number}", Colors.Purple))], Colors = [Color.White] }, order: Order - 2);
        stage.numbers.Node.LocalPosition = new(0, 0, 0);
        stage.telling = TellingThings.Add(stage.Node, s_button, ButtonOrder, enough: 1, stage.processor.Node);
    }

    public static void Remember(E0562_Interactive2_RAM stage)
    {
        Backdrops.InsideAComputer.AddTo(stage.Node);
        (stage.movePos, stage.shown) = (new(-420, Ground), new(-420, 60));
        stage.processor = stage.Node.Figure(ComputerParts.Processor.Make(), new(-620, Ground), 1.2f, Order);
        stage.memory = stage.Node.Figure(ComputerParts.Memory.Make(), new(250, Ground), 1.35f, Order);
        // All that it has in mind.
        stage.Node.Picture(Things.ThoughtBubble(760, 230, tail: -0.1f), new(250, 85), order: Order - 2);
        var kept = Arrange.Row(4, 170);
        stage.pictures = [.. Game.Current.Random.Shuffle(["cat-face", "sunflower", "automobile", "rainbow"]).Zip(kept, (name, at) =>
        {
            var picture = stage.Node.Picture(Pictures.Get(name).OnCard(Colors.Orange, 150, 150), stage.shown, order: Order + 5).Node;
            picture.IsSwitchedOn = false;
            return (picture, at + new Vector2(250, 105));
        })];
        stage.telling = TellingThings.Add(stage.Node, s_button, ButtonOrder, enough: 1, stage.memory.Node, stage.processor.Node);
    }

    public static void Paint(E0562_Interactive2_GPU stage)
    {
        Backdrops.InsideAComputer.AddTo(stage.Node);
        stage.processor = stage.Node.Figure(ComputerParts.Processor.Make(), new(-520, Ground), 1.1f, Order);
        stage.graphicsCard = stage.Node.Figure(ComputerParts.GraphicsCard.Make(), new(385, Ground), 1.15f, Order);
        stage.Node.Picture(Things.Board(470, 360), new(-120, 100), order: Order - 3).OnPosts();
        stage.paintings = [.. Game.Current.Random.Shuffle([("cat", E0562_SoundKey.AskCat), ("rainbow", E0562_SoundKey.AskRainbow), ("rocket", E0562_SoundKey.AskRocket)])
            .Select(one => (SideFill.Add(stage.Node, Pictures.Get(one.Item1), new(-120, 100), 270, Order), one.Item2))];
        stage.telling = TellingThings.Add(stage.Node, s_button, ButtonOrder, enough: 1, stage.graphicsCard.Node, stage.processor.Node);
    }

    public static void Play(E0562_Interactive2_Sound stage)
    {
        Backdrops.Nursery.AddTo(stage.Node);
        var friends = new[] { (Cast.Vezez, -570f), (Cast.Zerodavi, 570f) }.Select(friend => stage.Node.Figure(friend.Item1, new(friend.Item2, -300), 1.25f, order: 2)).ToArray();
        stage.Node.AddTabletop(Colors.Wood.Lighter(0.15f), order: 5);
        var laptop = Laptop.Add(stage.Node, new(0, -110), Order, 0.78f);
        stage.screen = laptop.Screen;
        laptop.Screen.Picture(LaptopPictures.Wallpaper(Colors.Purple), default, order: Order + 1);
        var shown = new[] { (Cast.Bimo, -200f), (Cast.Dozo, 200f) }.Select(friend => laptop.Screen.Figure(friend.Item1, new(friend.Item2, -190), order: Order + 2, height: 270)).ToArray();
        stage.dancers = [.. friends, .. shown];
        stage.speakers = [.. new[] { -540, 540 }.Select(x => stage.Node.Picture(s_speaker, new(x, -230), 300, Order).Node)];
        stage.play = laptop.Screen.Picture(Things.Button(Symbol.Play, Colors.Green, 170), default, order: Order + 4).Node;
        stage.notes = stage.Node.Effect(Particles.Notes, order: ButtonOrder);
        stage.output = WordBubble.Add(stage.Node, GlobalStringKeyDefine.E0562_5, new(0, 365), ButtonOrder);
        stage.telling = TellingThings.Add(stage.Node, s_button, ButtonOrder, enough: 1, stage.play);
    }

    private static readonly Picture s_speaker = Picture.Draw("speaker of a computer", 200, 310, static p =>
    {
        p.Solid(Craft.Box(0, 0, 180, 300, 30), Color.Rgb(0x4B4A78), 12);
        foreach (var (y, radius) in new[] { (72f, 42f), (-58, 66) })
        {
            p.Fill(Shape.Circle(new(0, y), radius), Color.Rgb(0xB9C6DC));
            p.Fill(Shape.Circle(new(0, y), radius - 10), Color.Rgb(0x2F2D50));
            p.Fill(Shape.Circle(new(0, y), radius * 0.36f), Colors.Orange);
        }
    });
}
