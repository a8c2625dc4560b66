namespace Tovana.Contents.Math.MO503;

/// <summary>Bimo's fifth birthday. He wants five of everything, and the first game plays itself.</summary>
[SoundsOf(typeof(PairStage))]
public class MO503Scene : Lecture
{
    protected const int Answer = 5;

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    public override IEnumerable<string> Sums => Games.SelectMany(static game => game.Sums);

    protected virtual IReadOnlyList<CardGame> Games => field ??=
    [
        new(Backdrops.Room, Cast.Bimo, "balloon", Answer, [1, 3, 2], Colors.Blue, MO503_SoundKey.kr_m_na_44_01) { Floats = true },
        new(Backdrops.Kitchen, Cast.Bimo, "unlit candle", Answer, [2, 3, 4], Colors.Pink, MO503_SoundKey.Candles, s_cake),
        new(Backdrops.Garden.In(Season.Spring), Cast.Bimo, "wrapped-gift", Answer, [1, 2, 4], Colors.Green, MO503_SoundKey.Presents),
        new(Backdrops.Playground, Cast.Bimo, "lollipop", Answer, [1, 3, 2], Colors.Orange, MO503_SoundKey.Lollipops),
        new(Backdrops.Bedroom.At(Daytime.Night), Cast.Bimo, "star", Answer, [3, 4, 1], Colors.Purple, MO503_SoundKey.Stars),
    ];

    private static readonly Picture s_cake = Picture.Draw("cake without candles", 420, 220, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -84), new(416, 44))), Color.Rgb(0xD9E2EE));
        p.Fill(Shape.Box(Rect.Around(new(0, -12), new(360, 160)), 30), Color.Rgb(0xE9A867));
        p.Fill(Shape.Box(Rect.Around(new(0, -20), new(360, 24))), Color.Rgb(0xFFF1DC));
        p.Fill(Shape.Box(Rect.Around(new(0, 56), new(372, 56)), 28), Colors.Pink);
        for (var i = 0; i < 6; i++)
            p.Fill(Shape.Box(Rect.Around(new(-150 + (i * 60), 34 - (i % 2 * 12)), new(46, 60)), 23), Colors.Pink);
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD6E4));
        foreach (var (i, game) in Games.Index())
            scene.Stage<MO503_Stage>(stage =>
            {
                game.AddTo(stage);
                stage.isShown = i == 0;
            });
    }
}
