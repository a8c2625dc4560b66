namespace Tovana.Contents.Math.MN489;

/// <summary>Fish, ladybirds, balloons and stars, of which there are a different number each time.</summary>
public sealed class MN489Scene : Lecture
{
    private const float Below = -1300, Above = 1300;

    private static readonly (string Thing, Backdrop Where, int Least, int Most, int InRow, Color Color, Picture Cover, Vector2 From, string Sound, string Question, string Closing, string[] Opening)[] s_rounds =
    [
        ("tropical-fish", Backdrops.UnderWater, 7, 15, 5, Colors.Blue, Covers.Wave, new(0, Below), MN489_SoundKey.mn501_06_wave01, MN489_SoundKey.kr_mn489_na7_05, MN489_SoundKey.kr_mn489_na7_08,
            [MN489_SoundKey.kr_mn489_na7_01, MN489_SoundKey.kr_mn489_na7_02, MN489_SoundKey.kr_mn489_na7_03]),
        ("lady-beetle", Backdrops.Meadow.In(Season.Spring), 9, 20, 5, Colors.Green, Covers.Grass, new(0, Below), MN489_SoundKey.mm403_11_grass_04, MN489_SoundKey.kr_mn489_na7_12, MN489_SoundKey.kr_mn489_na7_13,
            [MN489_SoundKey.kr_mn489_na7_09, MN489_SoundKey.kr_mn489_na7_10, MN489_SoundKey.kr_mn489_na7_11]),
        ("balloon", Backdrops.Sky, 11, 25, 10, Colors.Orange, Covers.Clouds, new(-2500, 0), MN489_SoundKey.mm480_04_whoosh02, MN489_SoundKey.kr_mn489_na7_16, MN489_SoundKey.kr_mn489_na7_13_02,
            [MN489_SoundKey.kr_mn489_na7_14, MN489_SoundKey.kr_mn489_na7_15]),
        ("star", Backdrops.NightSky, 30, 41, 10, Colors.Purple, Covers.Night, new(0, Above), MN489_SoundKey.mn501_07_twinkle03, MN489_SoundKey.kr_mn489_na7_20, MN489_SoundKey.kr_mn489_na7_21,
            [MN489_SoundKey.kr_mn489_na7_17, MN489_SoundKey.kr_mn489_na7_18, MN489_SoundKey.kr_mn489_na7_19]),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(7, 35);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F5));
        foreach (var round in s_rounds)
            scene.Stage<MN489_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.least, stage.most, stage.color) = (round.Least, round.Most, round.Color);
                stage.rises = round.Thing == "balloon";
                stage.sways = stage.rises || round.Thing == "tropical-fish";
                (stage.opening, stage.question, stage.closing, stage.coverSound) = (round.Opening, round.Question, round.Closing, round.Sound);
                if (round.Thing == "lady-beetle")
                    stage.Node.Picture(s_leaf, new(0, 60), order: 5);
                stage.countObjs = [.. Enumerable.Range(0, round.Most).Select(i => Thing(stage.Node, round.Thing, i, round.InRow, (round.Most + round.InRow - 1) / round.InRow))];
                stage.signBoard = stage.Node.Picture(s_sign, new(0, -405), order: 300).Node;
                stage.signBoard.Area(new(230, 200));
                stage.cover = new Node("cover", stage.Node).Add<MN489_ScreenCover>(cover => (cover.from, cover.rolls) = (round.From, stage.sways));
                // Nothing is touched behind it.
                stage.cover.Node.Picture(round.Cover, default, order: 700).Node.Area(round.Cover.Size);
                stage.quiz = new Node("answers", stage.Node) { LocalPosition = new(0, 20, 0) }.Add<AnswerRow>();
                var arrow = Things.Button(Symbol.Left, Colors.Orange, 170);
                stage.backButton = stage.Node.Picture(arrow, new(-570, -400), order: 800).Node;
                stage.backButton.Area(new(170));
            });
    }

    /// <summary>Full rows first; in a row of ten there is a gap after the fifth.</summary>
    private static Node Thing(Node stage, string name, int i, int inRow, int rows)
    {
        var (height, apart) = inRow > 5 ? (96f, new Vector2(108, 122)) : (124f, new Vector2(200, 148));
        var (row, column) = System.Math.DivRem(i, inRow);
        var x = (column - ((inRow - 1) / 2f)) * apart.X;
        var gap = inRow > 5 ? (column < 5 ? -22 : 22) : row % 2 * 40 - 20;
        var thing = stage.Picture(Pictures.Get(name), new(x + gap, 60 + ((((rows - 1) / 2f) - row) * apart.Y)), height, order: 20 + i).Node;
        thing.Add<MN489_CountObject>();
        return thing;
    }

    private static readonly Picture s_leaf = Picture.Draw("large leaf", 1500, 1240, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-690, -40).Curve(-745, -260, -640, -620)), Color.Rgb(0x5FA044), 34);
        p.Fill(Shape.Draw(static o => o.Move(-700, -40).Curve(-640, 400, 0, 400).Curve(640, 400, 690, 60).Curve(640, -400, 0, -400).Curve(-640, -400, -700, -40).Close()), Color.Rgb(0x8CCB5E));
        p.Stroke(Shape.Draw(static o => o.Move(-700, -40).Curve(-200, 20, 640, 50)), Color.Rgb(0xB7E08E), 16);
        for (var x = -420; x <= 420; x += 210)
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(x, 10).Line(x + 110, side * 210)), Color.Rgb(0xA5D77B), 10);
    });

    private static readonly Picture s_sign = Picture.Draw("question sign", 260, 230, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -70), new(30, 90)), 8), Color.Rgb(0x8A5530));
        p.Fill(Shape.Box(Rect.Around(new(0, 20), new(240, 170)), 36), Color.Rgb(0xB5703F));
        p.Fill(Shape.Box(Rect.Around(new(0, 26), new(222, 146)), 30), Color.Rgb(0xFFE7B8));
        p.Text("?", Rect.Around(new(0, 26), new(200, 150)), new TextStyle { Size = 140, Color = Color.Rgb(0xE8503A), Align = new(0.5f) });
    });
}
