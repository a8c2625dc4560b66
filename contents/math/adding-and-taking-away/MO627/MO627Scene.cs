using static Tovana.Modules.Maps.Gate;

namespace Tovana.Contents.Math.MO627;

/// <summary>Vezo walks through a wood to Bimo's picnic, and finds something good behind six bushes.</summary>
public sealed class MO627Scene : BushScene
{
    private static readonly Color s_way = Color.Rgb(0xF3DDB0);

    protected override IReadOnlyList<Crossing> Crossings => field ??=
    [
        new(MO627_SoundKey.kr_mo627_mn_02, "2 + 4 = 6", new(Color.Rgb(0x9AD26C), s_way, ("deciduous-tree", 240), ("tulip", 84), ("sunflower", 90)),
            Color.Rgb(0x4FA64F), "cherry-blossom", "strawberry", (Arrow.RIGHT, "6"), (Arrow.DOWN, "5")),
        new(MO627_SoundKey.kr_mo627_mn_03, "3 - 2 = 1", new(Color.Rgb(0x86C794), s_way, ("evergreen-tree", 250), ("mushroom", 84), ("herb", 70)),
            Color.Rgb(0x2F9A78), "white-flower", "croissant", (Arrow.RIGHT, "2"), (Arrow.DOWN, "1")),
        new(MO627_SoundKey.kr_mo627_mn_04, "4 + 5 = 9", new(Color.Rgb(0xE6CB7E), s_way.Lighter(0.3f), ("evergreen-tree", 240), ("mushroom", 76), ("maple-leaf", 60)),
            Color.Rgb(0xD9803B), "sunflower", "grapes", (Arrow.RIGHT, "8"), (Arrow.DOWN, "9")),
        new(MO627_SoundKey.kr_mo627_mn_05, "7 - 4 = 3", new(Color.Rgb(0xA9DB9C), s_way, ("deciduous-tree", 230), ("hibiscus", 76), ("tulip", 80)),
            Color.Rgb(0x6FAE3A), "hibiscus", "cookie", (Arrow.RIGHT, "3"), (Arrow.DOWN, "4")),
        new(MO627_SoundKey.kr_mo627_mn_06, "6 + 2 = 8", new(Color.Rgb(0x7FC7B0), s_way, ("evergreen-tree", 230), ("herb", 76), ("rose", 80)),
            Color.Rgb(0x2E8F8F), "rose", "banana", (Arrow.UP, "8"), (Arrow.RIGHT, "7"), (Arrow.DOWN, "4")),
        new(MO627_SoundKey.kr_mo627_mn_07, "7 - 1 = 6", new(Color.Rgb(0xB7D96A), s_way, ("deciduous-tree", 220), ("cherry-blossom", 66), ("bouquet", 84)),
            Color.Rgb(0x5C9E45), "white-flower", "cupcake", (Arrow.UP, "7"), (Arrow.RIGHT, "8"), (Arrow.DOWN, "6")),
    ];

    protected override SkeletonData Hero => Cast.Vezo;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBDE3A0));
        scene.Stage<MO627_Intro>(intro =>
        {
            AddWhole(intro.Node, (-560, 1, "6"), (-2400, 1, "3"), (300, 2, "9"), (2500, 2, "5"), (500, 3, "1"), (-1300, 2, "8"), (2000, 3, "7"), (-1500, 0, "2"), (1000, 0, "4"));
            intro.mini = intro.Node.Figure(Cast.Vezo, GardenFlight.Start, 2, order: 20);
            intro.bimo = intro.Node.Figure(Cast.Bimo, GardenFlight.End, 1.8f, order: 20);
        });
        AddCrossings<MO627_Stage>(scene);
        scene.Stage<MO627_Outtro>(outro =>
        {
            Backdrops.Meadow.AddTo(outro.Node);
            outro.Node.Picture(s_blanket, new(90, -350), order: 5);
            foreach (var (i, crossing) in Crossings.Index())
                outro.Node.Picture(Pictures.Get(crossing.Surprise), new(-75 + (i % 3 * 150), -305 - (i / 3 * 90)), 110, order: 6 + i);
            outro.mini = outro.Node.Figure(Cast.Vezo, new(-1150, -340), order: 20);
            outro.bimo = outro.Node.Figure(Cast.Bimo, new(480, -330), order: 20);
        });
    }

    protected override void WriteQuestion(BushStage stage, string sum)
    {
        stage.bubble.Picture(Things.SpeechBubble(350, 160), default, 270, order: 40);
        var question = stage.bubble.Add<Formula>().Write(sum, 74, Colors.Ink, order: 41);
        question.Ask(question.Parts.Count - 1);
    }

    private static readonly Picture s_blanket = Picture.Draw("picnic blanket", 720, 250, static p =>
    {
        var blanket = Shape.Rounded(16, new(-270, 115), new(270, 115), new(350, -115), new(-350, -115));
        p.Solid(blanket, Color.Rgb(0xF25C54), 10);
        p.Within(blanket, static p =>
        {
            for (var x = -4; x <= 4; x++)
                p.Fill(Shape.Polygon(new((x * 68) - 17, 120), new((x * 68) + 17, 120), new((x * 88) + 22, -110), new((x * 88) - 22, -110)), Color.White.WithAlpha(0.5f));
            for (var y = -1; y <= 1; y++)
                p.Fill(Craft.Box(0, (y * 76) + 4, 720, 34), Color.White.WithAlpha(0.5f));
        });
    });
}
