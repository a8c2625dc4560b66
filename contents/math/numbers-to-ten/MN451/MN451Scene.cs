namespace Tovana.Contents.Math.MN451;

/// <summary>A fruit market, and four sheets on which its fruits become numbers.</summary>
public sealed class MN451Scene : Lecture
{
    private const int Sheets = 4;
    private const float TableEdge = -30;

    private static readonly (string Name, string Sound, Color Juice)[] s_fruits =
    [
        ("strawberry", MN451_SoundKey.mn451_fruitbyhand_07, Colors.Red),
        ("banana", MN451_SoundKey.mn451_fruitbyhand_08, Colors.Yellow),
        ("blueberries", MN451_SoundKey.mn451_fruitbyhand_09, Colors.Purple),
        ("green-apple", MN451_SoundKey.mn451_fruitbyhand_10, Colors.Green),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(0, 10);

    protected override void Build()
    {
        var scene = new LectureScene<MN451_Main, MN451_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD6D0));
        scene.Stage<MN451_Intro>(static intro =>
        {
            Backdrops.Shop.AddTo(intro.Node);
            intro.Node.AddTabletop(Colors.Wood.Lighter(0.35f), order: 6, TableEdge);
            foreach (var (i, fruit) in s_fruits.Index())
                foreach (var at in Arrange.Rows(7, 2, new(92, 104)))
                    intro.Node.Picture(Pictures.Get(fruit.Name), at + new Vector2(-585 + (i * 390), -200), 100, order: 10);
            intro.Node.Figure(Guests.Get("shopkeeper"), new(0, -120), 0.8f, order: 4);
            intro.stops =
            [
                new(new(-310, -90), 300) { Line = MN451_SoundKey.kr_m_na_202_01 },
                new(new(310, -90), 300) { Line = MN451_SoundKey.kr_m_na_203_01 },
                new(new(0, 40), 330) { Line = MN451_SoundKey.kr_m_na_205_01 },
                new(default, 540),
            ];
            intro.end = new(new(0, -130), 300);
        });
        for (var turn = 0; turn < Sheets; turn++)
            scene.Stage<MN451_Stage>(stage =>
            {
                Backdrops.ClearDesk.AddTo(stage.Node);
                stage.turn = turn;
                stage.fruits = [.. s_fruits.Select((fruit, i) => new MN451_Fruit(
                    Fruit(stage.Node, fruit.Name, new(-440, 290 - (i * 195))), Pictures.Get(fruit.Name), fruit.Sound, stage.Node.Effect(Splash(fruit.Juice), order: 40)))];
                stage.frame = stage.Node.Picture(s_frame, stage.fruits[0].Node.LocalPosition.AsVector2(), 190, order: 29).Node;
            });
    }

    private static Node Fruit(Node stage, string name, Vector2 at)
    {
        var fruit = stage.Picture(Pictures.Get(name), at, 140, order: 30).Node;
        fruit.Add<CircleCollider>(static area => (area.Radius, area.Offset, area.IsTrigger) = (92, default, true));
        return fruit;
    }

    private static ParticleSettings Splash(Color juice) => Particles.Splash with { Colors = [juice, juice.Lighter(0.3f)], Bursts = [new(0, 14)], Also = [], Life = (0.3f, 0.5f), Size = (32, 60), Speed = (250, 520), Spread = 360 };

    private static readonly Picture s_frame = Picture.Draw("chosen", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(95), Color.White);
        p.Stroke(Shape.Circle(90), Color.Rgb(0xFFB42E), 12);
    });
}
