namespace Tovana.Contents.Math.MN655;

/// <summary>Four long roads, with signs in steps of ten, fifty and a hundred: in the sun, in the rain, in the fog, and at night.</summary>
public sealed class MN655Scene : Lecture
{
    private const int Gaps = 10, Cards = 4;
    private const float Apart = 330, FirstX = -560, GroundY = -130, SignHeight = 250, CardsY = -400, CardsApart = 270;

    private static readonly Vector2 s_sky = new(0, 150);

    private static readonly Color[] s_colors = [Colors.Red, Colors.Blue, Colors.Green, Colors.Purple];

    private static readonly Road s_meadow = new(Backdrops.Meadow, Color.Rgb(0xE7C994), 100, 10,
        [Cast.Bimo, Cast.Vezo], "tulip", [MN655_SoundKey.kr_mn655_na3_01, MN655_SoundKey.kr_com_bi_16, MN655_SoundKey.kr_com_mn_16]);

    private static readonly Road s_park = new(Backdrops.Park.In(Season.Spring), Color.Rgb(0xDCC39A), 340, 10,
        [Guests.Get("girl"), Guests.Get("boy")], "umbrella", [MN655_SoundKey.Steps, MN655_SoundKey.kr_mn655_fch2_01, MN655_SoundKey.kr_mn655_mch_01]);

    private static readonly Road s_mountains = new(Backdrops.Mountainside.In(Season.Autumn), Color.Rgb(0xC9B190), 200, 50,
        [Guests.Get("child"), Guests.Get("grandfather")], "maple leaf", [MN655_SoundKey.BigSteps, MN655_SoundKey.kr_mn655_fch2_02, MN655_SoundKey.Grandfather]);

    private static readonly Road s_snow = new(Backdrops.SnowField.At(Daytime.Night), Color.Rgb(0xB9A98F), 0, 100,
        [Cast.Komi, Cast.Dodu], "star", [MN655_SoundKey.HugeSteps, MN655_SoundKey.Komi, MN655_SoundKey.Dodu]);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE0C4));
        scene.Stage<MN655_Stage>(static stage =>
        {
            Furnish(stage, s_meadow, MN655_SoundKey.kr_mn655_na3_02);
            (stage.party, stage.partySound) = (stage.Node.Effect(Particles.Confetti, at: s_sky, order: 90), MN655_SoundKey.Cheer);
        });
        scene.Stage<MN655_RainStage>(static stage =>
        {
            Furnish(stage, s_park, MN655_SoundKey.kr_mn655_na3_03);
            stage.rain = new Node("rain", stage.Node);
            // It falls behind all numbers.
            var drops = stage.rain.AddRain();
            (drops.SortingLayer, drops.SortingOrder) = (SortingLayers.Object, 7);
            stage.rainbow = stage.Node.AddRainbow();
            (stage.party, stage.partySound) = (stage.Node.Effect(Particles.Stars, at: s_sky, order: 90), MN655_SoundKey.Rainbow);
        });
        scene.Stage<MN655_FogStage>(static stage =>
        {
            Furnish(stage, s_mountains, MN655_SoundKey.kr_mn655_na3_03);
            stage.fog = Fog(stage.Node);
            (stage.party, stage.partySound) = (stage.Node.Effect(Particles.Leaves with { Rate = 9 }, at: new(0, 540), order: 90), MN655_SoundKey.Leaves);
        });
        scene.Stage<MN655_FogStage>(static stage =>
        {
            Furnish(stage, s_snow, MN655_SoundKey.kr_mn655_na3_03);
            stage.fog = Fog(stage.Node);
            stage.lights = [.. Enumerable.Range(0, Gaps + 1).Select(sign => Lantern.Add(stage.scrollRoot, new(FirstX + (sign * Apart) + 92, GroundY + 86), order: 11))];
            (stage.party, stage.partySound) = (stage.Node.Effect(Particles.Firework, at: s_sky, order: 90), MN655_SoundKey.mn407_05_firecrackerbang);
        });
    }

    /// <summary>The road with its signs and gaps, who walks along it, and four of its numbers.</summary>
    private static void Furnish(MN655_Stage stage, Road road, string task)
    {
        road.Where.AddTo(stage.Node);
        (stage.road, stage.task, stage.calls) = (road.Lines[0], task, road.Lines[1..]);
        stage.surprise = Pictures.Get(road.Surprise);
        stage.Node.Picture(Ground(road.Color), new(0, GroundY - 90), order: 5);
        stage.scrollRoot = new Node("road", stage.Node);
        stage.scrollEnd = -(FirstX + (Gaps * Apart)) + 560;
        // Wherever it is pulled, also by its signs.
        stage.scrollRoot.Area(new(2400 - stage.scrollEnd, 420), new(-stage.scrollEnd / 2, GroundY + 20));
        stage.scrollDrag = stage.scrollRoot.Add<DragEventObject>();
        stage.scrollRoot.Add<HandRest>();
        for (var mark = 0; mark <= Gaps; mark++)
            Sign(stage.scrollRoot, road.First + (mark * road.Step), new(FirstX + (mark * Apart), GroundY));
        stage.resultSlots = [.. Enumerable.Range(0, Gaps).Select(gap => Gap(stage.scrollRoot, road.First + (gap * road.Step), road.Step, FirstX + ((gap + 0.5f) * Apart)))];
        stage.walkers = [.. road.Walkers.Select((walker, i) => stage.Node.Figure(walker, new(-640 + (i * 150), GroundY - 70), 0.5f, order: 12 + i))];    // before the signs, behind the numbers
        stage.slots = [.. Game.Current.Random.Shuffle(Enumerable.Range(0, Gaps)).Take(Cards).Select((gap, i) => Card(stage.Node, road.Draw(gap), s_colors[i], new(-150 + (i * CardsApart) - CardsApart + 40, CardsY)))];
    }

    private static void Sign(Node road, int number, Vector2 at)
    {
        var sign = Things.Sign($"{number}", 250);
        road.Picture(sign, at + new Vector2(0, SignHeight / 2), SignHeight, order: 10);
    }

    private static MN655_ResultSlot Gap(Node road, int from, int step, float x)
    {
        var gap = new Node($"gap after {from}", road) { LocalPosition = new(x, GroundY - 85, 0) };
        var slot = Things.Slot(190, 130);
        gap.Picture(slot, default, order: 8);
        gap.Area(new(Apart - 40, 400), new(0, 60));
        return gap.Add<MN655_ResultSlot>(one => (one.from, one.to, one.place) = (from, from + step, gap.Add<DropPlace>()));
    }

    private static MN655_Slot Card(Node stage, int number, Color color, Vector2 at)
    {
        var card = stage.Picture(Things.Card($"{number}", color, 190, 130), at, 162, order: 20).Node;
        card.Name = $"card {number}";
        card.Area(new(200, 140));
        return card.Add<MN655_Slot>(one => one.count = number);
    }

    /// <summary>It lies over the gaps; the signs stand out of it.</summary>
    private static Node Fog(Node stage) => stage.Picture(s_fog, new(0, GroundY - 60), order: 9).Node;

    private static readonly Picture s_fog = Picture.Draw("fog on a road", 2600, 420, static p =>
    {
        for (var i = 0; i < 14; i++)
            p.Fill(Shape.Ellipse(Rect.Around(new(-1010 + (i * 155), (i % 3 * 70) - 75), new(560, 190))), Color.White.WithAlpha(0.24f));
    });

    private static Picture Ground(Color color) => Picture.Draw($"long road {color}", 2400, 230, p =>
    {
        p.Fill(Shape.Box(new(-1200, -115, 2400, 230)), color);
        p.Fill(Shape.Box(new(-1200, 101, 2400, 14)), color.Lighter(0.4f));
        p.Fill(Shape.Box(new(-1200, -115, 2400, 14)), color.Darker(0.2f));
    });

    /// <param name="First">The number on the first sign.</param>
    /// <param name="Step">How much comes to it from sign to sign.</param>
    /// <param name="Surprise">What appears in the end where no number belongs.</param>
    /// <param name="Lines">The keys of what is said of the road, and of what the two who walk along it call out in the end.</param>
    private sealed record Road(Backdrop Where, Color Color, int First, int Step, SkeletonData[] Walkers, string Surprise, string[] Lines)
    {
        /// <summary>A number for a gap; the one right before the next sign would be too hard to tell from it.</summary>
        public int Draw(int gap) => Game.Current.Random.Range(First + (gap * Step) + 1, First + ((gap + 1) * Step) - 1);
    }
}
