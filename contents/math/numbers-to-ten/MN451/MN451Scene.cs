using Tovana.Contents.Math.MN451.Scripts;

namespace Tovana.Contents.Math.MN451;

/// <summary>A fruit market, and four sheets on which its fruits become numbers.</summary>
public sealed class MN451Scene : Lecture
{
    private const int Sheets = 4;

    private static readonly string[] s_fruits = ["strawberry", "banana", "blueberries", "green-apple"];

    protected override void Build()
    {
        var scene = new LectureScene<MN451_Main, MN451_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD6D0));
        scene.Stage<MN451_Intro>(static intro =>
        {
            intro.hasStar = false;
            Backdrops.Shop.AddTo(intro.Node);
            foreach (var (i, fruit) in s_fruits.Index())
                foreach (var at in Arrange.Rows(7, 2, new(66, 70)))
                    intro.Node.Picture(Pictures.Get(fruit), at + new Vector2(-390 + (i * 260), -110), 92, order: 10);
            intro.Node.Figure(Guests.Get("shopkeeper"), new(0, -150), 0.7f, order: 4);
            intro.stops =
            [
                new(new(-260, -110), 270) { Line = MN451_SoundKey.kr_m_na_202_01 },
                new(new(260, -110), 270) { Line = MN451_SoundKey.kr_m_na_203_01 },
                new(default, 540),
            ];
        });
        for (var turn = 0; turn < Sheets; turn++)
            scene.Stage<MN451_Stage>(stage =>
            {
                Backdrops.Desk.AddTo(stage.Node);
                stage.turn = turn;
                stage.pictures = [.. s_fruits.Select(static fruit => Pictures.Get(fruit))];
                stage.fruits = [.. s_fruits.Select((fruit, i) => Fruit(stage.Node, fruit, new(-600, 300 - (i * 195))))];
                stage.frame = stage.Node.Picture(s_frame, stage.fruits[0].LocalPosition.AsVector2(), 190, order: 29).Node;
            });
    }

    private static Node Fruit(Node stage, string name, Vector2 at)
    {
        var fruit = stage.Picture(Pictures.Get(name), at, 140, order: 30).Node;
        fruit.Add<CircleCollider>(static area => (area.Radius, area.Offset, area.IsTrigger) = (92, default, true));
        return fruit;
    }

    private static readonly Picture s_frame = Picture.Draw("chosen", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(95), Color.White);
        p.Stroke(Shape.Circle(90), Color.Rgb(0xFFB42E), 12);
    });
}
